/**
 * Holds sample bodies for the successful answers in the API description. Values that recur, such
 * as a device or a person, are kept once and put into several bodies, so a change to one shows in
 * each of them. The keys of `examples` are of two kinds, the name of an operation or the name of
 * an answer's schema. The builder of the description looks for the operation first, then for the
 * schema.
 */
const token = 'hX3vQ9sLk2TzW7bYc5NfRj8mPd4Ga1Ue6_oB';
/**
 * One moment in UTC for the dates in the anthropometrics, the weight history and the device
 * history.
 */
const date = '2024-03-15T09:30:00Z';
/**
 * Stands as it is in the list of a person's devices, and with `isOwner` added in the answer to
 * sharing. The device configuration takes `categoryType` and `modelType` from here, so the listed
 * device finds its category and model there. Where the app has a reader for such a body, a test
 * compares the number of lists and records before and after reading, so a nested object added here
 * has to be read by the app as well.
 */
const device = {
  id: '1029384756',
  name: 'Чайник на даче',
  roomId: '4',
  connectionPin: 'kdjwqpzm482',
  hardwareId: 'a1b2c3d4e5f6g7h8i9j0k1l2m3n',
  userId: '10293847',
  modelType: 'VT-A310V',
  categoryType: 'KETTLE',
};
/**
 * Used as it is in the list of products, whose `total` of 1 counts this single record, and with
 * `shared` added in the user's own list.
 */
const product = {
  id: '11',
  name: 'Гречка',
  calories: 313,
  proteinGrams: 12.6,
  fatGrams: 3.3,
  carbohydratesGrams: 62.1,
};
/**
 * The list of recipe categories uses these fields alone, and the cooking tags add a group to them.
 * Both bodies are bare arrays, from which the builder takes the type 'array' when the operation
 * names no schema.
 */
const choice = {ID: 2, Name: 'Супы', RecipeCount: 10};
/**
 * Bodies name the same parts differently: the patronymic is `secondName` in the external profile
 * and `middlename` in the profile. So each body picks its fields one by one instead of spreading
 * this record. The email also stands as a login.
 */
const person = {surname: 'Петрова', name: 'Анна', patronymic: 'Ивановна', email: 'anna@example.com'};

/** The body of an operation's successful answer, by its schema or, where that says too little, by the operation. */
export const examples: Record<string, unknown> = {
  CreateAuthCredentialsResponse: {accessToken: token, refreshToken: token, logoutToken: token},
  CreateRegistrationResponse: {
    attemptToken: token,
    resendOtpTimeout: 60,
    durationOtp: 60,
    otpAttemptsRemain: 5,
  },
  postV1AccessRecovery: {
    attemptToken: 'string',
    resendOtpTimeout: 60,
    durationOtp: 60,
    otpAttemptsRemain: 5,
  },
  CreateRegistrationConfirmationResponse: {
    registrationToken: token,
    externalProfile: {
      lastName: person.surname,
      firstName: person.name,
      secondName: person.patronymic,
      email: person.email,
    },
  },
  CreateAccessRecoveryConfirmationResponse: {recoveryToken: token},
  ReadPersonDevicesResponse: {devices: [device]},
  ReadPersonRoomsResponse: {rooms: [{id: '5647382910', roomName: 'Гостиная'}]},
  ReadProfileResponse: {
    id: '1122334455',
    name: person.name,
    surname: person.surname,
    email: person.email,
    phoneNumber: '79001234567',
    middlename: person.patronymic,
  },
  ReadPersonAnthropometricsResponse: {anthropometrics: [{bmi: 24.2, averageWeight: 80000, date}]},
  ReadHistoryWeightResponse: {history: [{weight: 8000, date, id: 3}]},
  ReadDevicesKettleProgramsResponse: {programs: [{code: 1, temperature: 86, name: 'Зелёный чай'}]},
  ReadDevicesHistoryResponse: {history: [{id: 'q1w2e3r4t5y6u7i8o9p0', name: 'Кипячение', date, code: 1}]},

  getV1CommandsFirmwareVersion: {firmwareVer: 1, latestFirmwareVersion: 2},
  getV1CommandsKettleReadState: {
    state: 2,
    isBoiling: false,
    temperature: 80,
    currentTemperature: 64,
    boilingDuration: 0,
    isBlocked: false,
    isSound: true,
  },
  getV1CommandsOtaProgress: {percent: 40},
  getV1CommandsState: {
    programId: 1,
    workMode: 'COOKING',
    cookTemperature: 100,
    remainTime: 25,
    delayTime: 0,
    lock: false,
    mute: false,
  },
  getV1DevicesConfiguration: {
    categories: [
      {
        categoryId: device.categoryType,
        categoryTitle: 'Чайники',
        devices: [
          {
            hardwareDeviceName: [device.modelType],
            deviceTitle: 'Чайник',
            fullName: 'CORVANE VT-A310V',
            protocol: 'BLE',
            configuration: {functions: ['SOUND', 'BLOCK']},
          },
        ],
      },
    ],
  },
  getV1DevicesShareLink: {sharingLink: `https://example.com/?token=${token}`},
  getV1DevicesShareUsers: {users: [{userId: 7, name: person.name, surname: person.surname}]},
  getV1NotificationsSettings: {
    isNotificationEnabled: true,
    isSystemNotificationEnabled: true,
    isMarketingNotificationEnabled: false,
    isDeviceNotificationEnabled: true,
  },
  getV1Products: {products: [product], total: 1},
  getV1ProductsMy: {userProducts: [{...product, shared: false}]},
  getV1RecipesGet: {
    Name: 'Борщ',
    cookingtimeminute: 90,
    countportion: 6,
    IngredientList: [{Ingredient: 'Свёкла', Amount: 2, Measure: 'шт.'}],
    DescriptionList: [{NumberStep: 1, Description: 'Нарежьте овощи.'}],
  },
  getV1RecipesGetCategory: [choice],
  getV1RecipesGetCookingTags: [{...choice, GroupID: 1, GroupName: 'Блюдо'}],
  getV1TuyaCredentials: {email: person.email, password: 'string'},
  postV1DevicesShare: {...device, isOwner: false},
  postV1RecipesSearchRecipe: {
    CountRecipe: 1,
    recipes: [{id: 5, Name: 'Борщ', Complexity: 'Легко', CookingTimeminute: 90}],
  },
  postV1TuyaRegistration: {login: person.email, password: 'string'},
  postV1TuyaVerifyEmail: {attemptToken: token},
  postV1TuyaVerifyEmailConfirm: {password: 'string'},
};
