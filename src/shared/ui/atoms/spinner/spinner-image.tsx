/*
 * Shows the still picture of a spinner in one of three variants, accent by default.
 */
import {Image} from 'react-native';
import {Images} from './images';

export type SpinnerImageProps = {
  variant?: keyof typeof pictures;
  /** Pixels, or the name of a size. */
  size?: number | keyof typeof sizes;
};

export const SpinnerImage = ({variant = 'accent', size}: SpinnerImageProps) => (
  <Image source={pictures[variant]} style={square(size)} />
);

/**
 * A number is used as it is, a name is looked up: 'large' gives 40. No size, or a name that is not
 * in the table, gives 24.
 */
export function square(size: SpinnerImageProps['size'] = 'medium') {
  const side = typeof size === 'number' ? size : (sizes[size] ?? sizes.medium);
  return {width: side, height: side};
}

const pictures = {accent: Images.spinnerAccent, light: Images.spinnerWhite, dark: Images.spinnerBlack};
const sizes = {medium: 24, large: 40, extraLarge: 80};
