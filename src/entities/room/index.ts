export * from './requests';
export {mapRoomsResponse, mapRoomsToNames, ROOMS_QUERY_KEYS, type Room} from './rooms';
