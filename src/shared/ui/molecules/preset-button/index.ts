export {getBackgroundColor, getTextColor, PresetButton, type PresetButtonProps} from './preset-button';
