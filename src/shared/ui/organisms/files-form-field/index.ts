export {type AttachedFile, FilesFormField, type FilesFormFieldProps} from './files-form-field';
