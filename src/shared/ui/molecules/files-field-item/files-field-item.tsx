/*
 * Shows a chosen file as a card with a round picture, its name, its size in megabytes and a button
 * to delete it. The card removes nothing itself: it calls `onDelete`, and the caller has to take
 * it away.
 */
import {Image, StyleSheet} from 'react-native';
import {convertByteToMegabyte} from '@/shared/lib/numbers';
import {BaseCard, Box, Icon, Typography} from '../../atoms';
import {useTheme} from '../../theme';
import {IconButton} from '../icon-button';

export type FilesFieldItemProps = {
  uri: string;
  /**
   * Cut in the middle when too long, so the extension stays visible. It also tells the delete
   * buttons of several cards apart for a screen reader.
   */
  name: string;
  /** Bytes. */
  size: number;
  /**
   * If the handler returns a promise, `IconButton` shows a spinner until it ends.
   */
  onDelete?: () => void;
};

export const FilesFieldItem = ({uri, name, size, onDelete}: FilesFieldItemProps) => {
  const {text} = useTheme().palette;
  return (
    <BaseCard color="secondary" flexDirection="row" alignItems="center" p={12}>
      <Image source={{uri}} style={styles.picture} />
      <Box flex={1} mx={12}>
        <Typography variant="title2" numberOfLines={1} ellipsizeMode="middle">
          {name}
        </Typography>
        <Typography variant="caption1" color={text.tertiary}>
          {convertByteToMegabyte(size, {decimal: 2})}мб
        </Typography>
      </Box>
      <IconButton
        aria-label={`Удалить ${name}`}
        icon={<Icon name="IconXOff" color="disable" />}
        onPress={onDelete}
      />
    </BaseCard>
  );
};

const styles = StyleSheet.create({picture: {width: 40, height: 40, borderRadius: 20}});
