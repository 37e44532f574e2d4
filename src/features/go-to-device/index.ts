export {useGoToDevice} from './use-go-to-device';
