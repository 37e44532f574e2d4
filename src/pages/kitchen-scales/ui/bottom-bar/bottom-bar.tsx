/*
 * Shows one of three things: that a connection is being made, a button to reconnect, or the
 * current weight with a button that adds it. They are tested in that order, so loading hides both
 * the state and the weight. The callbacks are the caller's.
 */
import {formatScalesWeight, type Unit} from '@/entities/products';
import {getInsets} from '@/shared/lib/insets';
import {BaseCard, Box, Spinner} from '@/shared/ui/atoms';
import {Button, DeviceButton, TextItem, type TextItemProps} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

export type ScalesPageStatus = 'UNAVAILABLE' | 'READY';

export type BottomBarProps = {
  state: ScalesPageStatus;
  isLoading: boolean;
  /** More lies on the scale than it can weigh. */
  isError: boolean;
  units: Unit;
  /**
   * Zero or less is shown, but cannot be added.
   */
  weight: number;
  onAddProduct: () => void;
  onReconnect: () => void;
};

/** What lies on the scale, or the way to it. */
export const BottomBar = ({
  state,
  isLoading,
  isError,
  units,
  weight,
  onAddProduct,
  onReconnect,
}: BottomBarProps) => {
  // Must come before the state: a scale may still be UNAVAILABLE while it connects, and the button
  // would then offer to reconnect once more.
  if (isLoading) {
    return (
      <Row
        title="Подключение..."
        subCaption="Приложение связывается с устройством"
        startAndronment={<SpinnerBadge />}
      />
    );
  }
  if (state === 'UNAVAILABLE') {
    return (
      <DeviceButton
        icon="IconLightningOffOn2"
        title="Переподключиться"
        description="Возобновить соединение с устройством"
        onPress={onReconnect}
      />
    );
  }
  // Too heavy a load hides the number and also disables the button below.
  const texts = isError
    ? {title: 'Вес слишком большой'}
    : {title: formatScalesWeight(weight, units), subCaption: 'Текущий вес'};
  return (
    <Row
      {...texts}
      startIcon={{name: 'IconLightningOnOn', color: 'accent'}}
      iconBgColor="primary"
      endAndronment={
        <Button
          size="small"
          px={16}
          hitSlop={getInsets(12)}
          disabled={isError || weight <= 0}
          onPress={onAddProduct}
        >
          Добавить
        </Button>
      }
    />
  );
};

/**
 * The props come after the variant, so a caller could override "bold".
 */
const Row = (props: TextItemProps) => (
  <BaseCard color="secondary">
    <TextItem variant="bold" {...props} />
  </BaseCard>
);

/**
 * A radius of half the side makes it a circle.
 */
const SpinnerBadge = () => (
  <Box
    width={40}
    height={40}
    borderRadius={20}
    alignItems="center"
    justifyContent="center"
    backgroundColor={useTheme().palette.layer.primary}
  >
    <Spinner />
  </Box>
);
