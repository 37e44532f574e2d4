/*
 * Looks for the home against a fake cloud, and checks which requests go out and how many
 * notifications are left.
 */
import {fakeCloud} from '@/shared/api/fake-cloud';
import {$notifications, cancelSnack} from '@/shared/lib/snack';
import {resetSessionDomainStores} from '@/shared/lib/store';
import {findTuyaHome} from './find-home';

// A 404 is an answer, so registration follows; a 503 leaves it open whether there is an account,
// so none is made and the failure is told.
test.each([
  ['has none is given one', false, {status: 404}, ['GET', 'POST'], 0],
  ['may have one keeps it when the cloud is in trouble', false, {status: 503}, ['GET'], 1],
  ['came after the sign-out of the one who asked keeps it', true, {data: {}}, ['GET'], 0],
])('a user who %s', async (_who, hasLeft, credentials, requests, told) => {
  cancelSnack();
  const sent = fakeCloud(({request}) => {
    if (hasLeft) resetSessionDomainStores();
    return request.startsWith('GET') ? credentials : {data: {login: '', password: ''}};
  });
  await findTuyaHome();
  expect(sent.map(({request}) => request.split(' ')[0])).toEqual(requests);
  expect($notifications.getState()).toHaveLength(told);
});
