export {type AppearanceMode, onAppearanceUpdate, useAppearance} from './appearance';
