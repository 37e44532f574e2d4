/*
 * Declares the routes by which a device gets into the account and hands them to one RouteStack.
 * Each row joins a screen to its header and to what stands at the left of it: a cross that asks
 * before leaving, a plain cross, nothing, or the usual way back. The catalogue, the scan, naming
 * and rooms, Tuya setup and shared devices share this one table, so a screen of one part can move
 * to a route of another. Mounting the navigator also marks the start of the work.
 */
import {useEffect} from 'react';
import {ConnectSharedDeviceRoomCreateScreen} from '@/screens/rooms';
import {beginWork} from '@/shared/lib/unfinished-work';
import {CloseItem, type RouteRow, RouteStack, type RouteTable} from '@/shared/ui/stack';
import {ConnectDevicePendingScreen} from './bluetooth';
import {ConnectDeviceListScreen, ConnectDeviceNotListedScreen} from './catalogue';
import {LeaveItem} from './leave-item';
import {ConnectDeviceRenameScreen, RoomCreateScreen, RoomSelectScreen} from './registration';
import {
  ConnectDeviceAddedScreen,
  ConnectDeviceAliceInstructionScreen,
  ConnectDeviceConflictScreen,
  ConnectDeviceDeviceManagementInstructionScreen,
} from './results';
import type {AddingRoutes} from './routes';
import {ScanningNavigator} from './scanning-navigator';
import {
  ConnectSharedDeviceFailedScreen,
  ConnectSharedDevicePendingScreen,
  ConnectSharedDeviceRenameScreen,
  ConnectSharedDeviceRoomScreen,
  ConnectSharedDeviceSuccessScreen,
  ConnectSharedDeviceVerifyEmailConfirmScreen,
  ConnectSharedDeviceVerifyEmailScreen,
} from './shared-device';
import {
  ConnectTuyaDeviceBLEInstructionsScreen,
  ConnectTuyaDeviceBlePairingScreen,
  ConnectTuyaDeviceFailedScreen,
  ConnectTuyaDeviceInstructionsScreen,
  ConnectTuyaDevicePairingScreen,
  ConnectTuyaDeviceResetScreen,
  ConnectTuyaDeviceSuccessScreen,
  ConnectTuyaDeviceTroubleshootScreen,
  ConnectTuyaVerifyEmailConfirmScreen,
  ConnectTuyaVerifyEmailScreen,
} from './tuya';
import {ConnectWiFiDeviceSuccessScreen} from './wifi';

/**
 * Rows take this value either directly or through the presets below; a row without it keeps the
 * stack's own background.
 */
const headerBackground = 'additional';

/** What stands at the left of the header, where it isn't the way back. */
const toCatalogue = {headerLeft: () => <LeaveItem to="connectDeviceList" />};
/**
 * The same question before leaving, but the way out ends at the main screen.
 */
const toMain = {headerLeft: () => <LeaveItem to="main" />};
/**
 * Returning null empties the place; leaving headerLeft out would bring the way back into it.
 */
const nothing = {headerLeft: () => null};

/**
 * For the scan, the pending screen and the WiFi success screen, where giving up leads back to the
 * choice of a model. `satisfies` checks the preset against RouteRow and still keeps its exact type
 * for spreading.
 */
const closesToCatalogue = {headerBackground, options: toCatalogue} satisfies Partial<RouteRow>;
/**
 * For Tuya steps and the pending screen of a shared device, where giving up leads out of the
 * adding altogether.
 */
const closesToMain = {headerBackground, options: toMain} satisfies Partial<RouteRow>;
/** The device is in the account: nothing is lost by leaving. */
const isAdded = {headerBackground, options: {headerLeft: () => <CloseItem />}} satisfies Partial<RouteRow>;
/**
 * The header offers no way out here, so the screen itself has to lead on.
 */
const isFinal = {headerBackground, options: nothing} satisfies Partial<RouteRow>;

/**
 * A preset brings its `options` whole, and a later `options` key in the row would replace them,
 * not merge with them. A row that needs one option more therefore spreads the inner object, as
 * connectSharedDeviceFailed does with `nothing` to switch the back gesture off too. Rows without
 * `options`, such as roomSelect or the email screens, keep the way back. connectTuyaDeviceFailed
 * and connectTuyaDeviceBleFailed are two routes to one screen.
 */
