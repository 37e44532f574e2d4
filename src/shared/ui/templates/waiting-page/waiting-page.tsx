import {Spinner} from '../../atoms';
import type {CaptionProps} from '../circle-over-card';
import {DeviceSetupPageTemplate} from '../device-setup-page-template';

/** Makes a page that says what one waits for. */
export const waitingPage = (caption: CaptionProps) => () => (
  <DeviceSetupPageTemplate {...caption} icon={<Spinner size={64} />} />
);
