export {HomeNetworkPage, type HomeNetworkPageProps} from './home-network-page';
export {WifiCredentialsForm, type WifiCredentialsFormProps} from './wifi-credentials-form';
