export {ScanningNotFound} from './ui/scanning-not-found';
