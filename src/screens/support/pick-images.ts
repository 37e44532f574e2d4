/*
 * Asks for access to the gallery before opening the picker; a refusal gives a snack and an empty
 * list.
 */
import {AVAILABLE_EXTENSIONS} from '@/pages/support';
import {getExternalStoragePermission} from '@/shared/lib/permissions';
import {Snack} from '@/shared/lib/snack';
import {type PickedImage, pickers} from '@/shared/platform/pickers';

/** Pictures of the gallery, as far as the support can read them. */
export const pickImages = async ({maxFiles}: {maxFiles: number}) => {
  if (await getExternalStoragePermission()) {
    return (await pickers.images({maxFiles})).filter(filterAvailableMime);
  }
  Snack.error({message: 'Нет доступа к галерее'});
  return [];
};

/**
 * Part of the type is enough: an extension 'png' would let 'image/png' through.
 */
const filterAvailableMime = ({mime}: PickedImage) => AVAILABLE_EXTENSIONS.some(type => mime.includes(type));
