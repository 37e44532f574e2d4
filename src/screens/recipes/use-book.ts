import {useCategories, useCookingTags} from '@/entities/recipes';
import {apiErrorGuard} from '@/shared/api';

/** Russian, as the cloud counts the languages of recipes. */
export const LANGUAGE = 1;

/** By what the device's recipes can be chosen; undefined until the cloud has told. */
export const useBookCategories = (cmsDeviceId: number) =>
  useCategories({languageID: LANGUAGE, device: cmsDeviceId, onError: apiErrorGuard()}).data?.data;

export const useBookTags = (cmsDeviceId: number) =>
  useCookingTags({languageID: LANGUAGE, device: cmsDeviceId, onError: apiErrorGuard()}).data?.data;
