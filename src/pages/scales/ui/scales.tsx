/*
 * Chooses what the body scales page shows by testing its flags in a fixed order: loading, then
 * profile, then history. Scales deals with loading and pull to refresh, and hands the remaining
 * props to both Content and BottomButtons. Content picks between a retry block, an invitation and
 * the chart. Nothing here keeps state, so the view changes only with new props.
 */
import type {ReactNode} from 'react';
import {Box, RefreshControl, Typography} from '@/shared/ui/atoms';
import {DeviceButton} from '@/shared/ui/molecules';
import {NotLoaded, PageTemplate} from '@/shared/ui/templates';
import {useTheme} from '@/shared/ui/theme';
import {WeightTargetButton} from '@/widgets/weight-target-button';
import {BottomButtons, type BottomButtonsProps} from './bottom-buttons';
import {ScalesSkeleton} from './scales-skeleton';

type ScalesProps = BottomButtonsProps & {
  scalesStatus: 'ON' | 'OFF';
  isLoading: boolean;
  /** Given when the profile could not be had, or with one the history. */
  onRetry?: () => void;
  isBioProfileFilled: boolean;
  isWeightHistoryExist: boolean;
  ChartWidget: ReactNode;
  onMeasureWeightPress: () => void;
  onWeightGoalPress: () => void;
  isRefreshing: boolean;
  onRefresh: () => void;
};

/** What the body scales have told so far, and the way to the next weighing. */
export const Scales = ({isLoading, isRefreshing, onRefresh, ...page}: ScalesProps) => {
  // The skeleton replaces the whole page, so neither the refresh nor the bottom buttons can be
  // reached until isLoading turns false.
  if (isLoading) return <ScalesSkeleton />;
  return (
    <PageTemplate
      isScrollable
      backgroundVariant="additional"
      scrollViewProps={{refreshControl: <RefreshControl refreshing={isRefreshing} onRefresh={onRefresh} />}}
    >
      <Content {...page} />
      <BottomButtons {...page} />
    </PageTemplate>
  );
};

type ContentProps = Omit<ScalesProps, 'isLoading' | 'isRefreshing' | 'onRefresh'>;

const Content = ({
  onRetry,
  scalesStatus,
  isBioProfileFilled,
  isWeightHistoryExist,
  ChartWidget,
  onMeasureWeightPress,
  onWeightGoalPress,
}: ContentProps) => {
  // The profile is tested before the history: without it the weighing button is shown disabled or
  // not at all.
  if (!isBioProfileFilled) {
    // onRetry tells a profile that failed to load from one not filled in, so a failure does not
    // ask the user to fill it in again.
    return onRetry ? (
      <NotLoaded px={12} onRetry={onRetry} />
    ) : (
      <Invitation
        title="Для отображения данных заполните профиль"
        text="После этого мы сможем отображать информацию об индексе массы тела при каждом взвешивании"
      >
        <MeasureButton isDisabled />
      </Invitation>
    );
  }
  // Shared by the first weighing and the chart view. Scales that are OFF disable only the
  // measuring; the target can still be set.
  const buttons = (
    <>
      <WeightTargetButton onPress={onWeightGoalPress} />
      <MeasureButton isDisabled={scalesStatus === 'OFF'} onPress={onMeasureWeightPress} />
    </>
  );
  // A missing history means a first weighing only without onRetry. With onRetry given, control
  // falls through and the retry block takes the chart's place.
  if (!isWeightHistoryExist && !onRetry) {
    return (
      <Invitation
        title="Измерьте вес первый раз"
        text="После этого мы сможем построить график изменений вашего веса"
      >
        {buttons}
      </Invitation>
    );
  }
  return (
    <>
      {onRetry ? <NotLoaded px={12} onRetry={onRetry} /> : ChartWidget}
      <Box px={12} pb={12} style={{gap: 12}}>
        {buttons}
      </Box>
    </>
  );
};

type InvitationProps = {title: string; text: string; children: ReactNode};

const Invitation = ({title, text, children}: InvitationProps) => (
  <Box flexGrow={1} justifyContent="flex-end" p={12} style={{gap: 12}}>
    <Typography variant="h1">{title}</Typography>
    <Typography variant="text2" color={useTheme().palette.text.secondary}>
      {text}
    </Typography>
    {children}
  </Box>
);

const MeasureButton = (button: {isDisabled: boolean; onPress?: () => void}) => (
  <DeviceButton
    {...button}
    icon="IconLightningOffOn"
    title="Измерить вес"
    description="Нажмите, чтобы запустить программу"
  />
);
