/*
 * Lays tabs out as equal columns or in a bar that scrolls. Both get the same buttons, with the
 * bar's own style from `looks`. The caller owns the choice: a press reports a value, and the
 * active tab moves once that value returns as `activeTabValue`.
 */
import {View} from 'react-native';
import {SteadyLetters} from '../../atoms';
import {useTheme} from '../../theme';
import {looks, type TabsType} from './looks';
import {ScrollingBar} from './scrolling-bar';
import {TabButton} from './tab-button';

export type Tab<Value> = {
  /** Unique within its bar. */
  label: string;
  /**
   * Compared by `===`, so an object has to be the very same one to count as active.
   */
  value: Value;
};

export type TabsProps<Value> = {
  tabs: readonly Tab<Value>[];
  activeTabValue?: Value;
  onPress: (value: Value) => void;
  type?: TabsType;
  /** A bar that scrolls to its active tab, instead of equal columns. */
  isScrollable?: boolean;
  /** Room before the first tab of a scrolling bar. */
  scrollablePadding?: number;
  /** Room at both ends of a scrolling bar. */
  scrollableHorizontalPadding?: number;
};

export const Tabs = <Value,>({
  tabs,
  activeTabValue,
  onPress,
  type = 'primary',
  isScrollable = false,
  scrollablePadding = 0,
  scrollableHorizontalPadding = 0,
}: TabsProps<Value>) => {
  const {palette} = useTheme();
  const barStyle = looks[type].bar?.(palette);
  // Four tabs get 25% each. An empty list makes no button, so its division by zero is never
  // reached.
  const buttons = tabs.map(({label, value}) => (
    <TabButton
      key={label}
      label={label}
      type={type}
      isActive={value === activeTabValue}
      width={isScrollable ? undefined : `${100 / tabs.length}%`}
      onPress={() => onPress(value)}
    />
  ));
  if (!isScrollable) {
    return (
      <SteadyLetters most={1.1}>
        <View role="tablist" style={[{flexDirection: 'row'}, barStyle]}>
          {buttons}
        </View>
      </SteadyLetters>
    );
  }
  // -1 when no tab has the value: the bar then scrolls to the first tab without marking it active.
  // An empty list gives no index at all.
  const active = tabs.findIndex(({value}) => value === activeTabValue);
  return (
    <ScrollingBar
      shownIndex={tabs.length ? Math.max(active, 0) : undefined}
      start={scrollablePadding + scrollableHorizontalPadding}
      end={scrollableHorizontalPadding}
      style={barStyle}
    >
      {buttons}
    </ScrollingBar>
  );
};
