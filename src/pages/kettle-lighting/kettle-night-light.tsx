import {LightPage, type LightPageProps} from './light-page';
import {SliderCard} from './slider-card';

type Props = LightPageProps & {
  /** Seconds from one colour to the other. */
  transitionSpeed: number;
  onTransitionSpeedChange: (seconds: number) => void;
};

export const KettleNightLight = ({transitionSpeed, onTransitionSpeedChange, ...props}: Props) => (
  <LightPage {...props} caption1="Первый цвет" caption2="Второй цвет">
    {/* Fewer seconds are faster: the scale counts them downwards. */}
    <SliderCard
      title="Скорость перехода цветов"
      value={-transitionSpeed}
      minValue={-180}
      maxValue={-30}
      step={30}
      captions={['Медленно', 'Быстро']}
      onChange={value => onTransitionSpeedChange(-value)}
    />
  </LightPage>
);
