/*
 * Joins the multi-baker's presets to the page that lists them. A press first stores the picked id
 * with setProgram and then opens the settings screen, which reads the current program from the
 * same hook; no command is sent from here.
 */
import {programChoice} from '@/entities/cooking';
import type {LocalDevice} from '@/entities/device';
import {useMultiBaker} from '@/entities/multi-baker';
import {MultiBakerProgramSelect} from '@/pages/multi-baker-program-select';
import {useTrackScreenView} from '@/shared/lib/analytics';
import {useMove} from '@/shared/routes';
import type {MultiBakerRoutes} from './routes';

/** The multi-baker hears of the choice when it is started. */
export const MultiBakerProgramSelectConnector = ({device}: {device: LocalDevice}) => {
  const {presets, currentPreset, setProgram} = useMultiBaker(device);
  const {to} = useMove<MultiBakerRoutes>();
  useTrackScreenView({screenClass: 'devices', screen: 'multibakerProgramChoosing'});
  return (
    <MultiBakerProgramSelect
      {...programChoice(presets, currentPreset)}
      onSelect={id => {
        setProgram(id);
        to('multiBakerProgramSettings');
      }}
    />
  );
};
