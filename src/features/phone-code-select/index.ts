export {countryOf, getSortedCountries, PHONE_CODES_METADATA, type PhoneCodeMetadata} from './countries';
export {getMaskedPhoneByNumber} from './get-masked-phone-by-number';
export {PhoneCodeSelect} from './ui/phone-code-select/phone-code-select';
export {PhoneCodesModal} from './ui/phone-codes-modal/phone-codes-modal';
