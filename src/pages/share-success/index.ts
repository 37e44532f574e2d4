export {ShareSuccess} from './ui/share-success';
