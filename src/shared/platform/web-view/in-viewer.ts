import type {WebViewProps} from './types';

const VIEWER = 'https://docs.google.com/gview?embedded=true&url=';

/** Android's web view downloads a PDF and stays empty: a page that draws it stands in for the document. */
export const inViewer = (source: WebViewProps['source']): WebViewProps['source'] =>
  source && 'uri' in source && /\.pdf($|[?#])/i.test(source.uri)
    ? {uri: VIEWER + encodeURIComponent(source.uri)}
    : source;
