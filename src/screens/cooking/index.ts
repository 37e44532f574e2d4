export {type CookingPageProps, useCookingPage} from './use-cooking-page';
