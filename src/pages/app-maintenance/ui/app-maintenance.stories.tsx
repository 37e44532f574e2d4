import {AppMaintenance} from './app-maintenance';

export default {title: 'ui/pages/AppMaintenance', component: AppMaintenance};

export const AppMaintenanceStory = () => <AppMaintenance />;
