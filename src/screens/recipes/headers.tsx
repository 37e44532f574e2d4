import {useNavigation} from '@react-navigation/native';
import {type ReactNode, useLayoutEffect} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {SteadyLetters, Typography} from '@/shared/ui/atoms';
import {useLetters} from '@/shared/ui/atoms/typography';

/** What the title leaves to the items on both sides of it. */
const BESIDE = 96;

/** A large title, which takes a second line where it must. */
const HeaderTitle = ({textTitle}: {textTitle: string}) => (
  <SteadyLetters>
    <LargeText>{textTitle}</LargeText>
  </SteadyLetters>
);

const LargeText = ({children}: {children: string}) => (
  <Typography
    variant="text1"
    role="heading"
    textAlign="center"
    width={useWindowDimensions().width - BESIDE}
    style={useLetters({fontSize: 22, lineHeight: 24})}
  >
    {children}
  </Typography>
);

/** Says whose recipes they are. */
const HeaderTitleMainRecipes = ({textTitle, deviceName}: {textTitle: string; deviceName: string}) => (
  <SteadyLetters>
    <View style={{alignItems: 'center', maxWidth: useWindowDimensions().width - BESIDE}}>
      <Typography variant="text1" role="heading">
        {textTitle}
      </Typography>
      <Typography variant="caption1" numberOfLines={1}>
        {deviceName}
      </Typography>
    </View>
  </SteadyLetters>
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
