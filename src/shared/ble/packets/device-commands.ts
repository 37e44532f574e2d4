import {type CommandPacket, createCommand, header} from './command';
import {at, FieldBit, FieldBoolean, type FieldCodec, FieldFloat, FieldNumber, FieldString, u8} from './field';
import {packet} from './packet';

/** One value of a command, as the device catalogue describes it. */
export type FieldConfig = {
  name: string;
  /** The byte where the field begins; that of a part counts from its whole, in bits for a BIT. */
  index: number;
  /** In bytes, for a BIT in bits. */
  size: number;
  /** INTEGER, BOOLEAN, FLOAT, STRING or BIT; a field of another type is left out. */
  type: string;
  /** A field with parts is no value itself. */
  fields?: FieldConfig[] | null;
};

type PayloadConfig = {size: number; fields?: FieldConfig[] | null};

export type CommandConfig = {
  commandId?: number;
  name: string;
  request: PayloadConfig;
  response: PayloadConfig;
};

export type Value = number | boolean | string;
export type Values = Partial<Record<string, Value | null>>;
export type Reply = Record<string, Value>;
export type Command = (values?: Values) => CommandPacket<Reply>;

type Entry = {configuration?: {commands?: CommandConfig[] | null} | null};

/** The commands of one model, by name. */
export const createDeviceCommands = ({deviceConfig}: {deviceConfig?: Entry | null}) => {
  const configs = deviceConfig?.configuration?.commands;
  if (!configs) return {commands: null};
  const usable = configs.filter(({commandId, request, response}) => commandId && request && response);
  return {commands: Object.fromEntries(usable.map(config => [config.name, createDeviceCommand(config)]))};
};

const HEADER_SIZE = 3;

const createDeviceCommand = ({commandId = 0, request, response}: CommandConfig): Command =>
  createCommand(
    commandId,
    packet(createFields(request, 0)),
    request.size,
    packet({
      ...header,
      ...createFields(response, HEADER_SIZE),
      endByte: at(HEADER_SIZE + response.size, u8),
    }),
  );

const codecs = new Map<string, (size: number) => FieldCodec<Value>>([
  ['INTEGER', FieldNumber],
  ['BOOLEAN', FieldBoolean],
  ['FLOAT', FieldFloat],
  ['STRING', FieldString],
]);

// A repeated name gets its number: paletteID, paletteID1. A part is named after its whole: startColor.colorRed.
const createFields = ({fields}: PayloadConfig, start: number) => {
  const seen = new Map<string, number>();
  const named = (fields ?? []).flatMap(field => {
    const repeats = seen.get(field.name) ?? 0;
    seen.set(field.name, repeats + 1);
    const name = repeats > 0 ? `${field.name}${repeats}` : field.name;
    const parts = field.fields ?? [];
    return parts.length > 0
      ? parts.map(part => [`${name}.${part.name}`, createField(part, start + field.index)] as const)
      : [[name, createField({...field, index: 0}, start + field.index)] as const];
  });
  return Object.fromEntries(named.flatMap(([name, field]) => (field ? [[name, field]] : [])));
};

const createField = ({type, index, size}: FieldConfig, start: number) => {
  if (type === 'BIT') return FieldBit(start * 8 + index, size);
  const codec = codecs.get(type);
  return codec && at(start + index, codec(size));
};
