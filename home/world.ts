/*
 * Builds the whole simulated home: people, appliances, phone, cloud and the Tuya platform. The
 * parts are tied together by sharing objects: one clock, one phone and one home network are handed
 * to whichever parts need them, so a change made through the world is seen by all that hold the
 * same object. That also sets the order, as what is shared must exist before its users. Each call
 * gives a separate world, which keeps tests apart.
 */
import {createAccessPoint} from './appliances/access-point';
import {createAirCleaner} from './appliances/air-cleaner';
import type {Appliance} from './appliances/appliance';
import {createHumidifier} from './appliances/humidifier';
import {createPetFeeder} from './appliances/pet-feeder';
import {createVacuumCleaner} from './appliances/vacuum-cleaner';
import {createWaterFountain} from './appliances/water-fountain';
import {createWifiKettle} from './appliances/wifi-kettle';
import {createWifiMulticooker} from './appliances/wifi-multicooker';
import {createClock} from './clock';
import {createCloudState} from './cloud/state';
import {createHousehold, createNearAppliances} from './household';
import {createPhone} from './radio/phone';
import {createTuya} from './radio/tuya';
import type {User} from './user';

/** Everything that a test may look at or change. */
export const createWorld = () => {
  // The one clock of this world. A part with a clock of its own would not follow when a test moves
  // the time.
  const clock = createClock();
  // These appliances are used twice: the user's device list is made from them, and the world
  // offers them both by name and as a list.
  const near = createNearAppliances(clock);
  // The same object is the owner of the Tuya account below. That account is looked up by identity,
  // so a copy of the user would not find it.
  const user: User = {
    phoneNumber: '79001234567',
    password: 'Hestral2027',
    profile: {
      firstName: 'Анна',
      lastName: 'Петрова',
      middleName: 'Ивановна',
      email: 'anna@example.com',
      isMarketingConsentPermitted: false,
    },
    inbox: [
      {
        id: 'scale',
        title: 'Очистите чайник',
        content: 'За месяц он вскипел сто раз: проверьте, нет ли накипи.',
        isRead: false,
        createDate: new Date().toISOString(),
        deviceCategory: 'KETTLE',
        userDeviceId: 'kettle',
      },
      {
        id: 'soups',
        broadcastId: 'soups',
        title: 'Десять супов на каждый день',
        content: 'Мультиварка сварит их сама. Выберите рецепт и положите продукты в чашу.',
        isRead: true,
        createDate: '2026-12-28T09:30:00Z',
        actionUrl: 'https://corvane.example/soups',
      },
    ],
    rooms: [
      {id: 'kitchen', roomName: 'Кухня'},
      {id: 'bedroom', roomName: 'Спальня'},
    ],
    devices: createHousehold(near),
    biometrics: {},
    weighings: [],
    products: [],
  };
  // A deep copy, so that rooms, weighings and products added for one account don't turn up in the
  // other. The password and the middle name stay the same as the user's, while the inbox and the
  // devices start empty.
  const guest: User = {
    ...structuredClone(user),
    phoneNumber: '79007654321',
    profile: {...user.profile, firstName: 'Борис', lastName: 'Сидоров', email: 'boris@example.com'},
    inbox: [],
    devices: [],
  };
  const phone = createPhone(clock);
  // The name is taken while the phone is still on its first network, so the phone starts out at
  // home. It stays a plain string: when the phone later joins an appliance's network, the home
  // network keeps its name.
  const homeNetwork = {name: phone.settings.wifi.name, password: 'home-password'};
  return {
    /** The account to sign in with. */
    user,
    /** Another account, without devices. */
    guest,
    users: [user, guest],
    clock,
    ...near,
    appliances: Object.values<Appliance>(near),
    wifiKettle: createWifiKettle(clock),
    multicooker: createWifiMulticooker(clock),
    /** A second Wi-Fi kettle, which nobody has added yet. */
    accessPoint: createAccessPoint({
      model: 'JP605V',
      serialNumber: 'JP605V0000002',
      homeNetwork,
      phone,
      kettle: createWifiKettle(clock),
    }),
    tuya: createTuya({
      owner: user,
      appliances: [
        createAirCleaner('purifier'),
        createHumidifier('humidifier'),
        createVacuumCleaner('vacuum'),
        createPetFeeder('feeder'),
        createWaterFountain('fountain'),
      ],
      nearby: [
        createAirCleaner('secondPurifier'),
        createAirCleaner('thirdPurifier', {
          productId: 'AIR-2',
          mac: 'AA:BB:CC:00:10:02',
          accessPoint: 'SmartLife-1A2B',
        }),
      ],
      homeNetwork,
      phone,
      clock,
    }),
    phone,
    cloud: createCloudState(),
  };
};

/**
 * Derived from what is returned, so a new part of the world needs no second declaration.
 */
export type World = ReturnType<typeof createWorld>;
