/*
 * Runs the feeder's page. The outer component decides what can be shown: a skeleton while loading,
 * a bare page when `dpMap` has no `manual_feed`, otherwise `Feeder`. It also owns the chosen tray
 * and portion count, which is why they survive while the skeleton stands in for `Feeder`. A press
 * on the feed button hands the portions to the callback of the chosen tray.
 */
import {useState} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useRest} from '@/shared/lib/use-rest';
import {Box} from '@/shared/ui/atoms';
import {DeviceButton, FloatingButton} from '@/shared/ui/molecules';
import {ApplianceSkeleton, PageTemplate} from '@/shared/ui/templates';
import {FeedPortions, type FeedPortionsProps, MAX_PORTIONS} from '@/widgets/feed-portions';
import {FeedStatus, type FeedStatusProps} from './feed-status';

type PetSuppliesProps = FeedStatusProps &
  Pick<FeedPortionsProps, 'dpMap' | 'manualFeed' | 'manualFeed2'> & {
    isLoading: boolean;
    isDisabled?: boolean;
    /** It was told to feed, and has not said yet that it does. */
    isFeedingAwaited: boolean;
    onChangeManualFeed: (portions: number) => void;
    onChangeManualFeed2: (portions: number) => void;
    onMealPlanPress: () => void;
    onPetSuppliesHistoryPress: () => void;
  };

/** Which tray, and how much of it. */
type Choice = {isFirst: boolean; portions: number};

/** A feeder: when it feeds next, and a button that feeds now. What has been chosen outlasts an outage. */
export const PetSupplies = ({isLoading, ...props}: PetSuppliesProps) => {
  // Starts undefined, because `manualFeed` is copied only once loading is over and `manual_feed`
  // is known to be there.
  const [choice, choose] = useState<Choice>();
  if (isLoading) return <ApplianceSkeleton />;
  if (!props.dpMap.manual_feed) return <PageTemplate backgroundVariant="additional" />;
  if (choice) return <Feeder {...props} choice={choice} onChoose={choose} />;
  // React allows a component to set its own state while rendering: it drops this null and renders
  // again at once. The check of `choice` above keeps that from repeating.
  choose({isFirst: true, portions: props.manualFeed}); // it begins with the last feeding, and follows no later one
  return null;
};

/**
 * Changing trays through `onChoose` takes the other tray's own count, not the one just picked:
 * with 3 picked for the first tray and `manualFeed2` at 1, switching to the second gives 1.
 */
type FeederProps = Omit<PetSuppliesProps, 'isLoading'> & {choice: Choice; onChoose: (choice: Choice) => void};

const Feeder = ({
  choice: {isFirst, portions},
  onChoose,
  dpMap,
  manualFeed,
  manualFeed2,
  isFeedingAwaited,
  onChangeManualFeed,
  onChangeManualFeed2,
  ...props
}: FeederProps) => {
  // Two locks cover a press. The rest is asked for at once, whereas `isFeedingAwaited` is a prop
  // and can only turn true with a later render.
  const {isResting, rest} = useRest(REST_MS);
  // The count is checked as well, since it may be copied straight from `manualFeed` or
  // `manualFeed2`: a 0 there keeps the button disabled until a portion is picked.
  const canFeed = portions >= 1 && portions <= MAX_PORTIONS && !isFeedingAwaited && !isResting;
  const feed = () => {
    if (!canFeed) return;
    rest();
    (isFirst ? onChangeManualFeed : onChangeManualFeed2)(portions);
  };
  return (
    <Box flex={1}>
      <PageTemplate isScrollable backgroundVariant="additional">
        <Box px={12} pt={12} pb={96 + useSafeAreaInsets().bottom} style={{gap: 12}}>
          <FeedStatus {...props} />
          <DeviceButton
            title="План кормления"
            icon="IconTimeSpendBack"
            variant="tertiary"
            withChevron
            isDisabled={props.isDisabled}
            onPress={props.onMealPlanPress}
          />
          <DeviceButton
            title="Запись кормления"
            icon="IconHistory"
            variant="tertiary"
            withChevron
            isDisabled={props.isDisabled}
            onPress={props.onPetSuppliesHistoryPress}
          />
          <FeedPortions
            {...{dpMap, manualFeed, manualFeed2, portions}}
            isActiveFirstLotok={isFirst}
            minPortions={1}
            onPressLotok={toFirst =>
              onChoose({isFirst: toFirst, portions: toFirst ? manualFeed : manualFeed2})
            }
            onPressPortionNumber={count => onChoose({isFirst, portions: count})}
          />
        </Box>
      </PageTemplate>
      <FloatingButton
        name="Покормить "
        bottomIos={20}
        bottomAndroid={20}
        isDisabled={!canFeed}
        onPress={feed}
      />
    </Box>
  );
};

/** So a double tap feeds once, and whoever pressed sees that it was heard. */
const REST_MS = 1000;
