import {type Command, readValues, type Values, writeValues} from '../cloud/catalogue/layout';
import type {Appliance} from './appliance';

const SERVICE = '6e400001-b5a3-f393-e0a9-e50e24dcca9e';
const FROM_PHONE = '6e400002-b5a3-f393-e0a9-e50e24dcca9e';
const TO_PHONE = '6e400003-b5a3-f393-e0a9-e50e24dcca9e';
const START = 0x55;
const END = 0xaa;
const AUTHORISE = 0xff;

type Uart = {
  address: string;
  model: string;
  /** The token it was paired with; none while it waits to be paired. */
  pairToken: number[] | null;
  commands: Command[];
  /** One answer a command, by name. An order that answers nothing has succeeded. */
  obey: Record<string, (values: Values) => Values | undefined>;
};

/** An appliance that speaks framed commands; it obeys no phone that has not shown its token. */
export const createUartAppliance = ({address, model, pairToken, commands, obey}: Uart) => {
  let token = pairToken;
  let isAuthorised = false;

  const authorise = (shown: Buffer) => {
    token ??= [...shown];
    const isRight = Buffer.from(token).equals(shown);
    isAuthorised ||= isRight;
    return Buffer.from([Number(isRight)]);
  };

  const carryOut = (command: string, values: Values) => obey[command]?.(values) ?? {success: true};

  const answer = (commandId: number, payload: Buffer) => {
    if (commandId === AUTHORISE) return authorise(payload);
    const command = commands.find(known => known.commandId === commandId);
    if (!command || !isAuthorised) return undefined;
    return writeValues(command.response, carryOut(command.name, readValues(command.request, payload)));
  };

  const appliance: Appliance = {
    address,
    name: model,
    isInReach: true,
    services: {[SERVICE]: [FROM_PHONE, TO_PHONE]},
    disconnected: () => {
      isAuthorised = false;
    },
    forgetPhones: () => {
      token = null;
    },
    write: (characteristic, bytes, notify) => {
      const [start, packageId, commandId] = bytes;
      if (characteristic !== FROM_PHONE || start !== START || bytes.at(-1) !== END) return;
      const payload = answer(commandId as number, bytes.subarray(3, -1));
      const header = [START, packageId as number, commandId as number];
      if (payload) notify(TO_PHONE, Buffer.from([...header, ...payload, END]));
    },
    carryOut,
  };
  return appliance;
};
