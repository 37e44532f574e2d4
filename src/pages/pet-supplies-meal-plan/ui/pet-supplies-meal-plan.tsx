/*
 * Lists the meal plans in two modes that hang on one state value. Normally a row carries an on/off
 * switch and the bottom button adds a plan; a long press turns the switches into checkboxes and
 * the bottom button into cancel and delete. The selection is kept as ids and matched against the
 * current `plans` at each render, while changes to the plans themselves are left to the parent's
 * callbacks.
 */
import {useState} from 'react';
import type {ParsedMealPlan} from '@/entities/meal-plan';
import {Box, Switch, Typography} from '@/shared/ui/atoms';
import {Checkbox, CheckboxAll, FloatingButton} from '@/shared/ui/molecules';
import {BottomSheetTemplate, PageTemplate} from '@/shared/ui/templates';
import {AwaitedPage} from '@/widgets/device-screen';
import {MealPlanRow} from './meal-plan-row';

type PetSuppliesMealPlanProps = {
  isLoading: boolean;
  plans: ParsedMealPlan[];
  /** Whether the rows tell of the second tray. */
  isSecondTrayShown: boolean;
  onAddMealPlanPress: () => void;
  onEditMealPlanPress: (plan: ParsedMealPlan) => void;
  onSwitch: (plan: ParsedMealPlan) => void;
  onDelete: (plans: ParsedMealPlan[]) => void;
};

/** The list of meal plans. A long press on one begins to select some for deletion. */
export const PetSuppliesMealPlan = ({
  isLoading,
  plans,
  isSecondTrayShown,
  onAddMealPlanPress,
  onEditMealPlanPress,
  onSwitch,
  onDelete,
}: PetSuppliesMealPlanProps) => {
  // Null means that nobody is selecting; an empty array means selecting with nothing ticked yet.
  // The two must stay distinct, since the array is truthy even when empty and so switches the page
  // to checkboxes.
  const [selectedIds, setSelectedIds] = useState<string[] | null>(null);
  // What the feeder has lost meanwhile is selected no more.
  const selected = plans.filter(({id}) => selectedIds?.includes(id));
  // The length check keeps an empty list from counting as fully selected, as 0 === 0 would.
  const isAllSelected = plans.length > 0 && selected.length === plans.length;
  // Replaces the selection and by that also enters the selecting mode. A long press calls it with
  // an empty array, so the pressed plan is not ticked by it.
  const select = (chosen: ParsedMealPlan[]) => setSelectedIds(chosen.map(({id}) => id));
  const remove = (deleted: ParsedMealPlan[]) => {
    // Swiping a row away while nobody is selecting must not start the mode, hence the check. While
    // selecting, the ticks are cleared but the mode stays until it is cancelled.
    if (selectedIds) select([]);
    onDelete(deleted);
  };
  if (isLoading) return <AwaitedPage />;
  return (
    <Box flex={1}>
      <PageTemplate isScrollable backgroundVariant="additional">
        <BottomSheetTemplate>
          <Box pb={selectedIds ? 150 : 80} style={{gap: 8}}>
            {selectedIds && (
              <Box flexDirection="row" alignItems="center" justifyContent="space-between" p={12}>
                <Typography variant="title1">Выбрано: {selected.length}</Typography>
                <CheckboxAll
                  aria-label="Выбрать все"
                  value={isAllSelected}
                  onPress={isAll => select(isAll ? [] : plans)}
                />
              </Box>
            )}
            {plans.map(plan => (
              <MealPlanRow
                key={plan.id}
                plan={plan}
                isSecondTrayShown={isSecondTrayShown}
                onPress={() => onEditMealPlanPress(plan)}
                onLongPress={() => select([])}
                onDelete={() => remove([plan])}
              >
                {selectedIds ? (
                  <Checkbox
                    value={selected.includes(plan)}
                    onPress={isSelected =>
                      select(isSelected ? selected.filter(one => one !== plan) : [...selected, plan])
                    }
                  />
                ) : (
                  <Switch value={plan.isOn} onValueChange={() => onSwitch(plan)} />
                )}
              </MealPlanRow>
            ))}
          </Box>
        </BottomSheetTemplate>
      </PageTemplate>
      {selectedIds ? (
        <>
          <FloatingButton
            name="Отменить"
            isDisabled
            bottomIos={90}
            bottomAndroid={90}
            onPress={() => setSelectedIds(null)}
          />
          <FloatingButton
            name={isAllSelected ? 'Удалить все' : 'Удалить'}
            bottomIos={20}
            bottomAndroid={20}
            onPress={() => remove(selected)}
          />
        </>
      ) : (
        <FloatingButton name="Добавить" bottomIos={20} bottomAndroid={20} onPress={onAddMealPlanPress} />
      )}
    </Box>
  );
};
