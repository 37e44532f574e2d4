export {SupportFail} from './ui/support-fail';
