/*
 * Chooses between the placeholder, the failure notice and the searchable catalogue. The search
 * text belongs to the caller: typing goes out through `onChangeText`, comes back as `searchText`,
 * and narrows the sections handed to the list. The list reports its height in return, which
 * decides, together with the keyboard, whether the floating button is shown.
 */
import {useMemo, useState} from 'react';
import {useIsKeyboardShown} from '@/shared/lib/use-is-keyboard-shown';
import {Box} from '@/shared/ui/atoms';
import {SearchField} from '@/shared/ui/molecules';
import {PageTemplate} from '@/shared/ui/templates';
import {ConnectDeviceListFailed} from '../connect-device-list-failed';
import {ConnectDeviceListSkeleton} from './connect-device-list-skeleton';
import {SearchButton} from './search-button';
import {SectionedList, type SectionedListProps} from './sectioned-list';
import {type CatalogueSection, searchSections} from './sections';

/**
 * `sections` and `onLayout` are left out because the page supplies both itself; the rest is passed
 * on to the list untouched.
 */
export type ConnectDeviceListProps = Omit<SectionedListProps, 'sections' | 'onLayout'> & {
  devices: CatalogueSection[];
  isLoading: boolean;
  isError: boolean;
  searchText: string;
  onChangeText: (text: string) => void;
  onNearSearchPress: () => void;
};

/** All models that can be added. */
export const ConnectDeviceList = ({
  devices,
  isLoading,
  isError,
  searchText,
  onChangeText,
  onNearSearchPress,
  ...list
}: ConnectDeviceListProps) => {
  // Filtering runs again only for new devices or a new text. Otherwise the list gets the same
  // array and needn't rebuild its rows.
  const sections = useMemo(() => searchSections(devices, searchText), [devices, searchText]);
  const isKeyboardShown = useIsKeyboardShown();
  // Starts as true, so the button is there until the first layout says otherwise. A height of 160
  // keeps it, 159 hides it.
  const [hasRoom, setHasRoom] = useState(true);
  return (
    <PageTemplate backgroundVariant="additional">
      {isLoading && <ConnectDeviceListSkeleton />}
      {isError && <ConnectDeviceListFailed onRetry={list.onRetry} />}
      {!isLoading && !isError && (
        <>
          <SectionedList
            {...list}
            sections={sections}
            onLayout={({nativeEvent}) => setHasRoom(nativeEvent.layout.height >= ROOM_FOR_BUTTON)}
          >
            <Box px={12} py={12}>
              <SearchField searchtext={searchText} onChangeText={onChangeText} />
            </Box>
          </SectionedList>
          {!isKeyboardShown && hasRoom && <SearchButton onNearSearchPress={onNearSearchPress} />}
        </>
      )}
    </PageTemplate>
  );
};

/** Of the list. A lower one, as in a split screen, would lie below the button as a whole, and the search field too. */
const ROOM_FOR_BUTTON = 160;
