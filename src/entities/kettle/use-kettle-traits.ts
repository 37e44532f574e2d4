/*
 * Gathers what the rules need beside the kettle's own state: the codes and presets of its model,
 * its kind, and whether it boils before keeping warm.
 */
import {useMemo} from 'react';
import {useDevicesPresets} from '@/entities/catalogue';
import type {Link} from '@/entities/link';
import {useKettleParameters} from './codes';
import {useIsHeatingWithBoiling} from './device-state';
import type {KettleTraits} from './kettle';
import {kettleKindOf} from './kinds';
import {mapPresetsToUi} from './presets';

/** What the catalogue and the phone know of a kettle. */
export const useKettleTraits = (
  {id, model}: {id: string; model: string},
  link: Link,
  {isCard = false} = {},
): KettleTraits => {
  const codes = useKettleParameters({model});
  const {presets} = useDevicesPresets({hardwareDeviceName: model});
  const {kettleProgramMap} = codes;
  // Two hooks run inside this literal, so no early return may come before it. The mapped presets
  // stay the same between renders while their sources do; the object around them is new each time.
  return {
    ...codes,
    kind: kettleKindOf(model, link, isCard),
    presets: useMemo(() => mapPresetsToUi(presets, kettleProgramMap), [presets, kettleProgramMap]),
    isHeatingWithBoiling: useIsHeatingWithBoiling(id),
  };
};
