/*
 * Lays out three choices for the robot, one card each, in a scrolling page. Options, current
 * values and handlers pass straight through to the cards, so what is picked is kept by the caller,
 * and a range that is empty simply leaves its card out.
 */
import {PageBody, PageTemplate} from '@/shared/ui/templates';
import {ChoiceCard, type ChoiceCardProps} from './choice-card';

/**
 * Taken from the card's own props, so that a change there reaches all three groups below.
 */
type Choice = Pick<ChoiceCardProps, 'options' | 'current' | 'onSelect'>;

export type VacuumCleanerSettingsProps = {
  suctionRange: Choice['options'];
  suctionCurrent?: Choice['current'];
  onSuctionSelect: Choice['onSelect'];
  dustCollectionRange: Choice['options'];
  dustCollectionCurrent?: Choice['current'];
  onDustCollectionSelect: Choice['onSelect'];
  /**
   * Stays on show without the mop, but greyed and deaf to presses.
   */
  cisternRange: Choice['options'];
  cisternCurrent?: Choice['current'];
  onCisternSelect: Choice['onSelect'];
  /** Without its mop the robot needs no water. */
  isMop?: boolean;
};

/**
 * A mop that is not reported counts as absent, so the water card starts disabled.
 */
export const VacuumCleanerSettings = ({isMop = false, ...props}: VacuumCleanerSettingsProps) => (
  <PageTemplate isScrollable backgroundVariant="primary">
    <PageBody style={{gap: 8}}>
      <ChoiceCard
        title="Сила всасывания"
        options={props.suctionRange}
        current={props.suctionCurrent}
        onSelect={props.onSuctionSelect}
      />
      <ChoiceCard
        title="Количество проходов"
        options={props.dustCollectionRange}
        current={props.dustCollectionCurrent}
        onSelect={props.onDustCollectionSelect}
      />
      <ChoiceCard
        title="Влажная уборка"
        options={props.cisternRange}
        current={props.cisternCurrent}
        isDisabled={!isMop}
        onSelect={props.onCisternSelect}
      />
    </PageBody>
  </PageTemplate>
);
