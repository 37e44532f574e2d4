/*
 * Turns a story's args into fields and hands a whole new set of args to the caller at each change.
 * The names come from argTypes and args together, and each gets a control by its options or else
 * by the kind of its present value. The caller holds the args; a JSON field holds besides them the
 * text as it is typed.
 */
import {useState} from 'react';
import {parseJson} from '@/shared/lib/json';
import {Box, Switch, Typography} from '@/shared/ui/atoms';
import {Tabs, TextField} from '@/shared/ui/molecules';
import {plainJson} from './plain-json';
import type {Args, Story} from './stories';

type Props = {story: Story; args: Args; onChange: (args: Args) => void};

/** Changes what the story's component is given. */
export const Controls = ({story, args, onChange}: Props) =>
  Object.keys({...story.argTypes, ...args}).map(name => (
    <Control
      key={name}
      name={name}
      value={args[name]}
      options={story.argTypes[name]?.options}
      onChange={value => onChange({...args, [name]: value})}
    />
  ));

type ControlProps = {
  name: string;
  value: unknown;
  options?: readonly unknown[];
  onChange: (value: unknown) => void;
};

const Control = ({name, value, options, onChange}: ControlProps) => {
  // Options come before the value's type, so a boolean or a string that has them gets tabs too.
  if (options) {
    const tabs = options.map(option => ({label: String(option), value: option}));
    return (
      <Box>
        <Typography variant="text2">{name}</Typography>
        <Tabs type="secondary" isScrollable tabs={tabs} activeTabValue={value} onPress={onChange} />
      </Box>
    );
  }
  if (typeof value === 'boolean') {
    return (
      <Box flexDirection="row" justifyContent="space-between" alignItems="center">
        <Typography variant="text2">{name}</Typography>
        <Switch aria-label={name} value={value} onValueChange={onChange} />
      </Box>
    );
  }
  const json = plainJson(value);
  // No control for what JSON can't give back. That takes in an arg that argTypes names but that
  // has no value, such as a callback: JSON.stringify of undefined is undefined.
  if (json === undefined) return null;
  return typeof value === 'string' ? (
    <TextField label={name} value={value} onChange={onChange} />
  ) : (
    <JsonField name={name} json={json} onChange={onChange} />
  );
};

type JsonFieldProps = Pick<ControlProps, 'name' | 'onChange'> & {json: string};

/** A number, list or record. What is typed counts as soon as it can be read. */
const JsonField = ({name, json, onChange}: JsonFieldProps) => {
  // The text is taken from json at mount and not again. Following json would rewrite what is being
  // typed: '1.0' is read as 1 and would come back as '1'.
  const [text, setText] = useState(json);
  const change = (typed: string) => {
    setText(typed);
    const value = parseJson(typed);
    // '[1,' can't be read, so the field shows an error and the story keeps its last good value;
    // '[1,2]' is handed on at once.
    if (value !== undefined) onChange(value);
  };
  return <TextField label={name} value={text} onChange={change} hasError={parseJson(text) === undefined} />;
};
