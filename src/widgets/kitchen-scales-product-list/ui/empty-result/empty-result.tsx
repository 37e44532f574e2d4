/*
 * Shows a message in place of products, with an icon and a button where the variant has them. A
 * variant is a key into one table, whose entry decides the texts, the colour and the place on the
 * page. The component holds no state and leaves it to the caller what the button does.
 */
import {Box, Icon, type IconProps, Typography} from '@/shared/ui/atoms';
import {Button} from '@/shared/ui/molecules';
import {type Palette, useTheme} from '@/shared/ui/theme';

export type EmptyResultProps = {
  /**
   * Taken from the table, so an entry added there is accepted here at once.
   */
  variant: keyof typeof variants;
  /** Only two of the variants have a button. */
  onActionButton?: () => void;
};

/** Stands in the place of a list of products. */
export const EmptyResult = ({variant, onActionButton}: EmptyResultProps) => {
  const {text} = useTheme().palette;
  // The wider type lets the optional fields be read from any entry. It also admits undefined, so a
  // key that isn't in the table at run time renders nothing instead of throwing.
  const look: Variant | undefined = variants[variant];
  if (!look) return null;
  const {title, subtitle, colour, icon, button, place = 'top'} = look;
  const textAlign = icon ? 'center' : undefined;
  // At the top the box keeps its own height; in the other places it grows, as justifyContent needs
  // spare height to move the texts and the button.
  return (
    <Box flexGrow={place === 'top' ? 0 : 1} justifyContent={places[place]} py={12} style={{gap: 16}}>
      <Box alignItems={icon ? 'center' : undefined} style={{gap: 8}}>
        {icon && <Icon name={icon} color="disable" />}
        <Typography variant="h1" color={colour && text[colour]} textAlign={textAlign}>
          {title}
        </Typography>
        {subtitle && (
          <Typography variant="text2" color={text[colour ?? 'secondary']} textAlign={textAlign}>
            {subtitle}
          </Typography>
        )}
      </Box>
      {button && (
        <Button size="large" onPress={onActionButton}>
          {button}
        </Button>
      )}
    </Box>
  );
};

/**
 * With "apart" the texts stay at the top and the button goes to the bottom; with "bottom" both go
 * down together.
 */
const places = {top: 'flex-start', apart: 'space-between', bottom: 'flex-end'} as const;

type Variant = {
  title: string;
  subtitle?: string;
  /**
   * Colours title and subtitle alike. Without it the title keeps the default of Typography and the
   * subtitle is secondary.
   */
  colour?: keyof Palette['text'];
  /** Stands over the texts, which are centred then. */
  icon?: IconProps['name'];
  /**
   * The text of the button; without it there is no button, even if onActionButton is given.
   */
  button?: string;
  place?: keyof typeof places;
};

/**
 * Checked by satisfies rather than annotated: an annotation as a Record would widen the keys to
 * string, and variant would then accept any text.
 */
const variants = {
  NO_DEVICE_CONNECTION: {title: 'Весы не подключены', subtitle: 'Нажмите кнопку переподключиться'},
  NO_SCALES: {
    title: 'Взвешенных продуктов нет',
    subtitle: 'Начните взвешивать первый продукт, чтобы добавить его в список',
  },
  SEARCH_PLACEHOLDER: {title: 'Начните вводить название продукта', colour: 'disable'},
  NOT_FOUND: {
    title: 'Похоже мы не нашли такой продукт',
    subtitle: 'Попробуйте изменить запрос, или воспользуйтесь подборками',
  },
  EMPTY_FAVORITES: {
    icon: 'IconHistoryEmptyList',
    title: 'Список продуктов пуст',
    subtitle: 'Добавьте продукты по кнопке ниже',
    colour: 'disable',
    button: 'Добавить продукты',
    place: 'apart',
  },
  NO_INTERNET_CONNECTION: {
    title: 'Не удалось загрузить данные',
    subtitle: 'Проверьте доступ к сети интернет и повторите попытку',
    button: 'Повторить',
    place: 'bottom',
  },
} satisfies Record<string, Variant>;
