/*
 * Shows the field with three attached pictures and room for five, so the button for two more is
 * there. The real image picker opens on a press.
 */
import {pickers} from '@/shared/platform/pickers';
import {FilesFormField, type FilesFormFieldProps} from './files-form-field';

/** A picture of one colour. */
const image = (colour: string, mime: string) => ({
  uri: `data:image/gif;base64,R0lGODlhAQABAPAA${colour}ACwAAAAAAQABAAACAkQBADs=`,
  name: 'IMG_0182.jpg',
  size: 2198176,
  mime,
});

export default {
  title: 'ui/organisms/FilesFormField',
  component: FilesFormField,
  args: {
    value: [image('AOQFIQAA', 'image/jpg'), image('AIC5LQAA', 'image/png'), image('AICAgAAA', 'image/png')],
    maxFiles: 5,
    helperText: 'Изображения должны быть в формате  jpg, png, jpeg, gif, общим весом не более 10 мб.',
    // Takes no notice of the new list, so the three pictures stay after a deletion or a choice.
    onChange: () => {},
    openFilePicker: pickers.images,
  },
};

export const FilesFormFieldStory = (args: FilesFormFieldProps) => <FilesFormField {...args} />;
