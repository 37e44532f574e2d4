export {KettleBoiling} from './kettle-boiling';
export {KettleNightLight} from './kettle-night-light';
