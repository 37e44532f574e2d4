export {AVAILABLE_EXTENSIONS} from './ui/limits';
export {Support, type SupportProps} from './ui/support';
export type {SupportRequest} from './ui/support-form';
