export {ScaleEditForm, type ScaleEditFormProps, saveButton} from './scale-edit-form';