const routes: RouteTable<AddingRoutes> = {
  connectDeviceList: {screen: ConnectDeviceListScreen, header: 'Новое устройство', headerBackground},
  connectDeviceNotListed: {screen: ConnectDeviceNotListedScreen, headerBackground},
  scanDevice: {screen: ScanningNavigator, ...closesToCatalogue},
  connectDevicePending: {screen: ConnectDevicePendingScreen, ...closesToCatalogue},
  connectWiFiDeviceSuccess: {screen: ConnectWiFiDeviceSuccessScreen, ...closesToCatalogue},

  connectDeviceRename: {screen: ConnectDeviceRenameScreen, options: nothing},
  roomSelect: {screen: RoomSelectScreen, header: 'Настройка комнат', headerBackground},
  roomCreate: {screen: RoomCreateScreen, header: 'Новая комната'},
  connectDeviceAdded: {screen: ConnectDeviceAddedScreen, ...isFinal},
  connectDeviceConflict: {screen: ConnectDeviceConflictScreen, ...isFinal},
  connectDeviceDeviceManagementInstruction: {
    screen: ConnectDeviceDeviceManagementInstructionScreen,
    ...isFinal,
  },
  connectDeviceAliceInstruction: {
    screen: ConnectDeviceAliceInstructionScreen,
    header: 'Инструкция',
    headerBackground,
  },

  connectTuyaDeviceReset: {screen: ConnectTuyaDeviceResetScreen, ...closesToMain},
  connectTuyaDeviceTroubleshoot: {
    screen: ConnectTuyaDeviceTroubleshootScreen,
    header: 'Как сбросить устройство?',
  },
  connectTuyaDeviceInstructions: {screen: ConnectTuyaDeviceInstructionsScreen, ...closesToMain},
  connectTuyaDevicePairing: {screen: ConnectTuyaDevicePairingScreen, ...closesToMain},
  connectTuyaDeviceSuccess: {screen: ConnectTuyaDeviceSuccessScreen, ...closesToMain},
  connectTuyaDeviceFailed: {screen: ConnectTuyaDeviceFailedScreen, ...closesToMain},
  connectTuyaDeviceBLEInstructions: {screen: ConnectTuyaDeviceBLEInstructionsScreen, ...closesToMain},
  connectTuyaDeviceBlePairing: {screen: ConnectTuyaDeviceBlePairingScreen, options: toMain},
  connectTuyaDeviceBleFailed: {screen: ConnectTuyaDeviceFailedScreen, ...closesToMain},
  connectTuyaVerifyEmail: {screen: ConnectTuyaVerifyEmailScreen},
  connectTuyaVerifyEmailConfirm: {screen: ConnectTuyaVerifyEmailConfirmScreen},

  connectSharedDevice: {screen: ConnectSharedDevicePendingScreen, ...closesToMain},
  connectSharedDeviceFailed: {
    screen: ConnectSharedDeviceFailedScreen,
    headerBackground,
    options: {...nothing, gestureEnabled: false},
  },
  connectSharedDeviceSuccess: {screen: ConnectSharedDeviceSuccessScreen, ...isAdded},
  connectSharedDeviceRename: {screen: ConnectSharedDeviceRenameScreen, options: nothing},
  connectSharedDeviceRoom: {screen: ConnectSharedDeviceRoomScreen, header: 'Выбор комнаты', headerBackground},
  connectSharedDeviceRoomCreate: {screen: ConnectSharedDeviceRoomCreateScreen, header: 'Новая комната'},
  connectSharedDeviceVerifyEmail: {screen: ConnectSharedDeviceVerifyEmailScreen},
  connectSharedDeviceVerifyEmailConfirm: {screen: ConnectSharedDeviceVerifyEmailConfirmScreen},
};

/** The way of a new device into the account. */
export const DeviceConnectionNavigatorConnector = () => {
  // The empty list runs beginWork when the navigator mounts. Passed by name, it hands its return
  // value to React as the cleanup for unmounting; a wrapper with braces would lose that.
  useEffect(beginWork, []);
  return <RouteStack routes={routes} />;
};
