/*
 * Storybook entry for the troubleshooting page with two sample steps. Their titles carry the
 * numbers "1." and "2." themselves, because the page adds none.
 */
import type {ComponentProps} from 'react';
import {ConnectTuyaDeviceTroubleshoot} from './connect-tuya-device-troubleshoot';

export default {
  title: 'ui/pages/ConnectTuyaDeviceTroubleshoot',
  component: ConnectTuyaDeviceTroubleshoot,
  args: {
    steps: [
      {id: '0', title: '1. Выключите питание', subTitle: 'Из розетки, на 10 секунд'},
      {id: '1', title: '2. Включите питание', subTitle: 'И дождитесь сигнала'},
    ],
  },
};

export const ConnectTuyaDeviceTroubleshootStory = (
  args: ComponentProps<typeof ConnectTuyaDeviceTroubleshoot>,
) => <ConnectTuyaDeviceTroubleshoot {...args} />;
