import type {AxiosRequestConfig, AxiosResponse} from 'axios';
import type {Answers} from './answers';
import type {Bodies, ParameterValues} from './bodies';
import type {commonHeaders} from './read-operation';

/** Options of the HTTP client for one call. */
export type RequestOptions = AxiosRequestConfig;

/** The method that sends an operation, typed by the operation's row. */
export type Method<Name, Row extends string> = keyof ParametersOf<Row> extends never
  ? (options?: RequestOptions) => Answer<Name>
  : Record<never, never> extends ParametersOf<Row>
    ? (parameters?: ParametersOf<Row>, options?: RequestOptions) => Answer<Name>
    : (parameters: ParametersOf<Row>, options?: RequestOptions) => Answer<Name>;

type Answer<Name> = Promise<AxiosResponse<Name extends keyof Answers ? Answers[Name] : unknown>>;

/** What the caller of an operation gives. The cloud takes a missing body for an empty one; a known body is required here. */
type ParametersOf<Row extends string> = Flat<
  {[Name in RequiredName<Row> as Property<Name>]: ValueOf<Property<Name>>} & {
    [Name in OptionalName<Row> as Property<Name>]?: ValueOf<Property<Name>>;
  } & {[Name in HeaderName<Row> as Property<Name>]?: string | null} & {
    [Name in Extract<BodyName<Row>, keyof Bodies>]: Bodies[Name];
  } & {[Name in Exclude<BodyName<Row>, keyof Bodies>]?: object}
>;

type RequiredName<Row extends string> = PathName<Address<Row>> | Exclude<ListedName<Row>, `${string}?`>;
type OptionalName<Row extends string> = Unmarked<Extract<ListedName<Row>, `${string}?`>>;
type Unmarked<Name> = Name extends `${infer Wire}?` ? Wire : never;
type HeaderName<Row extends string> =
  | Extract<Word<Row>, `X-${string}`>
  | (Extract<Word<Row>, 'bare' | 'basic'> extends never ? (typeof commonHeaders)[number] : never);
type BodyName<Row extends string> = Exclude<
  Word<Row>,
  'GET' | 'POST' | 'PUT' | 'DELETE' | `/${string}` | `X-${string}` | `form:${string}` | 'bare' | 'basic'
>;

type Word<Row extends string> = Split<Row, ' '>;
type Address<Row extends string> = Extract<Word<Row>, `/${string}`>;
type PathName<Path extends string> = Path extends `${string}{${infer Name}}${infer Rest}`
  ? Name | PathName<Rest>
  : never;
/** The names in the query or the form, an optional one with its question mark. */
type ListedName<Row extends string> = NamesAfter<'?', Address<Row>> | NamesAfter<'form:', Word<Row>>;
type NamesAfter<Mark extends string, Text> = Text extends `${string}${Mark}${infer Names}`
  ? Split<Names, '&'>
  : never;

type Split<Text extends string, Mark extends string> = Text extends `${infer First}${Mark}${infer Rest}`
  ? First | Split<Rest, Mark>
  : Text;

/** A wire name in lower camel case. */
type Property<Wire extends string> = Uncapitalize<Joined<Wire>>;
type Joined<Wire extends string> = Wire extends `${infer First}${'-' | '_'}${infer Rest}`
  ? `${First}${Capitalize<Joined<Rest>>}`
  : Wire;

type ValueOf<Name> = Name extends keyof ParameterValues ? ParameterValues[Name] : string;
type Flat<Type> = {[Key in keyof Type]: Type[Key]};
