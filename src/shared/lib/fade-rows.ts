import {LayoutAnimation} from 'react-native';

/** The next change of a list fades: what has gone leaves, and the others close the gap. */
export const fadeRows = () =>
  LayoutAnimation.configureNext(
    LayoutAnimation.create(250, LayoutAnimation.Types.easeInEaseOut, LayoutAnimation.Properties.opacity),
  );
