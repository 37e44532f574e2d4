import {useMove} from '@/shared/routes';
import {Icon} from '@/shared/ui/atoms';
import {HeaderItem} from '@/shared/ui/molecules';

/** The arrow that goes one screen back. */
export const BackItem = ({onPress}: {onPress: () => void}) => (
  <HeaderItem aria-label="Назад" onPress={onPress} style={atStart}>
    <Icon name="IconArrowLeftOff" size={24} />
  </HeaderItem>
);

/** The cross that leaves for the main screen, however deep one is, unless told otherwise. */
export const CloseItem = ({onPress}: {onPress?: () => void}) => {
  const {to} = useMove();
  return (
    <HeaderItem aria-label="Закрыть" onPress={onPress ?? (() => to('main'))} style={atStart}>
      <Icon name="IconXOff" size={24} />
    </HeaderItem>
  );
};

// The phone's own header leaves no room beside its items.
const atStart = {marginLeft: 20};
