/** What a page may have the phone's other apps open. With any address it could reach into them, and into this one. */
const APPS = /^(mailto|tel|sms|geo|market|tg|whatsapp|viber|vk|max):/i;

const PAGES = /^(https?|about|blob|data):/i;

type Target = {
  /** An address that another app serves. */
  app?: string;
  /** Of a page: the link itself, or what stands in where the app is missing. */
  page?: string;
};

/** Where a link on a page leads. Nowhere, if neither a page nor a known kind of app serves it. */
export const linkTarget = (link: string): Target => {
  const [, rest, extras] = /^intent:(.*)#Intent;(.*)$/i.exec(link) ?? [];
  if (extras === undefined) return PAGES.test(link) ? {page: link} : APPS.test(link) ? {app: link} : {};
  // Android's own kind of link names the app too. A browser follows it no further than to what any page may open.
  const named = new URLSearchParams(extras.replace(/\+/g, '%2B').replace(/;/g, '&'));
  const address = `${named.get('scheme')}:${rest}`;
  const pages = [named.get('S.browser_fallback_url') ?? '', address];
  return {
    app: APPS.test(address) ? address : undefined,
    page: pages.find(page => /^https?:/i.test(page)),
  };
};
