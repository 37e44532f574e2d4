import {useUnit} from 'effector-react';
import {blank, orElse, record, text} from '@/shared/lib/shape';
import {createRecordStore} from '@/shared/lib/store';

const shape = record({searchtext: orElse(text, '')});

/** What the user last searched for among the devices that can be added. It outlives signing out. */
const search = createRecordStore(blank(shape), {persist: 'searchDevice', shape});

export const $searchDevice = search.$store;
export const setSearchText = search.update.prepend((searchtext: string) => ({searchtext}));
/** For callers of their own: the app sets an empty text. */
export const resetAll = search.reset;
export const useSearchDevice = () => useUnit($searchDevice);
