import {useNavigation} from '@react-navigation/native';
import {type ReactNode, useLayoutEffect} from 'react';
import {Dimensions, View} from 'react-native';
import {Typography} from '@/shared/ui/atoms';

/** What the title leaves to the items on both sides of it. */
const BESIDE = 96;

const widthText = Dimensions.get('window').width - BESIDE;

/** A large title, which takes a second line where it must. */
const HeaderTitle = ({textTitle}: {textTitle: string}) => (
  <Typography
    variant="text1"
    role="heading"
    textAlign="center"
    fontSize={22}
    lineHeight={24}
    width={widthText}
  >
    {textTitle}
  </Typography>
);

/** Says whose recipes they are. */
const HeaderTitleMainRecipes = ({textTitle, deviceName}: {textTitle: string; deviceName: string}) => (
  <View style={{alignItems: 'center', maxWidth: widthText}}>
    <Typography variant="text1" role="heading">
      {textTitle}
    </Typography>
    <Typography variant="caption1" numberOfLines={1}>
      {deviceName}
    </Typography>
  </View>
);

/** As much room at the right as the way back takes at the left. */
export const HeaderRight = () => <View style={{width: 48, height: 44}} />;

type Header = (text: string) => {headerTitle: () => ReactNode};

export const titled: Header = textTitle => ({headerTitle: () => <HeaderTitle textTitle={textTitle} />});

export const recipesOf: Header = deviceName => ({
  headerTitle: () => <HeaderTitleMainRecipes textTitle="Рецепты" deviceName={deviceName} />,
});

/** For a header that depends on what the screen was opened with. */
export const useHeader = (header: Header, text: string) => {
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(header(text)), [navigation, header, text]);
};
