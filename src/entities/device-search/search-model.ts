import {useUnit} from 'effector-react';
import {createRecordStore} from '@/shared/lib/store';

/** What the user last searched for among the devices that can be added. It outlives signing out. */
const search = createRecordStore({searchtext: ''}, {persist: 'searchDevice'});

export const $searchDevice = search.$store;
export const setSearchText = search.update.prepend((searchtext: string) => ({searchtext}));
export const resetAll = search.reset;
export const useSearchDevice = () => useUnit($searchDevice);
