import {createEvent} from 'effector';
import {useUnit} from 'effector-react';
import {useEffect} from 'react';
import {config} from '@/shared/config';
import {createAppStore} from '@/shared/lib/store';
import {links} from '@/shared/platform/links';
import {useMove} from '@/shared/routes';
import type {RootRoutes} from './routes';

const setBackgroundDynamicLink = createEvent<string>();
const opened = createEvent();

const $waitingLink = createAppStore<string | null>(null)
  .on(setBackgroundDynamicLink, (_, link) => link)
  .reset(opened);

/** Android can close the screens and open them with another link while the code runs on: each time they are asked. */
export const followFirstLink = () => {
  links.first().then(
    link => link && setBackgroundDynamicLink(link),
    () => undefined, // unread: the app opens as usual
  );
};

/** A link opens its screen only for a signed-in user; until then the latest one waits. */
export const useProtectedDynamicLinks = ({
  isProtectedScreensAllowed,
}: {
  isProtectedScreensAllowed: boolean;
}) => {
  const link = useUnit($waitingLink);
  const move = useMove<RootRoutes>();
  useEffect(() => links.onLink(setBackgroundDynamicLink), []);
  useEffect(() => {
    if (!link || !isProtectedScreensAllowed) return;
    const route = routeOfLink(link);
    opened();
    if (route) move.to('protected', route);
  }, [link, isProtectedScreensAllowed, move]);
};

/**
 * The one kind of link that opens a screen is the invitation to a shared device. Where its token got lost on the way, the
 * screen says that the link is of no use.
 */
const routeOfLink = (link: string): RootRoutes['protected'] | null => {
  const {searchParams, host} = new URL(URL.canParse(link) ? link : 'about:blank');
  const token = searchParams.get('token') ?? '';
  if (!token && host !== config.shareLinkHost) return null;
  return {
    screen: 'deviceConnection',
    initial: false, // with the main screen below it, also when the app opens with the link
    params: {screen: 'connectSharedDevice', params: {token}},
  };
};
