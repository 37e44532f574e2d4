export {PresetRow} from './preset-row';
