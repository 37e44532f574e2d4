export {KeyboardAvoidingWithSafeAreaTemplate} from './keyboard-avoiding-with-safe-area-template';
