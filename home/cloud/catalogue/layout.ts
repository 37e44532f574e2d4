type Kind = 'INTEGER' | 'BOOLEAN' | 'FLOAT' | 'STRING';

/** A value in a packet: its kind and how many bytes it takes. */
type Slot = readonly [Kind, number];
/** By name; a group is several values under one. Pairs, where a name comes twice. */
export type Layout = Record<string, Slot | Record<string, Slot>> | [string, Slot][];
/** The second value of a name has a 1 behind it; a value of a group is "group.name". */
export type Values = Record<string, number | boolean | string>;

type Field = {name: string; index: number; size: number; type: Kind; fields?: Field[]};
type Side = {size: number; fields: Field[]};

/** A command as the catalogue serves it. */
export type Command = {commandId: number; name: string; request: Side; response: Side};

export const byte: Slot = ['INTEGER', 1];
export const word: Slot = ['INTEGER', 2];
export const flag: Slot = ['BOOLEAN', 1];

/** What an appliance answers to an order. */
export const done: Layout = {success: flag};
/** To some it only says whether they failed. */
export const failed: Layout = {error: flag};

/** Slots follow each other without gaps. */
export const command = (commandId: number, name: string, request: Layout, response: Layout): Command => ({
  commandId,
  name,
  request: side(request),
  response: side(response),
});

function side(layout: Layout): Side {
  let size = 0;
  const fields = (Array.isArray(layout) ? layout : Object.entries(layout)).map(([name, slot]): Field => {
    const index = size;
    const group = isSlot(slot) ? undefined : side(slot);
    const [type, width] = isSlot(slot) ? slot : (['INTEGER', group?.size ?? 0] as const);
    size += width;
    return {name, index, size: width, type, fields: group?.fields};
  });
  return {size, fields};
}

function isSlot(slot: Slot | Record<string, Slot>): slot is Slot {
  return Array.isArray(slot);
}

export const readValues = (packet: Side, payload: Buffer): Values =>
  Object.fromEntries(
    flatten(packet).map(({name, index, size, type}) => {
      const value = payload.readUIntLE(index, size);
      return [name, type === 'BOOLEAN' ? value !== 0 : value];
    }),
  );

export const writeValues = (packet: Side, values: Values) => {
  const payload = Buffer.alloc(packet.size);
  for (const {name, index, size} of flatten(packet))
    payload.writeUIntLE(Number(values[name] ?? 0), index, size);
  return payload;
};

/** Every value with a name and a place of its own. */
function flatten({fields}: Side): Field[] {
  return fields.flatMap(({fields: parts, ...field}, at) => {
    const before = fields.slice(0, at).filter(({name}) => name === field.name).length;
    const name = before ? `${field.name}${before}` : field.name;
    return (
      parts?.map(part => ({...part, name: `${name}.${part.name}`, index: field.index + part.index})) ?? [
        {...field, name},
      ]
    );
  });
}
