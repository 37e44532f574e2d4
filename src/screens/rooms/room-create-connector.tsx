import {useState} from 'react';
import {mapRoomsToNames, usePostAddRoom, useRooms} from '@/entities/room';
import {RoomCreate} from '@/pages/room-create';
import {snackOnFailure} from '@/shared/api/snack-on-failure';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';

type Props = {
  /** Whether the room is for a new device, or made in the settings. */
  type: 'ADD' | 'SETTINGS';
  /** The open lists of rooms show the new one by then. */
  onSuccess: () => void;
};

export const RoomCreateConnector = ({type, onSuccess}: Props) => {
  useTrackScreenView({screenClass: type === 'ADD' ? 'addDevice' : 'settings', screen: 'roomCreate'});
  const {rooms} = useRooms();
  const {send, isLoading, isSuccess} = usePostAddRoom({onError});
  const [sent, setSent] = useState('');
  // Once the room is there, though the answer was lost, its name is not taken by another.
  const others = mapRoomsToNames(rooms).filter(name => name !== sent);
  return (
    <RoomCreate
      // Whoever comes back from the success finds the name taken, also before the list has the room.
      existedRoomNames={isSuccess ? [...others, sent] : others}
      isSendingRoom={isLoading}
      onSetName={({roomName}) => {
        setSent(roomName.trim());
        send(roomName.trim(), onSuccess);
      }}
    />
  );
};

const onError = snackOnFailure('Ошибка добавления комнаты', [400, 403, 404, 408]);

/** For a device that another account shares. */
export const ConnectSharedDeviceRoomCreateScreen = () => (
  <RoomCreateConnector type="ADD" onSuccess={useMove().back} />
);
