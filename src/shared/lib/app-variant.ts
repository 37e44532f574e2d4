import {config} from '@/shared/config';

/** "EXTERNAL" for builds without the developer tools. */
export const getAppVariant = () => config.appVariant;
