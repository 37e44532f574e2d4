export {aliceInstruction, marusiaInstruction, salutInstruction} from './instructions';
export {openMarusia, openSmartHome} from './open';
