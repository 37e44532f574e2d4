import type {PathItem, WendrakeScheme} from '../core/configuration';

type Section = {title: string; key: string; data: {path: string; data: PathItem}[]};

/** One section a scheme, with the paths that hold the query. A section without any stays. */
export const createSections = (schemes: WendrakeScheme[], query: string): Section[] =>
  schemes.map(({name, specification}) => ({
    title: name,
    key: name,
    data: Object.entries(specification.paths)
      .filter(([path]) => path.toLowerCase().includes(query.toLowerCase()))
      .map(([path, data]) => ({path, data})),
  }));
