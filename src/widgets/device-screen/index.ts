export {deviceScreen} from './device-screen';
export {useWayHomeWhenLost} from './use-way-home-when-lost';
