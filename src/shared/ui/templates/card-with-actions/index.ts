export {CardWithActions} from './card-with-actions';
