export {TouchableOpacity, type TouchableOpacityProps} from './touchable-opacity';
