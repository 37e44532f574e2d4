export {ComingScreen} from './coming-screen';
