/*
 * Checks what `images` tells of picked files where it measures them itself, with the picker and
 * `fetch` replaced by mocks. One test compares name, type and size with the file as written, the
 * other counts how many files are held at once.
 */
import {launchImageLibraryAsync} from 'expo-image-picker';
import {images} from './images';

jest.mock('expo-image-picker', () => ({launchImageLibraryAsync: jest.fn()}));

test.each([
  ['HEIC', 'image/heic', 'IMG_1.HEIC', 'jpeg', ['IMG_1.jpeg', 'image/jpeg']],
  ['WebP, which keeps its ending,', 'image/webp', 'a.b.webp', 'webp', ['a.b.jpeg', 'image/jpeg']],
  ['JPEG', 'image/jpeg', 'IMG_1.jpg', 'jpeg', ['IMG_1.jpg', 'image/jpeg']],
  ['PNG', 'image/png', 'Screenshot.png', 'png', ['Screenshot.png', 'image/png']],
])('a picture in %s is told as the picker has written it', async (_, mimeType, fileName, ending, told) => {
  const uri = `file:///data/cache/ImagePicker/1.${ending}`;
  // The picker claims 9,000,000 bytes while the file has 1000: the expected size can only come
  // from measuring.
  const asset = {uri, fileName, mimeType, fileSize: 9_000_000, width: 1, height: 1};
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({canceled: false, assets: [asset]});
  const files: Record<string, ArrayBuffer> = {[uri]: new ArrayBuffer(1000)};
  globalThis.fetch = jest.fn(
    async address => ({arrayBuffer: async () => files[String(address)]}) as Response,
  );
  const [name, mime] = told;
  expect(await images({maxFiles: 5})).toEqual([{uri, name, mime, size: 1000}]);
});

test('several pictures are measured one after the other: together, large ones would fill the memory', async () => {
  const assets = [1, 2, 3].map(at => ({uri: `file:///data/cache/${at}.jpeg`, width: 1, height: 1}));
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({canceled: false, assets});
  let [held, most] = [0, 0];
  globalThis.fetch = jest.fn(async () => {
    // A file counts as held from its fetch until its bytes are read. Were all three fetched
    // together, `most` would reach 3.
    most = Math.max(most, ++held);
    const arrayBuffer = async () => {
      held--;
      return new ArrayBuffer(1000);
    };
    return {arrayBuffer} as Response;
  });
  expect((await images({maxFiles: 5})).map(({size}) => size)).toEqual([1000, 1000, 1000]);
  expect(most).toBe(1);
});
