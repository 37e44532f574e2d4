export {CopyIngredientsButton, PanelButtons} from './copy-ingredients';
