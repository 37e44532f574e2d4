import type {ReactNode} from 'react';
import {Switch} from '@/shared/ui/atoms';
import {TextItem} from '@/shared/ui/molecules';
import {CardWithActions} from '@/shared/ui/templates';

type Props = {
  isOn: boolean;
  /** The appliance takes no order for its light now. */
  isBusy?: boolean;
  onSwitch: (isOn: boolean) => void;
  /** Stands in the place of the settings. */
  notice?: {title: string; subCaption: string} | false;
  /** The settings of the light. */
  children: ReactNode;
};

/** The light of an appliance: its switch, and below it what can be set, or why nothing can. */
export const Lighting = ({isOn, isBusy, onSwitch, notice, children}: Props) => (
  <CardWithActions
    color="primary"
    title="Подсветка"
    endAndronment={<Switch value={isOn} disabled={isBusy} onValueChange={onSwitch} />}
  >
    {notice ? (
      <TextItem
        {...notice}
        isBlock
        variant="bold"
        startIcon={{name: 'IconInformationInfoRound', color: 'disable'}}
      />
    ) : (
      children
    )}
  </CardWithActions>
);
