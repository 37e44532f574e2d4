/*
 * Offers a button that gives way to a small form for a new parameter. The outer component holds
 * only whether the form is open. The form holds the drafts and hands them up when they are
 * submitted, and both ways out of it lead back to the button.
 */
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {AddButton, Button, Layout, TextInput, Typography} from '../kit';

type Props = {onSubmit: (name: string, value: string) => void};

export const AddParamForm = ({onSubmit}: Props) => {
  const [isOpen, setOpen] = useState(false);
  return isOpen ? (
    <Form onSubmit={onSubmit} onClose={() => setOpen(false)} />
  ) : (
    <AddButton onPress={() => setOpen(true)} style={styles.add} />
  );
};

/**
 * The drafts live here and not in the parent, so closing the form throws them away and the next
 * opening starts with empty fields.
 */
const Form = ({onSubmit, onClose}: Props & {onClose: () => void}) => {
  const [name, setName] = useState('');
  const [value, setValue] = useState('');
  // Hands over both texts as typed, then closes. Cancel takes only the second step, so nothing
  // reaches the parent.
  const create = () => {
    onSubmit(name, value);
    onClose();
  };
  return (
    <Layout.Cal spacing={1} style={styles.form}>
      <Typography variant="h5" textAlign="center">
        Create new parameter
      </Typography>
      <Layout.Row>
        <TextInput label="Name" autoFocus value={name} onChangeText={setName} />
      </Layout.Row>
      <Layout.Row>
        <TextInput label="Value" value={value} onChangeText={setValue} />
      </Layout.Row>
      <Layout.Row justifyContent="flex-end" spacing={{top: 1}}>
        <Button onPress={create}>Create</Button>
        <Layout.Cal spacing={1} />
        <Button color="danger" onPress={onClose}>
          Cancel
        </Button>
      </Layout.Row>
    </Layout.Cal>
  );
};

const styles = StyleSheet.create({
  add: {marginTop: 8},
  form: {marginTop: 8, borderRadius: 8, backgroundColor: '#fafafa'},
});
