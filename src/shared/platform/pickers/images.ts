import type {ImagePickerAsset} from 'expo-image-picker';
import {Platform} from 'react-native';
import type {PickedImage, Pickers} from './types';

export const images: Pickers['images'] = async ({maxFiles}) => {
  const {launchImageLibraryAsync} = await import('expo-image-picker');
  const {assets} = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: true,
    selectionLimit: maxFiles,
    quality: 0.8,
  });
  const picked = (assets ?? []).map(toImage);
  if (Platform.OS !== 'android') return picked;
  const written: PickedImage[] = [];
  // Each lies in the memory while it is measured, twice: large photos would not all have room there at once.
  for (const image of picked) written.push(await asWritten(image));
  return written;
};

const toImage = ({uri, fileName, fileSize = 0, mimeType = 'image/jpeg'}: ImagePickerAsset): PickedImage => ({
  uri,
  name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
  size: fileSize,
  mime: mimeType,
});

/** Android's picker writes each picture anew, as PNG or else as JPEG, and tells name, size and type of the old one. */
const asWritten = async ({uri, name, size, mime: oldMime}: PickedImage): Promise<PickedImage> => {
  const type = uri.endsWith('.png') ? 'png' : 'jpeg';
  const mime = `image/${type}`;
  return {
    uri,
    name: mime === oldMime ? name : `${name.replace(/\.\w+$/, '')}.${type}`,
    // A picture that has no room in the memory can be sent all the same.
    size: await sizeOf(uri).catch(() => size),
    mime,
  };
};

const sizeOf = async (uri: string) => (await (await fetch(uri)).arrayBuffer()).byteLength;
