import type {Responses} from '../core/configuration';
import {Layout, Typography} from '../kit';
import {Chips} from './chips';
import {choose, getExamples, parseQueryString} from './prefer';

type Props = {
  responses: Responses;
  /** The header's value, which the tester may also have written by hand. */
  prefer?: string;
  onChange: (prefer: string) => void;
};

/** Chooses the answer that the mock server gives. */
export const ExampleSelector = ({responses, prefer = '', onChange}: Props) => {
  const {code, example} = parseQueryString(prefer);
  const codes = Object.keys(responses);
  const examples = getExamples(responses, code);
  if (!codes.length) return null;
  return (
    <>
      <Choice
        title="Status Code:"
        names={codes}
        selected={code}
        onSelect={picked => onChange(choose(responses, {example, code: picked}))}
      />
      {examples.length > 0 && (
        <Choice
          title="Example:"
          names={examples}
          selected={example}
          onSelect={picked => onChange(choose(responses, {example: picked, code}))}
        />
      )}
    </>
  );
};

type ChoiceProps = {title: string; names: string[]; selected?: string; onSelect: (name: string) => void};

const Choice = ({title, names, selected = '', onSelect}: ChoiceProps) => (
  <Layout.Cal spacing={{top: 0.5, bottom: 0.5}} style={{gap: 4}}>
    <Typography variant="caption">{title}</Typography>
    <Chips items={names.map(name => ({title: name, value: name}))} selected={selected} onSelect={onSelect} />
  </Layout.Cal>
);
