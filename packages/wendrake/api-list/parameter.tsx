import type {ParameterEntry} from '../core/template';
import {useWendrake} from '../core/use-wendrake';
import {IconButton, Layout, TextInput} from '../kit';

type Props = {parameterInfo: ParameterEntry; onChange: (value: string) => void; onDelete: () => void};

export const Parameter = ({parameterInfo, onChange, onDelete}: Props) => {
  const {name, required, description, value = '', custom} = parameterInfo;
  const {alert} = useWendrake();
  const confirm = () =>
    alert('Подтвердите действие', 'Удалить элемент?', [
      {text: 'Удалить', style: 'destructive', onPress: onDelete},
      {text: 'Отмена', style: 'cancel'},
    ]);
  return (
    <Layout.Row alignItems="center" spacing={{top: 1}}>
      <TextInput
        label={required ? `${name} (required)` : name}
        description={description}
        placeholder="Enter value..."
        value={value}
        onChangeText={onChange}
      />
      {custom && <IconButton icon="delete" color="danger" aria-label={`Delete ${name}`} onPress={confirm} />}
    </Layout.Row>
  );
};
