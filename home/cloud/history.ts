/*
 * Records finished programs and lists them by device. Entries of all devices share one list in the
 * world's cloud, so reading filters it by device first and pages it afterwards.
 */
import {randomUUID} from 'node:crypto';
import {models} from './catalogue/models';
import {deviceOf} from './devices';
import type {Operations} from './operation';

/** The programs that have come to their end, newest first. */
export const history: Operations = {
  'POST /v2/devices/programs/finish': ({world, user, body}) => {
    const {id: deviceId, modelType} = deviceOf(user, body.deviceId);
    const presets = models.find(({hardwareDeviceName}) => hardwareDeviceName.includes(modelType))
      ?.configuration.presets;
    // Falls back to a general name when the model or its preset isn't in the catalogue.
    const name = presets?.find(({presetNameId}) => presetNameId === body.programId)?.name ?? 'Своя программа';
    // Adding at the front keeps the order by arrival; the date sent is not compared.
    world.cloud.history.unshift({id: randomUUID(), deviceId, name, date: body.completedAt, code: 0});
  },

  'GET /v1/devices/history': ({world, user, query}) => {
    const {id} = deviceOf(user, query.get('deviceId'));
    const [offset, limit] = [Number(query.get('offset')), Number(query.get('limit'))];
    const entries = world.cloud.history.filter(({deviceId}) => deviceId === id);
    // Offset 20 with limit 10 gives entries 20 to 29 of this device, and an offset past the end
    // gives an empty list.
    return {history: entries.slice(offset, offset + limit)};
  },

  'DELETE /v1/devices/history': ({world, query}) => {
    const {cloud} = world;
    cloud.history = cloud.history.filter(({id}) => id !== query.get('info_id'));
  },
};
