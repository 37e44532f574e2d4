export {instructionPage} from './instruction-page';
