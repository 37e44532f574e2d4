import {type Program, programs} from '@/entities/humidifier';
import {SelectBoxHumidifier} from '@/shared/ui/organisms';
import {PageTemplate} from '@/shared/ui/templates';
import {AwaitedPage} from '@/widgets/device-screen';

export type HumidifierProgrammProps = {
  isLoading: boolean;
  /** The program as the humidifier reports it. */
  sprayMode?: string;
  /** The humidifier knows its programs by name, not by number. */
  isNeedTransformCommand: boolean;
  /** Gets the program as the humidifier knows it; nothing if none was chosen. */
  onChangeProgrammMode: (sprayMode?: string) => void;
};

export const HumidifierProgramm = ({isLoading, ...props}: HumidifierProgrammProps) =>
  isLoading ? <AwaitedPage /> : <ProgramList {...props} />;

const ProgramList = ({
  sprayMode,
  isNeedTransformCommand: hasNames,
  onChangeProgrammMode,
}: Omit<HumidifierProgrammProps, 'isLoading'>) => {
  const modeOf = ({id, name}: Program) => (hasNames ? name : String(id));
  const items = programs.map(program => ({
    id: modeOf(program),
    title: program.title,
    description: hasNames ? program.ofNamed : program.ofNumbered,
  }));
  return (
    <PageTemplate backgroundVariant="primary">
      <SelectBoxHumidifier
        items={items}
        defaultIds={items.map(({id}) => id).filter(id => id === sprayMode)}
        onSelect={([chosen]) => onChangeProgrammMode(chosen === undefined ? undefined : String(chosen))}
      />
    </PageTemplate>
  );
};
