/*
 * Presents the file card in Storybook. The picture is an inline data address, so the story needs
 * no network.
 */
import {FilesFieldItem, type FilesFieldItemProps} from './files-field-item';

export default {
  title: 'ui/molecules/FilesFieldItem',
  component: FilesFieldItem,
  args: {
    uri: 'data:image/gif;base64,R0lGODlhAQABAPAAAICAgAAAACwAAAAAAQABAAACAkQBADs=',
    name: 'IMG_0182.jpg',
    size: 2198176,
  },
};

export const FilesFieldItemStory = (args: FilesFieldItemProps) => <FilesFieldItem {...args} />;
