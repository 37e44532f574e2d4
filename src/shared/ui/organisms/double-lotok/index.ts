export {DoubleLotok, type DoubleLotokProps} from './double-lotok';
