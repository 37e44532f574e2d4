/*
 * Invites the person to connect a first device: a picture on a coloured panel, a curved edge below
 * it, then a text and a button. All of it lies in a ScrollView that fills a tall screen and
 * scrolls on a short one, and pulling it down works through the refresh control that the parent
 * hands in.
 */
import type {ComponentProps} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Path, Svg} from 'react-native-svg';
import {Box, FakeBackground, Typography} from '@/shared/ui/atoms';
import {IconConnectionOnboarding} from '@/shared/ui/icons';
import {Button} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

export type MainNoDeviceProps = {
  onDeviceConnectionPress: () => void;
  refreshControl?: ComponentProps<typeof ScrollView>['refreshControl'];
};

/** The main screen of somebody who has not added a device yet. */
export const MainNoDevice = ({onDeviceConnectionPress, refreshControl}: MainNoDeviceProps) => {
  const {background, text} = useTheme().palette;
  // Added to the usual padding of 16, so the button stays clear of the system's bottom area: an
  // inset of 34 gives 50.
  const {bottom} = useSafeAreaInsets();
  // The curve is filled with the panel's colour and so looks like its lower edge. Its control
  // point lies at y = 152, and a quadratic curve reaches half of that in the middle, 76, which is
  // exactly the height of the viewBox.
  return (
    <ScrollView
      refreshControl={refreshControl}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <View style={[styles.panel, {backgroundColor: background.primary}]}>
        <FakeBackground />
        <View style={styles.picture}>
          <View style={StyleSheet.absoluteFill}>
            <IconConnectionOnboarding width="100%" height="100%" />
          </View>
        </View>
      </View>
      <Svg viewBox="0 0 375 76" style={styles.curve}>
        <Path d="M0 0Q187.5 152 375 0Z" fill={background.primary} />
      </Svg>
      <Box p={16} pb={16 + bottom} alignItems="center">
        <Typography variant="h1" textAlign="center">
          Добавьте свое первое устройство
        </Typography>
        <Typography variant="text2" textAlign="center" color={text.secondary} mt="8px" mb="24px">
          {'После этого ваше устройство\nпоявится здесь'}
        </Typography>
        <Button size="large" onPress={onDeviceConnectionPress} style={styles.button}>
          Добавить устройство
        </Button>
      </Box>
    </ScrollView>
  );
};

/**
 * content and panel both grow, so the panel takes the height that the text leaves over. The
 * picture is square and stays between 151 and 302 high. The curve's ratio has to equal that of the
 * viewBox, or gaps would appear beside or above it.
 */
const styles = StyleSheet.create({
  content: {flexGrow: 1},
  panel: {flexGrow: 1, justifyContent: 'flex-end', alignItems: 'center'},
  picture: {flexGrow: 1, minHeight: 151, maxHeight: 302, aspectRatio: 1},
  curve: {width: '100%', aspectRatio: 375 / 76},
  button: {alignSelf: 'stretch'},
});
