/**
 * Speaking to an appliance, whatever carries the commands. Its control page connects, the further pages share that:
 *
 *     const link = useLink(device, {isControlPage: true});
 *
 *     if (link.can('SetisSound')) link.send('SetisSound', {isSound: true});
 *     const reply = await link.send('Start');
 *     if (reply?.success) …
 *
 * How a gateway and the cloud call a family's commands stands in `remote-commands`, a small file a family.
 */
export {type GatewayCommand, useGateway, usePostRpc} from './gateway';
export type {Link} from './link';
export {purposeOf} from './purpose';
export {useLink} from './use-link';
