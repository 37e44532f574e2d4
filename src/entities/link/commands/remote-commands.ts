import type {DeviceCategoryEnum} from '@/shared/api';
import {coffeeMakerCommands} from './coffee-maker';
import {kettleCommands} from './kettle';
import {multiBakerCommands} from './multi-baker';
import {multicookerCommands} from './multicooker';
import {ovenCommands} from './oven';
import type {RemoteCommands} from './types';

/** What the phone need not be near for. The other families are reached over Bluetooth or by their own platform. */
const byFamily: Partial<Record<DeviceCategoryEnum, RemoteCommands>> = {
  COFFEE: coffeeMakerCommands,
  KETTLE: kettleCommands,
  MULTICOOKER: multicookerCommands,
  MULTIKITCHEN: multicookerCommands,
  MULTIBAKER: multiBakerCommands,
  OVEN: ovenCommands,
};

/** How a gateway and the cloud call the commands of a model. */
export const remoteCommandsOf = ({type, model}: {type: DeviceCategoryEnum; model: string}) => {
  const {gateway, gatewayByModel, cloud} = byFamily[type] ?? {};
  return {gateway: {...gateway, ...gatewayByModel?.[model]}, cloud};
};
