export {AVAILABLE_EXTENSIONS} from './ui/limits';
export {Support} from './ui/support';
export type {SupportRequest} from './ui/support-form';
