import {config} from '@/shared/config';

/** "EXTERNAL" for builds without the developer tools. For callers of their own: the app reads its `config`. */
export const getAppVariant = () => config.appVariant;
