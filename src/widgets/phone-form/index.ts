export {PersonalDataConsent} from './personal-data-consent';
export {PhoneField} from './phone-field';
export {type PhoneFormValues, type PhoneRecord, phoneRecord} from './phone-values';
export {usePhoneForm} from './use-phone-form';
