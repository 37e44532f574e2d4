export const methods = ['get', 'post', 'put', 'delete'] as const;

type Method = (typeof methods)[number];

/** An OpenAPI 3.0 document, as far as the tool reads it. */
export type ApiDescription = {paths: Record<string, PathItem>};

export type PathItem = {[Name in Method]?: Operation};

export type Operation = {parameters?: DescribedParameter[]; responses: Responses};

export type DescribedParameter = {$ref: string} | InlineParameter;

export type InlineParameter = {in: string; name: string; description?: string; required?: boolean};

export type Responses = Record<string, {content?: Record<string, {examples?: Record<string, unknown>}>}>;

export const isReferenceObject = (parameter: DescribedParameter): parameter is {$ref: string} =>
  '$ref' in parameter;

export type WendrakeScheme = {
  name: string;
  specification: ApiDescription;
  /** Where the scheme's mock server is, until the tester names another. */
  server?: {domain: string};
};

type Common = {
  /** The address of the mock server. */
  domain: string;
  /** What every request to a mock server carries besides its own. */
  headers: Record<string, string>;
  queryParams: Record<string, unknown>;
};

export class WendrakeConfiguration {
  readonly schemes: WendrakeScheme[] = [];

  static create(common: Common) {
    return new WendrakeConfiguration(common);
  }

  private constructor(readonly common: Common) {}

  addScheme({name, specification}: WendrakeScheme) {
    this.schemes.push({name, specification, server: {domain: this.common.domain}});
    return this;
  }
}
