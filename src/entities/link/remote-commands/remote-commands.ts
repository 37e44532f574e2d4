import type {DeviceCategoryEnum} from '@/shared/api';
import {coffeeMakerCommands} from './coffee-maker';
import {kettleCommands} from './kettle';
import {multiBakerCommands} from './multi-baker';
import {multicookerCommands} from './multicooker';
import {ovenCommands} from './oven';
import type {RemoteCommands} from './types';

/** Null for the families that are only reached over Bluetooth, or by a platform of their own. */
const byFamily: Record<DeviceCategoryEnum, RemoteCommands | null> = {
  COFFEE: coffeeMakerCommands,
  IRON: null,
  KETTLE: kettleCommands,
  KITCHEN_SCALES: null,
  MULTICOOKER: multicookerCommands,
  MULTIKITCHEN: multicookerCommands,
  MULTIBAKER: multiBakerCommands,
  OVEN: ovenCommands,
  ROBOT_WIPER: null,
  SCALES: null,
  VACUUM_CLEANER: null,
  AIR_PURIFIER: null,
  HUMIDIFIER: null,
  PET_SUPPLIES: null,
};

/** How a gateway and the cloud call the commands of a model. */
export const remoteCommandsOf = ({type, model}: {type: DeviceCategoryEnum; model: string}) => {
  const {gateway, gatewayByModel, cloud} = byFamily[type] ?? {};
  return {gateway: {...gateway, ...gatewayByModel?.[model]}, cloud};
};
