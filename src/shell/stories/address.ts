import {type Story, stories} from './stories';

const addressOf = ({file, name}: Story) => `/stories/${file}/${name}`;

/**
 * In a browser the address names the story on show: it is there again when the page is loaded anew. A component's folder
 * is enough, for its first story.
 */
export const storyInAddress = () => {
  const path = `${globalThis.location?.pathname}/`;
  return stories.find(story => `${addressOf(story)}/`.startsWith(path) && path !== '/stories/') ?? null;
};

export const putInAddress = (story: Story) => globalThis.history?.replaceState(null, '', addressOf(story));
