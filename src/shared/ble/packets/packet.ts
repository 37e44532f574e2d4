import type {FieldCodec} from './field';

type Fields = Record<string, FieldCodec<unknown>>;

type ValuesOf<F extends Fields> = {[Name in keyof F]: F[Name] extends FieldCodec<infer T> ? T : never};

/** Reads a packet into named values; null when the packet is too short. */
export type ValueScheme<Values> = {read(bytes: Uint8Array): Values | null};

export type Packet<Values> = ValueScheme<Values> & {
  /** Makes `size` bytes, 0 where no value is given. Throws for a value that does not fit. */
  write(values: {[Name in keyof Values]?: Values[Name] | null}, size: number): Uint8Array;
};

/** A packet is a table of its fields: `packet({state: u8, isBlocked: flag, time: at(5, FieldNumber(4))})`. */
export const packet = <F extends Fields>(table: F): Packet<ValuesOf<F>> => {
  const fields = place(table);
  const length = Math.max(0, ...fields.map(field => field.offset + field.size));
  return {
    read: bytes =>
      bytes.length < length
        ? null
        : (Object.fromEntries(
            fields.map(({name, offset, size, read}) => [name, read(bytes.subarray(offset, offset + size))]),
          ) as ValuesOf<F>),
    write: (values, size) => {
      const bytes = new Uint8Array(size);
      for (const {name, offset, write} of fields) {
        const value = values[name];
        if (value !== undefined && value !== null) lay(write(value), bytes, offset);
      }
      return bytes;
    },
  };
};

function place(table: Fields) {
  let end = 0;
  return Object.entries(table).map(([name, field]) => {
    const offset = field.offset ?? end;
    end = offset + field.size;
    return {...field, name, offset};
  });
}

// Bit fields share their bytes: what lies there already stays.
function lay(part: number[], bytes: Uint8Array, offset: number) {
  if (offset + part.length > bytes.length) throw new RangeError('A field runs past the end of its packet');
  part.forEach((byte, i) => {
    bytes[offset + i] = (bytes[offset + i] ?? 0) | byte;
  });
}
