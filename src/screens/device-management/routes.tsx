/*
 * Route table for the ways of controlling devices from outside the app: a menu, one page for the
 * gateway and one for each voice assistant, and the gateway's instruction. The menu moves between
 * these routes by name, while the other pages mostly lead out to another app or a link. The table
 * is built once, when the module loads, and holds each screen with its header.
 */
import {openMarusia, openSmartHome} from '@/features/voice-assistants';
import {DeviceManagement} from '@/pages/device-management';
import {DeviceManagementAlice} from '@/pages/device-management-alice';
import {DeviceManagementMarusia} from '@/pages/device-management-marusia';
import {DeviceManagementSberSalut} from '@/pages/device-management-sber-salut';
import {GatewayInstruction} from '@/pages/gateway-instruction';
import {GATEWAY_INSTRUCTION_LINK} from '@/shared/config';
import {openLink} from '@/shared/lib/links';
import {type SettingsRoutes, useMove} from '@/shared/routes';
import type {RouteTable} from '@/shared/ui/stack';
import {StubTemplate} from '@/shared/ui/templates';
import {DeviceManagementGatewayScreen} from './device-management-gateway-screen';
import {openGateway} from './open-gateway';

/**
 * The menu needs a component of its own because useMove is a hook and can't be called in the table
 * below.
 */
const DeviceManagementScreen = () => {
  const {to} = useMove<SettingsRoutes>();
  return (
    <DeviceManagement
      onDeviceManagementGatewayPress={() => to('deviceManagementGateway')}
      onDeviceManagementAlicePress={() => to('deviceManagementAlice')}
      onDeviceManagementMarusiaPress={() => to('deviceManagementMarusia')}
      onDeviceManagementSberSalutPress={() => to('deviceManagementSberSalut')}
    />
  );
};

/**
 * No hook is needed here, as both actions leave the app. openGateway brings its own fallback to
 * the store.
 */
const GatewayInstructionScreen = () => (
  <GatewayInstruction
    onToGatewayAppPress={openGateway}
    onOpenInstruction={() => openLink({link: GATEWAY_INSTRUCTION_LINK})}
  />
);

/**
 * Named like the property, so that the routes below can take it in shorthand; those that don't
 * list it keep the stack's default.
 */
const headerBackground = 'additional';

/** How devices are controlled by another phone, or by voice. */
export const deviceManagementRoutes = {
  deviceManagement: {screen: DeviceManagementScreen, header: 'Управление устройствами', headerBackground},
  deviceManagementGateway: {screen: DeviceManagementGatewayScreen, header: 'Управление через Gateway'},
  deviceManagementAlice: {
    // An inline component does no harm here: the table is made once, so its identity stays the
    // same between renders. Made during a render, it would be mounted anew each time.
    screen: () => <DeviceManagementAlice onToSmartHomeAppPress={openSmartHome} />,
    header: 'Управление через Алису',
    headerBackground,
  },
  deviceManagementMarusia: {
    screen: () => <DeviceManagementMarusia onToMarusiaAppPress={openMarusia} />,
    header: 'Управление через Марусю',
    headerBackground,
  },
  deviceManagementSberSalut: {
    screen: DeviceManagementSberSalut,
    header: 'Управление через Салют',
    headerBackground,
  },
  gatewayInstruction: {screen: GatewayInstructionScreen, header: 'Инструкция'},
  voiceAssistant: {screen: () => <StubTemplate title="Голосовые помощники" />},
} satisfies Partial<RouteTable<SettingsRoutes>>;
