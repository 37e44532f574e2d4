/*
 * Holds the fallback value of each remote flag and setting, and through its type fixes which keys
 * exist and what they hold. The store links are one JSON string under a single key, so a reader
 * has to parse them.
 */
import {config} from '@/shared/config';

const {androidStore, appStore, ruStore} = config.stores;

/** What the app goes by until the service has answered, and for every key that it lacks. */
export const DEFAULT_VALUES = {
  is_app_available: true,
  is_device_management_gateway_available: false,
  is_devices_remote_config_v2: false,
  is_localization_available: false,
  is_notifications_available_v2: false,
  is_password_change_available: false,
  is_recipes_available: false,
  is_cooking_recipes_available: false,
  is_share_devices_available_v2: false,
  is_software_update_available: false,
  is_tuya_available: true,
  is_voice_available: true,
  is_wifi_kettle_available: true,
  is_wifi_multicooker_available: true,
  minimum_supported_version: '1.0.10',
  store_urls: JSON.stringify({
    AppStore: appStore,
    Other: appStore,
    TestFlight: appStore,
    'com.android.vending': androidStore,
    'ru.vk.store': ruStore,
  }),
};

/**
 * Derived from the defaults, so a key can't be asked for without having a fallback.
 */
export type RemoteConfigKey = keyof typeof DEFAULT_VALUES;
