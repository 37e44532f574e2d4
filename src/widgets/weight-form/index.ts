export {WeightForm, type WeightFormProps} from './weight-form';
