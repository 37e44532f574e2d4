import {useState} from 'react';
import {useDeliberatePress} from '@/shared/lib/use-deliberate-press';
import {Box} from '@/shared/ui/atoms';
import {DeviceButton, FloatingButton} from '@/shared/ui/molecules';
import {ApplianceSkeleton, PageTemplate} from '@/shared/ui/templates';
import {FeedPortions, type FeedPortionsProps, MAX_PORTIONS} from '@/widgets/feed-portions';
import {FeedStatus, type FeedStatusProps} from './feed-status';

export type PetSuppliesProps = FeedStatusProps &
  Pick<FeedPortionsProps, 'dpMap' | 'manualFeed' | 'manualFeed2'> & {
    isLoading: boolean;
    isDisabled?: boolean;
    onChangeManualFeed: (portions: number) => void;
    onChangeManualFeed2: (portions: number) => void;
    onMealPlanPress: () => void;
    onPetSuppliesHistoryPress: () => void;
  };

/** A feeder: when it feeds next, and a button that feeds now. */
export const PetSupplies = ({isLoading, ...props}: PetSuppliesProps) => {
  if (isLoading) return <ApplianceSkeleton />;
  return props.dpMap.manual_feed ? <Feeder {...props} /> : <PageTemplate backgroundVariant="additional" />;
};

const Feeder = ({
  dpMap,
  manualFeed,
  manualFeed2,
  onChangeManualFeed,
  onChangeManualFeed2,
  ...props
}: Omit<PetSuppliesProps, 'isLoading'>) => {
  const [isActiveFirstLotok, setActiveFirstLotok] = useState(true);
  const [portions, setPortions] = useState(manualFeed);
  const canFeed = portions >= 1 && portions <= MAX_PORTIONS;
  const [feedings, setFeedings] = useState(0);
  // A double tap feeds once.
  const feed = useDeliberatePress(feedings, () => {
    if (!canFeed) return;
    setFeedings(feedings + 1);
    (isActiveFirstLotok ? onChangeManualFeed : onChangeManualFeed2)(portions);
  });
  return (
    <Box flex={1}>
      <PageTemplate isScrollable backgroundVariant="additional">
        <Box px={12} pt={12} pb={96} style={{gap: 12}}>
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
            {...{dpMap, manualFeed, manualFeed2, isActiveFirstLotok, portions}}
            minPortions={1}
            onPressLotok={isFirst => {
              setActiveFirstLotok(isFirst);
              setPortions(isFirst ? manualFeed : manualFeed2);
            }}
            onPressPortionNumber={setPortions}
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
