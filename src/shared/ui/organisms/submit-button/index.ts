export {SubmitButton} from './submit-button';
