export {PresetRow, type PresetRowProps} from './preset-row';
