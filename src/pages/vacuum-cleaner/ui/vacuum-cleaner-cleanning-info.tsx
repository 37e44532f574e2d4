/*
 * Shows the charge, the area and the time as three small cards that wrap on a narrow screen. The
 * figures come ready from the caller and are only given their units.
 */
import {BaseCard, Icon} from '@/shared/ui/atoms';
import {StatCard} from '@/shared/ui/molecules';
import {useTheme} from '@/shared/ui/theme';

export type VacuumCleanerCleanningInfoProps = {
  /** The area and the time of a cleaning that is over are greyed. */
  isActive: boolean;
  /**
   * Keeps its colour when no cleaning is active, since the charge still holds then.
   */
  batteryPercent: number;
  /** In m². */
  square?: number;
  /** In minutes. */
  duration?: number;
};

export const VacuumCleanerCleanningInfo = ({
  isActive,
  batteryPercent,
  square,
  duration,
}: VacuumCleanerCleanningInfoProps) => {
  const {background} = useTheme().palette;
  // Only a missing figure becomes a dash: a square of 0 reads "0 м2", an undefined one "- м2".
  return (
    <BaseCard
      flexDirection="row"
      flexWrap="wrap"
      m={12}
      style={{backgroundColor: background.additional, gap: 8}}
    >
      <StatCard
        icon={<Icon name="IconLightningOffOn" size={16} color="success" />}
        value={`${batteryPercent}%`}
        caption="Заряд"
      />
      <StatCard
        icon={<Icon name="IconVacuumRoad" size={16} color={isActive ? null : 'disable'} />}
        value={`${square ?? '-'} м2`}
        caption="Площадь"
        isDisabled={!isActive}
      />
      <StatCard
        icon={<Icon name="IconClockFullsize" size={16} color={isActive ? 'accent' : 'disable'} />}
        value={`${duration ?? '-'} мин`}
        caption="Время уборки"
        isDisabled={!isActive}
      />
    </BaseCard>
  );
};
