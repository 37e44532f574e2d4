export {TuyaVerifyEmail} from './ui/tuya-verify-email';
