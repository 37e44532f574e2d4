/**
 * The spinner's pictures, required by literal paths because the bundler resolves them at build
 * time.
 */
export const Images = {
  spinnerBlack: require('./spinner-black.png'),
  spinnerWhite: require('./spinner-white.png'),
  spinnerAccent: require('./spinner-red.png'),
};
