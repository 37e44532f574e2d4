/*
 * Draws the settings as titled cards, one for each section it is given, and a separate card for
 * logging out at the end. Which buttons appear is settled beforehand by the list in the props; the
 * page only maps it to rows and reports the pressed id.
 */
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {BaseCard, Divider} from '@/shared/ui/atoms';
import {Button, TextItem} from '@/shared/ui/molecules';
import {CardWithActions, PageTemplate, SeparatedElements} from '@/shared/ui/templates';
import type {SettingsButton, SettingsSection} from './setting-buttons';

export type SettingsProps = {
  /**
   * Section titles serve as React keys, so no two sections may share one.
   */
  buttonList: SettingsSection[];
  /**
   * One handler serves the section rows and tells them apart by id; logging out has its own
   * callback.
   */
  onButtonPress: (id: SettingsButton['id']) => void;
  onLogout: () => void;
};

export const Settings = ({buttonList, onButtonPress, onLogout}: SettingsProps) => {
  // Added to the usual 12 below the content, so an inset of 34 gives 46; paddingBottom wins over
  // the general padding.
  const {bottom} = useSafeAreaInsets();
  return (
    <PageTemplate
      isScrollable
      backgroundVariant="additional"
      scrollViewProps={{contentContainerStyle: {padding: 12, paddingBottom: 12 + bottom, gap: 8}}}
    >
      {buttonList.map(({title, buttons}) => (
        <CardWithActions key={title} title={title} color="primary">
          <SeparatedElements separatorComponent={Divider}>
            {buttons.map(({id, iconName, ...texts}) => (
              <TextItem
                key={id}
                {...texts}
                variant="bold"
                withChevron
                startIcon={{name: iconName, color: 'accent'}}
                onPress={() => onButtonPress(id)}
              />
            ))}
          </SeparatedElements>
        </CardWithActions>
      ))}
      <BaseCard>
        <TextItem
          variant="bold"
          title="Выход из аккаунта"
          startIcon={{name: 'IconRoomOrderFilledAdd', color: 'accent'}}
          endAndronment={
            // Only looks like a button: the whole row is one.
            <Button disabled role="none" size="small" color="secondary" px={16}>
              Выйти
            </Button>
          }
          onPress={onLogout}
        />
      </BaseCard>
    </PageTemplate>
  );
};
