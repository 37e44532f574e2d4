import {type Story, stories} from './stories';

const addressOf = ({file, name}: Story) => `/stories/${file}/${name}`;

/** In a browser the address names the story on show: it is there again when the page is loaded anew. */
export const storyInAddress = () =>
  stories.find(story => addressOf(story) === globalThis.location?.pathname) ?? null;

export const putInAddress = (story: Story) => globalThis.history?.replaceState(null, '', addressOf(story));
