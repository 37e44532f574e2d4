/*
 * Renders one notification as a scrollable page: illustration, date, title and text, with a button
 * at the bottom when an action is given. The record comes in through the props and is only read
 * here. The single piece of state lives in Illustration, which remembers the last image found to
 * exist, while Copyable picks the text element by operating system.
 */
import {useEffect, useState} from 'react';
import {StyleSheet, TextInput} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {NotificationRecord} from '@/shared/api';
import {getReadableDate} from '@/shared/lib/dates';
import {deviceInfo} from '@/shared/platform/device';
import {isPictureThere, Picture} from '@/shared/platform/picture';
import {Box, FadeTransition, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';
import {type TypographyVariant, useTheme} from '@/shared/ui/theme';

export type NotificationDetailsProps = {
  notification: NotificationRecord;
  /** Where the notification leads, if anywhere. */
  action?: {title: string; onPress: () => unknown};
};

export const NotificationDetails = ({notification, action}: NotificationDetailsProps) => {
  // The inset is added to the button's own padding, so a bottom inset of 34 gives 24 + 34 = 58.
  const {bottom} = useSafeAreaInsets();
  const {title, content, createDate, imageUrl} = notification;
  return (
    <PageTemplate isScrollable backgroundVariant="additional">
      <Illustration uri={imageUrl} />
      <Box p={12} style={{gap: 8}}>
        {createDate && <Copyable variant="text2">{getReadableDate(new Date(createDate))}</Copyable>}
        <Copyable variant="h1">{title}</Copyable>
        <Copyable variant="text2">{content}</Copyable>
      </Box>
      {action && (
        <Box mt="auto" px={12} pt={16} pb={bottom + 24}>
          <Button size="large" onPress={action.onPress}>
            {action.title}
          </Button>
        </Box>
      )}
    </PageTemplate>
  );
};

/** Takes its room only once it has loaded. */
const Illustration = ({uri}: {uri?: string}) => {
  const [loadedUri, setLoadedUri] = useState<string>();
  useEffect(() => {
    // A picture that is not there stores nothing, so loadedUri never equals this uri and the
    // illustration stays hidden.
    if (uri) isPictureThere(uri).then(isThere => isThere && setLoadedUri(uri));
  }, [uri]);
  // When uri goes from A to B, loadedUri still holds A. This turns false, so the old picture fades
  // out and is not taken for the new one.
  const isLoaded = Boolean(uri) && loadedUri === uri;
  return (
    <FadeTransition condition={isLoaded} unmountWhenFade>
      {loadedUri && <Picture uri={loadedUri} style={styles.picture} />}
    </FadeTransition>
  );
};

/** A text of which any part can be copied. On iOS only a field lets one choose a part. */
const Copyable = ({variant, children}: {variant: TypographyVariant; children: string}) => {
  const {typography, palette} = useTheme();
  if (deviceInfo.os === 'android') {
    return (
      <Typography selectable variant={variant}>
        {children}
      </Typography>
    );
  }
  // A TextInput knows nothing of Typography variants, so the font and the colour are put together
  // from the theme here.
  const style = [typography[variant], {color: palette.text.primary}];
  return <TextInput multiline editable={false} scrollEnabled={false} value={children} style={style} />;
};

const styles = StyleSheet.create({picture: {width: '100%', height: 210}});
