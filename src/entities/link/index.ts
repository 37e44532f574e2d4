export {type GatewayCommand, useGateway} from './gateway';
export type {Link} from './link';
export {type LinkedDevice, useLink} from './use-link';
