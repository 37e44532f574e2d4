/*
 * Lets the user pick one item in a bottom modal, in a form that depends on the platform. Both
 * forms get `render`, which draws the opener, and report through `onSelect`; the chosen value
 * itself stays with the parent. Android shows a list and reports on a press, while iOS turns a
 * wheel and holds the item back until it is applied.
 */
import {type ReactNode, useRef, useState} from 'react';
import {isSameValue, type PickerItem} from '@/shared/lib/picker-lists';
import {deviceInfo} from '@/shared/platform/device';
import {type BottomModalHandle, BottomModalTemplate} from '../../templates';
import {ModalTouchableHack} from '../../templates/bottom-modal-template';
import {ConfirmModal} from '../confirm-modal';
import {Wheel} from '../wheel';
import {OptionList} from './option-list';

export type PickerProps = {
  /** Draws what opens the picker. */
  render: (open: () => void) => ReactNode;
  data: PickerItem[];
  value: PickerItem;
  onSelect: (item: PickerItem) => void;
};

/** One choice out of a list: Android takes it at once, iOS when it is applied. */
export const Picker = (props: PickerProps) =>
  deviceInfo.os === 'ios' ? <PickerIos {...props} /> : <PickerAndroid {...props} />;

const name = 'Варианты';

const PickerAndroid = ({render, data, value, onSelect}: PickerProps) => {
  const modal = useRef<BottomModalHandle>(null);
  // A press on the option already chosen just closes the modal.
  const choose = (item: PickerItem) => {
    modal.current?.hideModal();
    if (!isSameValue(item.value, value.value)) onSelect(item);
  };
  return (
    <BottomModalTemplate ref={modal} render={render} aria-label={name}>
      <ModalTouchableHack>
        <OptionList items={data} chosen={value.value} onChoose={choose} />
      </ModalTouchableHack>
    </BottomModalTemplate>
  );
};

const PickerIos = ({render, data, value, onSelect}: PickerProps) => {
  // The last value seen from the parent, kept to notice when it changes.
  const [given, setGiven] = useState(value.value);
  const [pending, setPending] = useState(value);
  // Setting state during the render drops the pending item before the old one can be shown. Values
  // are compared, not items, so a new object with the same value leaves the wheel where it is.
  if (value.value !== given) {
    setGiven(value.value);
    setPending(value);
  }
  const turn = (index: number) => {
    const item = data[index];
    if (item?.value) setPending(item);
  };
  // The wheel works with indexes, so the pending item is looked up by value; one that is not in
  // `data` puts the wheel at the first row.
  return (
    <ConfirmModal aria-label={name} render={render} onApply={() => onSelect(pending)}>
      <ModalTouchableHack>
        <Wheel
          aria-label={name}
          options={data.map(({label}) => label)}
          index={Math.max(
            0,
            data.findIndex(item => isSameValue(item.value, pending.value)),
          )}
          onChange={turn}
        />
      </ModalTouchableHack>
    </ConfirmModal>
  );
};
