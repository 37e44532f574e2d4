import {useMemo} from 'react';
import {commandsApi} from '@/shared/api';
import type {Reply, Values} from '@/shared/ble';
import {base64ToJson, jsonToBase64} from '@/shared/lib/json';

export type GatewayCommand = {name: string; payload?: Values | null};

/** Another phone, near the appliance, carries the command out. An answer without a body is an empty one. */
export const sendThroughGateway = async (userDeviceId: string, {name, payload}: GatewayCommand) => {
  const body = (payload && jsonToBase64(payload)) || '';
  const {data} = await commandsApi.postV1GatewaysRpc({
    gatewaysRPCRequest: {userDeviceId, command: name, body},
  });
  return base64ToJson<Partial<Reply>>(data.body) ?? {};
};

export const useGateway = ({userDeviceId}: {userDeviceId: string}) =>
  useMemo(
    () => ({sendCommand: (command: GatewayCommand) => sendThroughGateway(userDeviceId, command)}),
    [userDeviceId],
  );
