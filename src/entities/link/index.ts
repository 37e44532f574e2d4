/**
 * Speaking to an appliance. Its home page connects, the pages above it share that:
 *
 *     const link = useLink(device, {isHome: true});
 *
 *     if (link.can('SetisSound')) link.send('SetisSound', {isSound: true});
 *     const reply = await link.send('Start');
 *     if (reply?.success) …
 */
export {type CloudCommands, createCloudLink} from './cloud-link';
export {type GatewayCommand, useGateway} from './gateway';
export type {Link} from './link';
export {useLink} from './use-link';
