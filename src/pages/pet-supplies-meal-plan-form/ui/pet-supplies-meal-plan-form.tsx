import {useState} from 'react';
import {Box} from '@/shared/ui/atoms';
import {FloatingButton} from '@/shared/ui/molecules';
import {DateTimeAnyModalPicker} from '@/shared/ui/organisms';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';
import {AwaitedPage} from '@/widgets/device-screen';
import {FeedPortions, type FeedPortionsProps} from '@/widgets/feed-portions';
import {PetSuppliesDaysMealPlan} from './pet-supplies-days-meal-plan';

export type MealPlanWish = {
  /** Its hours and minutes count. */
  time: Date;
  days: readonly string[];
  /** Portions from the first tray, and from the second. */
  first: number;
  second: number;
};

type Props = Pick<FeedPortionsProps, 'dpMap'> & {
  isLoading: boolean;
  /** Shows in the fields that nobody has touched, also when it changes. */
  initial: MealPlanWish;
  onSave: (wish: MealPlanWish) => void;
};

/** A meal plan, new or old. What has been entered outlasts an outage. */
export const PetSuppliesMealPlanForm = ({isLoading, dpMap, initial, onSave}: Props) => {
  const [changed, setChanged] = useState<Partial<MealPlanWish>>({});
  const wish = {...initial, ...changed};
  const [isActiveFirstLotok, setActiveFirstLotok] = useState(true);
  const {first, second} = wish;
  const change = (changes: Partial<MealPlanWish>) => setChanged(before => ({...before, ...changes}));
  if (isLoading) return <AwaitedPage />;
  return (
    <Box flex={1}>
      <PageTemplate isScrollable backgroundVariant="additional">
        <BottomSheetTemplate>
          <Box pb={80} style={{gap: 16}}>
            <DateTimeAnyModalPicker
              key={initial.time.getTime()} // it goes its own way after its first value
              mode="time"
              value={wish.time}
              onSelect={time => change({time})}
            />
            <PetSuppliesDaysMealPlan days={wish.days} onChange={days => change({days})} />
            <FeedPortions
              dpMap={dpMap}
              manualFeed={first}
              manualFeed2={second}
              isActiveFirstLotok={isActiveFirstLotok}
              onPressLotok={setActiveFirstLotok}
              portions={isActiveFirstLotok ? first : second}
              minPortions={dpMap.manual_feed2 ? 0 : 1}
              onPressPortionNumber={count => change(isActiveFirstLotok ? {first: count} : {second: count})}
            />
          </Box>
        </BottomSheetTemplate>
      </PageTemplate>
      <FloatingButton name="Сохранить" bottomIos={20} bottomAndroid={20} onPress={() => onSave(wish)} />
    </Box>
  );
};
