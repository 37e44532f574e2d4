export {AppearanceUpdate} from './ui/appearance-update';
