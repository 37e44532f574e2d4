export {PersonalDataConsent} from './personal-data-consent';
export {PhoneField} from './phone-field';
export {PhoneForm} from './phone-form';
export {type PhoneFormValues, type PhoneRecord, phoneRecord} from './phone-values';
