import {BaseCard, Typography} from '../../atoms';
import {useTheme} from '../../theme';

export type TextInvertItemProps = {label: string; value: string};

/** A small card that shares its row; where room is short, long values give way first. */
export const TextInvertItem = ({label, value}: TextInvertItemProps) => {
  const {text} = useTheme().palette;
  return (
    <BaseCard
      color="secondary"
      borderRadius={8}
      p="8px"
      flexGrow={1}
      flexShrink={value.length > label.length ? 1 : 0}
    >
      <Typography variant="caption1" color={text.tertiary} numberOfLines={1}>
        {label}
      </Typography>
      <Typography variant="caption1" numberOfLines={1} ellipsizeMode="middle">
        {value}
      </Typography>
    </BaseCard>
  );
};
