import {useWindowDimensions} from 'react-native';

const designWidth = 380;

/** Gives a size of the design in proportion to the window's width, which can change. */
export const useResponsiveWidth = () => {
  const {width} = useWindowDimensions();
  return (size: number) => (width * size) / designWidth;
};
