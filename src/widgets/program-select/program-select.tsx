import type {ProgramListItem} from '@/entities/cooking';
import {SelectBox} from '@/shared/ui/organisms';
import {PageTemplate} from '@/shared/ui/templates';

export type ProgramSelectProps = {
  programList: ProgramListItem[];
  /** Chosen at first; it need not be in the list. */
  defaultProgramId?: number;
  isLoading?: boolean;
  onSelect: (id?: number) => void;
};

/** The programs of a cooking appliance. `programChoice` gives the list and what is chosen at first. */
export const ProgramSelect = ({programList, defaultProgramId, isLoading, onSelect}: ProgramSelectProps) => (
  <PageTemplate backgroundVariant="primary">
    <SelectBox
      items={programList}
      defaultIds={defaultProgramId === undefined ? [] : [defaultProgramId]}
      isLoading={isLoading}
      onSelect={([id]) => onSelect(id === undefined ? undefined : Number(id))}
    />
  </PageTemplate>
);
