export {CaptchaScreen} from './captcha-screen';
export {sayStaleCaptcha, useCaptchaRetry} from './use-captcha-retry';
