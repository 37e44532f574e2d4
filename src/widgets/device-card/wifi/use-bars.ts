import {useWindowDimensions} from 'react-native';

/** The measures of a row of bars that fills a card. */
export const useBars = () => {
  const {width} = useWindowDimensions();
  return {count: Math.floor((width / 2 - 30) / 9), itemWidth: 7, itemHeight: 14, itemsOffset: 2, topScale: 2};
};
