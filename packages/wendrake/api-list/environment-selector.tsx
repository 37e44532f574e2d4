/*
 * Lets the user switch between environments, and shows nothing when there are fewer than two to
 * choose from.
 */
import {useWendrake} from '../core/use-wendrake';
import {Layout, SegmentControl} from '../kit';

export const EnvironmentSelector = () => {
  // With no environment chosen yet, the empty string stands in as the value.
  const {environment = '', environments, setEnvironment} = useWendrake();
  if (environments.length < 2) return null;
  const segments = environments.map(name => ({title: name, value: name}));
  return (
    <Layout.Cal spacing={{top: 1, bottom: 1}}>
      <SegmentControl segments={segments} value={environment} onChange={setEnvironment} />
    </Layout.Cal>
  );
};
