export {TuyaVerifyEmailConfirm} from './ui/tuya-verify-email-confirm';
