export {
  type AppearanceMode,
  appearanceLabelMap,
  appearanceModes,
  DEFAULT_APPEARANCE,
  onAppearanceUpdate,
  useAppearance,
} from './appearance';
