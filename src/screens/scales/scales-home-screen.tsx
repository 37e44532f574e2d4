/*
 * The main page of a scale, from which measuring, the goal, the history and the profile are
 * reached. Two requests run here, for the profile and for the weighings, but what is shown comes
 * from `useBiometricProfile` and `useWeightHistoryList`. The requests themselves supply the
 * waiting, the retry and the refresh.
 */
import {useCallback, useState} from 'react';
import {useTrackAppliance} from '@/entities/appliance';
import {useBiometricProfile, useGetBiometricProfile} from '@/entities/biometric-profile';
import {useDevice} from '@/entities/device';
import {useGetWeightHistory, useWeightHistoryList} from '@/entities/weight-history';
import {Scales} from '@/pages/scales';
import {hasStatus} from '@/shared/api';
import {useWait} from '@/shared/api/query';
import {useRefreshing} from '@/shared/api/use-refreshing';
import {BODY_COMPOSITION_SCALE} from '@/shared/ble';
import {useMove} from '@/shared/routes';
import {useDeviceHeaderTitle} from '@/widgets/device-header';
import {WeightChart} from '@/widgets/weight-chart';
import type {ScalesRoutes} from './routes';

export const ScalesHomeScreen = ({deviceId}: {deviceId: string}) => {
  // A device that isn't found gives empty strings, so the hooks below still run with valid
  // arguments.
  const {name = '', model = ''} = useDevice(deviceId) ?? {};
  // The model decides two things: whether the chart offers body parameters, and which of the two
  // measuring screens opens.
  const hasBodyComposition = model === BODY_COMPOSITION_SCALE;
  const {to} = useMove<ScalesRoutes>();
  const {isBioProfileFilled, weightTarget} = useBiometricProfile();
  const isWeightHistoryExist = useWeightHistoryList().length > 0;
  // A 404 is an answer here: the person has no profile yet. The flag lets the page appear and
  // offer to fill one in, instead of treating this as a failed read. It is never reset, which does
  // no harm, since a profile filled later shows in `isBioProfileFilled`.
  const [isProfileMissing, setIsProfileMissing] = useState(false);
  const profile = useGetBiometricProfile({
    onError: error => hasStatus(error, 404) && setIsProfileMissing(true),
  });
  const history = useGetWeightHistory();
  // Taken out of the results so that the callback below depends on the two functions alone and not
  // on the whole result objects. `Promise.all` keeps the refresh going until both reads are done,
  // or ends it at the first that rejects.
  const [readProfile, readHistory] = [profile.refetch, history.refetch];
  const refreshing = useRefreshing(
    useCallback(() => Promise.all([readProfile(), readHistory()]), [readProfile, readHistory]),
  );
  // The second argument says that there is already something to show: a filled profile or the
  // knowledge that there is none, and for the history at least one weighing.
  const profileWait = useWait(profile, isBioProfileFilled || isProfileMissing);
  const historyWait = useWait(history, isWeightHistoryExist);
  useDeviceHeaderTitle(name, 'Включено');
  useTrackAppliance('smartScale', model);

  return (
    <Scales
      {...refreshing}
      // Nobody is weighed without a profile: until there is one, the history doesn't matter.
      {...(isBioProfileFilled ? historyWait : profileWait)}
      scalesStatus="ON"
      isBioProfileFilled={isBioProfileFilled}
      isWeightHistoryExist={isWeightHistoryExist}
      ChartWidget={
        <WeightChart isBodyParamsAvailable={hasBodyComposition} targetWeight={weightTarget.value} />
      }
      onMeasureWeightPress={() => to(hasBodyComposition ? 'weightMeasurementExtended' : 'weightMeasurement')}
      onWeightGoalPress={() => to('weightTarget')}
      onWeightHistoryPress={() => to('weightHistory')}
      onWeightProfilePress={() => to('weightProfile')}
    />
  );
};
