import type {Room} from '@/entities/room';
import type {Tab} from '@/shared/ui/molecules';

/** Null stands for all rooms. */
export const mapRoomsToTabs = (rooms: Room[]): Tab<string | null>[] => [
  {label: 'Все комнаты', value: null},
  ...rooms.map(({id, name}) => ({label: name, value: id})),
];
