/*
 * Shows the settings of one operation as switches, an example selector and three blocks of
 * parameters. Values come from merging the operation's declared parameters with those in its
 * stored template. No draft is kept here: every control builds a change to the template and passes
 * it to the store through one function.
 */
import {StyleSheet, Switch} from 'react-native';
import type {Operation} from '../core/configuration';
import type {TemplateParameter, TemplateSettings} from '../core/settings';
import {
  addParameter,
  changeValue,
  deleteParameter,
  switchInterceptor,
  switchMock,
  unionParameters,
} from '../core/template';
import {useWendrake} from '../core/use-wendrake';
import {Layout, Typography} from '../kit';
import {AddParamForm} from './add-param-form';
import {CollapsableBlock} from './collapsable-block';
import {ExampleSelector} from './example-selector';
import {Parameter} from './parameter';
import {PREFER} from './prefer';

type Props = Operation & {path: string; method: string};

/**
 * The blocks appear in this order. A parameter whose place is not listed here is not shown.
 */
const blocks: {place: TemplateParameter['in']; title: string}[] = [
  {place: 'header', title: 'Headers'},
  {place: 'path', title: 'Path params'},
  {place: 'query', title: 'Query params'},
];

/** What the tool does to the requests of one operation. Each change is kept at once. */
export const ApiDetails = ({path, method, parameters, responses}: Props) => {
  const {wendrake} = useWendrake();
  // There may be no template for this operation, hence the optional access below. The switches
  // then show as off.
  const template = wendrake.getSettings(path, method);
  // Declared parameters and those of the template become one list, so the blocks and the example
  // selector read from the same entries.
  const entries = unionParameters(parameters, template?.parameters);
  // Takes a function from the old template to the new one. The helpers are called with their
  // values first and return such a function: switchMock(true) gives the change, and the store
  // applies it.
  const update = (change: (template: TemplateSettings) => TemplateSettings) =>
    wendrake.updateTemplateSettings(path, method, change);
  // The chosen example is an ordinary header entry under the name PREFER, so it is listed among
  // the headers too. Names serve as keys only within one place, which lets a path and a query
  // parameter share a name.
  return (
    <Layout.Cal spacing={{left: 2, right: 2, top: 0.5, bottom: 2}} style={styles.details}>
      <SwitchRow
        title="Interceptor enabled"
        value={template?.enabled}
        onChange={value => update(switchInterceptor(value))}
      />
      <SwitchRow
        title="Use mock server"
        value={template?.enabledMock}
        onChange={value => update(switchMock(value))}
      />
      <ExampleSelector
        responses={responses}
        prefer={entries.find(({in: place, name}) => place === 'header' && name === PREFER)?.value}
        onChange={value => update(changeValue('header', PREFER, value))}
      />
      {blocks.map(({place, title}) => (
        <CollapsableBlock key={place} title={title}>
          {entries
            .filter(entry => entry.in === place)
            .map(entry => (
              <Parameter
                key={entry.name}
                parameterInfo={entry}
                onChange={value => update(changeValue(place, entry.name, value))}
                onDelete={() => update(deleteParameter(place, entry.name))}
              />
            ))}
          <AddParamForm onSubmit={(name, value) => update(addParameter(place, name, value))} />
        </CollapsableBlock>
      ))}
    </Layout.Cal>
  );
};

type RowProps = {title: string; value?: boolean; onChange: (value: boolean) => void};

/**
 * The default turns a missing setting into false, so that the switch is given a definite value
 * from the first render on.
 */
const SwitchRow = ({title, value = false, onChange}: RowProps) => (
  <Layout.Row alignItems="center" justifyContent="space-between" spacing={{top: 0.5, bottom: 0.5}}>
    <Typography variant="body2">{title}</Typography>
    <Switch aria-label={title} value={value} onValueChange={onChange} />
  </Layout.Row>
);

const styles = StyleSheet.create({details: {backgroundColor: '#f4f5f8'}});
