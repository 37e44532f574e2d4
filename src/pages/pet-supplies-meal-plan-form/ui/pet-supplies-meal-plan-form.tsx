import {useState} from 'react';
import {Box} from '@/shared/ui/atoms';
import {FloatingButton} from '@/shared/ui/molecules';
import {DateTimeAnyModalPicker} from '@/shared/ui/organisms';
import {ApplianceSkeleton, BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';
import {FeedPortions, type FeedPortionsProps} from '@/widgets/feed-portions';
import {PetSuppliesDaysMealPlan} from './pet-supplies-days-meal-plan';

export type MealPlanWish = {
  /** Its hours and minutes count. */
  time: Date;
  days: readonly string[];
  /** For the first tray and the second. */
  portions: readonly [number, number];
};

type Props = Pick<FeedPortionsProps, 'dpMap'> & {
  isLoading: boolean;
  /** What the page starts with. */
  initial: MealPlanWish;
  onSave: (wish: MealPlanWish) => void;
};

/** A meal plan, new or old. What has been entered outlasts an outage. */
export const PetSuppliesMealPlanForm = ({isLoading, dpMap, initial, onSave}: Props) => {
  const [wish, setWish] = useState(initial);
  const [isActiveFirstLotok, setActiveFirstLotok] = useState(true);
  const [first, second] = wish.portions;
  const change = (changes: Partial<MealPlanWish>) => setWish(before => ({...before, ...changes}));
  if (isLoading) return <ApplianceSkeleton />;
  return (
    <Box flex={1}>
      <PageTemplate isScrollable backgroundVariant="additional">
        <BottomSheetTemplate>
          <Box pb={80} style={{gap: 16}}>
            <DateTimeAnyModalPicker mode="time" value={wish.time} onSelect={time => change({time})} />
            <PetSuppliesDaysMealPlan days={wish.days} onChange={days => change({days})} />
            <FeedPortions
              dpMap={dpMap}
              manualFeed={first}
              manualFeed2={second}
              isActiveFirstLotok={isActiveFirstLotok}
              onPressLotok={setActiveFirstLotok}
              portions={isActiveFirstLotok ? first : second}
              minPortions={dpMap.manual_feed2 ? 0 : 1}
              onPressPortionNumber={count =>
                change({portions: isActiveFirstLotok ? [count, second] : [first, count]})
              }
            />
          </Box>
        </BottomSheetTemplate>
      </PageTemplate>
      <FloatingButton name="Сохранить" bottomIos={20} bottomAndroid={20} onPress={() => onSave(wish)} />
    </Box>
  );
};
