import type {Pickers} from './types';

export const images: Pickers['images'] = async ({maxFiles}) => {
  const {launchImageLibraryAsync} = await import('expo-image-picker');
  const {assets} = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: true,
    selectionLimit: maxFiles,
    quality: 0.8,
  });
  return (assets ?? []).map(({uri, fileName, fileSize = 0, mimeType = 'image/jpeg'}) => ({
    uri,
    name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    size: fileSize,
    mime: mimeType,
  }));
};
