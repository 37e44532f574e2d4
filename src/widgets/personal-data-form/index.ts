export {NewsletterConsent} from './ui/newsletter-consent';
export {type PersonalData, PersonalDataForm} from './ui/personal-data-form';
