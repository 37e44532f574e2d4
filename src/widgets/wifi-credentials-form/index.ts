export {HomeNetworkPage} from './home-network-page';
export {WifiCredentialsForm} from './wifi-credentials-form';
