import {config} from '@/shared/config';

const SHOP = `${config.shop}?utm_source=hestral`;

/** Counts the visits that come from the list of models. */
export const STORE_URL = `${SHOP}&utm_medium=app&utm_campaign=add_device`;

export const SHOP_PAGE = {url: SHOP, title: 'Магазин Corvane'};
