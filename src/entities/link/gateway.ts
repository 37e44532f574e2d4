import {useMemo} from 'react';
import {type Bodies, commandsApi} from '@/shared/api';
import {mutationHook} from '@/shared/api/query';
import type {Values} from '@/shared/ble';
import {base64ToJson, jsonToBase64} from '@/shared/lib/json';
import {plain, recordOf} from '@/shared/lib/shape';

export type GatewayCommand = {name: string; payload?: Values | null};

const postRpc = (gatewaysRPCRequest: Bodies['gatewaysRPCRequest']) =>
  commandsApi.postV1GatewaysRpc({gatewaysRPCRequest});

const reply = recordOf(plain);

/** Another phone, near the appliance, carries the command out. Null when the appliance has not answered it. */
export const sendThroughGateway = async (userDeviceId: string, {name, payload}: GatewayCommand) => {
  const body = (payload && jsonToBase64(payload)) || '';
  const {data} = await postRpc({userDeviceId, command: name, body});
  return reply(base64ToJson(data.body)) ?? null;
};

/** These two hooks are for callers of their own: the app's pages go through `useLink`. */
export const usePostRpc = mutationHook({mutationFn: postRpc});

export const useGateway = ({userDeviceId}: {userDeviceId: string}) =>
  useMemo(
    () => ({
      sendCommand: async (command: GatewayCommand) => (await sendThroughGateway(userDeviceId, command)) ?? {},
    }),
    [userDeviceId],
  );
