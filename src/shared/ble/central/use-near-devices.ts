import {useCallback, useEffect, useMemo, useRef, useState} from 'react';
import type {Peripheral} from '@/shared/platform/bluetooth';
import {getDeviceMacAddressAndVersion} from '../advertisement';
import {sdk} from './sdk';
import {useBleState} from './use-ble-state';

const SEARCH_MS = 3000;
const NONE: string[] = [];

type Options = {
  deviceNames?: string[];
  /** The addresses of appliances to leave out, such as those that the account has already. */
  deviceIdsToExclude?: string[];
};

/** One search for the appliances around; `devices` is null until it has ended. */
export const useNearDevices = ({deviceNames = NONE, deviceIdsToExclude = NONE}: Options) => {
  const {state, startWatch, stopWatch} = useBleState();
  const [found, setFound] = useState<Peripheral[] | null>(null);
  const [isSearching, setIsSearching] = useState(false);

  useEffect(() => {
    startWatch();
    return stopWatch;
  }, [startWatch, stopWatch]);

  const latest = useRef<Promise<Peripheral[]>>(undefined);
  const refresh = useCallback(async () => {
    if (state !== 'PowerOn') return;
    const search = sdk.scanner.searchInTime(deviceNames, SEARCH_MS);
    latest.current = search;
    setIsSearching(true);
    const result = await search;
    if (latest.current !== search) return;
    setFound(result);
    setIsSearching(false);
  }, [state, deviceNames]);

  const fastScan = useCallback(async () => {
    if (found === null) await refresh();
  }, [found, refresh]);

  const devices = useMemo(() => {
    const isWanted = (peripheral: Peripheral) => {
      const {macAddress} = getDeviceMacAddressAndVersion(peripheral);
      return macAddress === null || !deviceIdsToExclude.includes(macAddress);
    };
    return found?.filter(isWanted) ?? null;
  }, [found, deviceIdsToExclude]);

  // The page has just opened: its first search is about to begin, as soon as the adapter has told its state.
  const isAhead = found === null && (state === 'Idle' || state === 'PowerOn');

  return {
    devices,
    isSearching: isSearching || isAhead,
    refresh,
    fastScan,
    stopScan: sdk.scanner.stopScan,
  };
};
