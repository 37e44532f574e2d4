export {CaptchaScreen} from './captcha-screen';
export {useCaptchaRetry} from './use-captcha-retry';
