export {
  isManualWiperDirection,
  statusHeaderMap,
  type WiperPageStatus,
  wiperPageStatus,
} from './status';
