export {BottomSheetTemplate} from './bottom-sheet-template';
