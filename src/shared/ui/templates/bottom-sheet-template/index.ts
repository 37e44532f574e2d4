export {BottomSheetTemplate, type BottomSheetTemplateProps} from './bottom-sheet-template';
