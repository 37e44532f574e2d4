/** A value in a packet: its kind and how many bytes it takes. */
export type Slot = readonly ['INTEGER' | 'BOOLEAN' | 'FLOAT' | 'STRING', number];
export type Layout = Record<string, Slot>;
export type Values = Record<string, number | boolean | string>;

type Side = {size: number; fields: {name: string; index: number; size: number; type: Slot[0]}[]};

/** A command as the catalogue serves it. */
export type Command = {commandId: number; name: string; request: Side; response: Side};

export const byte: Slot = ['INTEGER', 1];
export const word: Slot = ['INTEGER', 2];
export const flag: Slot = ['BOOLEAN', 1];

/** What an appliance answers to an order. */
export const done: Layout = {success: flag};

/** Slots follow each other without gaps. */
export const command = (commandId: number, name: string, request: Layout, response: Layout): Command => ({
  commandId,
  name,
  request: side(request),
  response: side(response),
});

function side(layout: Layout): Side {
  let size = 0;
  const fields = Object.entries(layout).map(([name, [type, width]]) => {
    const index = size;
    size += width;
    return {name, index, size: width, type};
  });
  return {size, fields};
}

export const readValues = ({fields}: Side, payload: Buffer): Values =>
  Object.fromEntries(
    fields.map(({name, index, size, type}) => {
      const value = payload.readUIntLE(index, size);
      return [name, type === 'BOOLEAN' ? value !== 0 : value];
    }),
  );

export const writeValues = ({size, fields}: Side, values: Values) => {
  const payload = Buffer.alloc(size);
  for (const field of fields) payload.writeUIntLE(Number(values[field.name] ?? 0), field.index, field.size);
  return payload;
};
