import type {User} from '../world';
import type {Operations} from './operation';

export const notifications: Operations = {
  'POST /v1/notifications/token': ({world, user, query}) => {
    world.cloud.pushTokens.set(query.get('pushToken') ?? '', user);
  },

  'GET /v1/notifications/settings': ({user}) => settingsOf(user),

  'PUT /v1/notifications/settings': ({user, body}) => {
    user.notifications = {...settingsOf(user), ...body};
  },
};

const everything = {
  isNotificationEnabled: true,
  isSystemNotificationEnabled: true,
  isMarketingNotificationEnabled: true,
  isDeviceNotificationEnabled: true,
};

function settingsOf(user: User) {
  return user.notifications ?? everything;
}
