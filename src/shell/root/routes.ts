import type {Inside, SignedInRoutes} from '@/shared/routes';

export type RootRoutes = {
  techWorks: undefined;
  update: undefined;
  notificationLocation: undefined;
  requestNotificationsPermission: undefined;
  protected: Inside<SignedInRoutes> | undefined;
  auth: undefined;
};
