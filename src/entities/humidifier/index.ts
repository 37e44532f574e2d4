export {humidifierFaults} from './faults';
export {useHumidifier} from './humidifier';
export {readLight} from './light';
export {findProgram, type Program, programs} from './programs';
