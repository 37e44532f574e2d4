export {FilesFieldItem, type FilesFieldItemProps} from './files-field-item';
