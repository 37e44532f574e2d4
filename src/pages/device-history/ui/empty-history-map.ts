/*
 * Keeps the wording for an empty history by device category, and the Record type makes the
 * compiler ask for an entry whenever a category is added.
 */
import type {DeviceCategoryEnum} from '@/shared/api';

/**
 * Several categories share this one array, so changing it in place would change them all.
 */
const noHistory = ['У вас пока что\nнет истории'];
const noCooking = ['У вас пока что\nнет истории готовок'];

/** What an empty history says: a heading, then texts. */
export const emptyHistoryMap: Record<DeviceCategoryEnum, string[]> = {
  COFFEE: noHistory,
  IRON: [''],
  KETTLE: ['Истории пока нет', 'Запустите чайник, и запись об\nэтом появится в\u00a0истории'],
  KITCHEN_SCALES: [''],
  MULTIBAKER: noHistory,
  MULTICOOKER: noCooking,
  MULTIKITCHEN: noCooking,
  OVEN: noHistory,
  ROBOT_WIPER: [''],
  SCALES: [''],
  VACUUM_CLEANER: ['Истории уборок\nпока нет', 'Запустите уборку, и запись о ней\nпоявится в\u00a0журнале'],
  AIR_PURIFIER: noHistory,
  HUMIDIFIER: noHistory,
  PET_SUPPLIES: noHistory,
};
