/*
 * Plays the setting up of a Wi-Fi kettle from the phone's side: datagrams go out through the calls
 * of createUdp, and replies are gathered in one list. The phone must join the kettle's network
 * before anything it sends can arrive.
 */
import {createWorld} from '../world';
import {createUdp} from './udp';

test('an appliance in set-up mode answers the phone that has joined its network, and waits on after a wrong password', () => {
  const world = createWorld();
  const {name, address, port} = world.accessPoint;
  const heard: unknown[] = [];
  const {sendDatagram} = createUdp(world, (_event, _port, text) =>
    heard.push(JSON.parse(String(text))),
  ).calls;
  const send = (command: object) => sendDatagram(5679, JSON.stringify(command), address, port);
  const configure = (psw: string) =>
    send({cmd: 'netConfig', ssid: 'Home', psw, server: 'broker', port: '8883'});

  send({cmd: 'getDeviceName'});
  world.phone.change({wifi: {name, frequency: 2437}});
  send({cmd: 'getDeviceName'});
  // A wrong password is answered with "success" too. It shows only after the exit: the network
  // stays open and the kettle out of reach.
  configure('wrong');
  send({cmd: 'exitNetConfig'});
  expect(world.accessPoint).toMatchObject({isOpen: true, kettle: {isInReach: false}});

  // Joined anew, so that the second attempt gets through whichever network the phone is on after
  // the exit.
  world.phone.change({wifi: {name, frequency: 2437}});
  configure('home-password');
  send({cmd: 'exitNetConfig'});
  send({cmd: 'getDeviceName'});
  // Seven datagrams bring three replies: the first and the last question are lost, and the two
  // exits get no answer.
  expect(heard).toEqual([
    expect.objectContaining({
      cmd_reply: 'getDeviceName',
      dev_model: 'JP605V',
      mqtt_password: expect.any(String),
    }),
    {cmd_reply: 'netConfig', result: 'success'},
    {cmd_reply: 'netConfig', result: 'success'},
  ]);
  // An exact match: the password is not among what is kept.
  expect(world.accessPoint.configured).toEqual({ssid: 'Home', server: 'broker', port: '8883'});
});
