export {CardWithActions, type CardWithActionsProps} from './card-with-actions';
