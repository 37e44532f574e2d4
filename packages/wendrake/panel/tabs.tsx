/*
 * Shows one page out of several, with a bar of buttons below to change between them. The current
 * route is the only state: it decides which page lies on top, which ones are hidden from screen
 * readers and which button is marked.
 */
import {type ComponentType, useState} from 'react';
import {StyleSheet, TouchableOpacity, View} from 'react-native';
import {type AssetIcon, Icon, Typography, theme} from '../kit';

/**
 * `routeName` is the key in both lists and names the current page, so it has to be unique.
 */
export type Tab = {routeName: string; label: string; icon: AssetIcon; page: ComponentType};

/** All pages stay mounted, one upon the other: each keeps its state. */
export const Tabs = ({tabs}: {tabs: Tab[]}) => {
  // The first tab is taken on the first render only; with an empty list there is no route and the
  // bar stays empty.
  const [currentRoute, open] = useState(tabs[0]?.routeName);
  return (
    <>
      <View style={styles.body}>
        {tabs.map(({routeName, page: TabPage}) => (
          <View
            key={routeName}
            aria-hidden={routeName !== currentRoute}
            style={[StyleSheet.absoluteFill, styles.page, {zIndex: routeName === currentRoute ? 1 : 0}]}
          >
            <TabPage />
          </View>
        ))}
      </View>
      <View role="tablist" style={styles.bar}>
        {tabs.map(tab => (
          <TabBarButton
            key={tab.routeName}
            {...tab}
            focused={tab.routeName === currentRoute}
            onPress={() => open(tab.routeName)}
          />
        ))}
      </View>
    </>
  );
};

type ButtonProps = Pick<Tab, 'icon' | 'label'> & {focused: boolean; onPress: () => void};

const TabBarButton = ({icon, label, focused, onPress}: ButtonProps) => {
  // One is a name from the theme, the other a colour of its own; `paint` takes both.
  const color = focused ? 'primary' : '#686868';
  return (
    <TouchableOpacity role="tab" aria-selected={focused} onPress={onPress} style={styles.button}>
      <Icon icon={icon} size={24} color={color} />
      <Typography variant="caption" textAlign="center" color={color} style={styles.label}>
        {label}
      </Typography>
    </TouchableOpacity>
  );
};

/**
 * The pages need their opaque background, or those underneath would show through.
 */
const styles = StyleSheet.create({
  body: {flex: 1},
  page: {backgroundColor: theme.colors.background.default},
  bar: {
    flexDirection: 'row',
    height: 48,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#cfcfcf',
  },
  button: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  label: {marginTop: 2},
});
