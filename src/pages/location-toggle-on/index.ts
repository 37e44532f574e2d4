export {LocationToggleOn} from './ui/location-toggle-on';
