/*
 * Controls a lamp's light in three layers: a main switch, a switch for automatic colour change,
 * and a colour picker. The card keeps no state, so what it shows follows the props.
 */
import {Divider} from '@/shared/ui/atoms';
import {SingleColorPicker} from '@/shared/ui/molecules';
import {Lighting} from '@/widgets/lighting';
import {SwitchItem} from '@/widgets/settings-card';

export type LightingCardProps = {
  /**
   * While this is false, the card is given a notice explaining that the light must be turned on
   * first.
   */
  isLightingOn: boolean;
  /** The colour changes by itself. */
  isAutoLightingOn: boolean;
  /** From 3 upward it is the place of a colour. */
  workMode?: string;
  /**
   * Takes a number, although the current mode comes in as a string.
   */
  onChangeLighting: (workMode: number) => void;
  /**
   * Declared without an argument, so the receiver works out the new state from its own.
   */
  onSwitchLighting: () => void;
  onSwitchAutoLighting: () => void;
};

export const LightingCard = ({isLightingOn, onSwitchLighting, ...light}: LightingCardProps) => (
  <Lighting isOn={isLightingOn} onSwitch={onSwitchLighting} notice={!isLightingOn && off}>
    <Colours {...light} />
  </Lighting>
);

const off = {
  title: 'Подсветка отключена',
  subCaption: 'Чтобы настроить цвета подсветки, необходимо ее включить',
};

/**
 * The picker and its divider are mounted only while automatic change is off, as a colour picked by
 * hand has no place beside it.
 */
const Colours = ({
  isAutoLightingOn,
  workMode,
  onChangeLighting,
  onSwitchAutoLighting,
}: Omit<LightingCardProps, 'isLightingOn' | 'onSwitchLighting'>) => (
  <>
    <SwitchItem
      title="Автоматическое переключение цветов"
      icon={isAutoLightingOn ? 'IconLightOn' : 'IconLightOff'}
      value={isAutoLightingOn}
      onChange={onSwitchAutoLighting}
    />
    {!isAutoLightingOn && (
      <>
        <Divider />
        <SingleColorPicker
          caption1="Выберите цвет"
          colors={PICKER_COLORS}
          workMode={workMode}
          onChangeLighting={onChangeLighting}
        />
      </>
    )}
  </>
);

/**
 * The order matters, since a mode names a colour by its place: moving an entry would tie modes to
 * other colours.
 */
const PICKER_COLORS = ['#C34CFF', '#0077FF', '#00DCD5', '#00FF00', '#CCFF00', '#FFA200', '#FF5000'];
