/*
 * Sends screen views to analytics from an effect, which runs again when the focus, the class or
 * the name changes.
 */
import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {analytics} from '@/shared/platform/analytics';

type Params = Record<string, string | undefined>;

export type ScreenView = {screenClass?: string; screen?: string; params?: Params};

/** Logs a view each time the screen gains focus, with the params that it was first given. */
export const useTrackScreenView = ({screenClass, screen, params}: ScreenView = {}) => {
  // Kept from the first drawing: a params object made anew each time would rerun the effect and
  // log the same view again.
  const [firstParams] = useState(params);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused || !(screenClass || screen)) return;
    trackScreenChange({section: screenClass, name: screen, additionalParams: firstParams});
  }, [isFocused, screenClass, screen, firstParams]);
};

type Change = {section?: string; name?: string; additionalParams?: Params};

/**
 * The params are spread last, so one called `screen_name` would replace the name given here.
 */
const trackScreenChange = ({section, name, additionalParams}: Change) =>
  analytics.screenView({screen_class: section, screen_name: name, ...additionalParams});
