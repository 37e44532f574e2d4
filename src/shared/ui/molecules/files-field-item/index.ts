export {FilesFieldItem} from './files-field-item';
