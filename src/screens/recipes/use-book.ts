import {useCategories, useCookingTags} from '@/entities/recipes';
import {apiErrorGuard} from '@/shared/api';
import {useWait} from '@/shared/api/query';

/** Russian, as the cloud counts the languages of recipes. */
export const LANGUAGE = 1;

/** By what the device's recipes can be chosen: no `data` until the cloud has told. */
export const useBookCategories = (cmsDeviceId: number) => {
  const read = useCategories({languageID: LANGUAGE, device: cmsDeviceId, onError: apiErrorGuard()});
  return {data: read.data?.data, ...useWait(read)};
};

export const useBookTags = (cmsDeviceId: number) => {
  const read = useCookingTags({languageID: LANGUAGE, device: cmsDeviceId, onError: apiErrorGuard()});
  return {data: read.data?.data, ...useWait(read)};
};
