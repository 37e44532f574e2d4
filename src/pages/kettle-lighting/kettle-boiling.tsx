import {LightPage, type LightPageProps} from './light-page';

/** The light while the water heats: its colours stand at the ends of the scale. */
export const KettleBoiling = (props: LightPageProps) => (
  <LightPage {...props} caption1="35°C" caption2="100°C" />
);
