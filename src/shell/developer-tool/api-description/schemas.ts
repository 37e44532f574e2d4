/**
 * The members of each schema: text unless a kind follows the colon, `[]` for a list, `?` where it may be missing. What
 * bodies need no more than their name for is missing here.
 */
const members: Record<string, string> = {
  CreateLoginHashPasswordRequest: 'phoneNumber password isPersonalDataConsentPermitted:boolean',
  CreateRegistrationRequest: 'phoneNumber isPersonalDataConsentPermitted:boolean',
  CreateConfirmationModelRequest: 'otp attemptToken',
  CreateRegistrationInfoRequest:
    'registrationToken password profile:Person isMarketingConsentPermitted:boolean',
  Person: 'lastName firstName middleName? secondName? email?',
  CreateLogoutRequest: 'logoutToken',
  CreateCompletionRequest: 'recoveryToken password',
  CreateRefreshModelRequest: 'refreshToken',
  CreateUserRoomRequest: 'roomName',
  UpdateProfileRequest: 'name surname middleName? email? isMarketingConsentPermitted:boolean',
  ReadProfileBiometricsResponse: 'sex? height?:integer bodyType? birthDate? targetWeight?:integer',
  CreateAnthropometricsRequest: 'weight:integer bmi:number date deviceId impedance?:Impedance',
  Impedance: 'boneMassGrams:number muscleMassGrams:number fatPercent:number waterPercent:number',
  CreateHistoryWeightRequest: 'weight:integer date',
  UpdateAnthropometricsHistoryRequest: 'weight:integer',
  CreateDevicesRequest:
    'connectionPin DeviceType hardwareId hardwareVersion macAddress modelType name roomId',
  UpdateDeviceConnectionInfoRequest: 'userDeviceId connectionPin',
  UpdateDeviceManagedByGatewayRequest: 'userDeviceId managedByGateway:boolean',
  CreateEndProgramRequest: 'deviceId programId',
  CreateEndProgramRequestV2: 'completedAt deviceId programId',

  CreateAuthCredentialsResponse: 'accessToken refreshToken logoutToken',
  CreateRegistrationResponse:
    'attemptToken resendOtpTimeout:integer durationOtp:integer otpAttemptsRemain:integer',
  CreateRegistrationConfirmationResponse: 'registrationToken externalProfile?:Person',
  CreateAccessRecoveryConfirmationResponse: 'recoveryToken',
  ReadPersonDevicesResponse: 'devices:Device[]',
  Device:
    'id name roomId connectionPin hardwareId userId? modelType? categoryType? macAddress? protocol? isOwner?:boolean',
  ReadPersonRoomsResponse: 'rooms:Room[]',
  Room: 'id roomName',
  ReadProfileResponse: 'id name surname email? phoneNumber? middlename?',
  ReadPersonAnthropometricsResponse: 'anthropometrics:Anthropometrics[]',
  Anthropometrics: 'date averageWeight:integer bmi:number',
  ReadNotificationsResponse: 'notifications:NotificationsModel[] total:integer',
  NotificationsModel: 'id title content isRead:boolean createDate imageUrl? userDeviceId? actionUrl?',
  ReadNotificationsCheck: 'isUnread:boolean',
  ReadHistoryWeightResponse: 'history:Weighing[]',
  Weighing: 'id:integer weight:integer date',
  ReadDevicesKettleProgramsResponse: 'programs:KettleProgram[]',
  KettleProgram: 'code:integer temperature:integer name',
  ReadCategoriesResponse: 'categories:Category[]',
  Category: 'categoryId categoryTitle pictureUrl?',
  ReadInstructionResponse: 'instruction?',
  ReadDevicesHistoryResponse: 'history:ProgramRun[]',
  ProgramRun: 'id name date code:integer',

  ErrorModel: 'code message debug payload?:object',
  ErrorModelPersonalDataConsentError: 'code message debug',
  ErrorModelLoginOrPasswordIncorrect: 'code message debug',
  ErrorModelResendOtpTimeoutErrorRegistration: 'code message debug payload:ResendTimeout',
  ResendTimeout: 'resendOtpTimeout:integer',
  ErrorModelOtpMismatchConfirmationError: 'code message debug payload:AttemptsLeft',
  AttemptsLeft: 'otpAttemptsRemain:integer',
  ErrorModelOtpAttemptsConfirmationLimitError: 'code message debug payload?:object',
  ErrorModelUserAlreadyRegisteredConfirmation: 'code message debug payload?:object',
  ErrorModelRegistrationTokenNotFound: 'code message debug',
  ErrorModelRefreshTokenInvalid: 'code message debug',
};

export const reference = (name: string) => ({$ref: `#/components/schemas/${name}`});

/** The schemas of the table and those of the bodies named. */
export const schemasOf = (bodies: string[]) => ({
  PeriodType: {type: 'string', enum: ['WEEK', 'MONTH', 'YEAR']},
  ...Object.fromEntries(
    [...bodies, ...Object.keys(members)].map(name => [name, schemaOf(members[name] ?? '')]),
  ),
});

const schemaOf = (row: string) => {
  const words = row.split(' ').filter(Boolean);
  const properties = words.map(word => {
    const [name = '', kind = 'string'] = word.split(':');
    return [name.replace('?', ''), kindOf(kind)];
  });
  const required = words.filter(word => !word.includes('?')).map(word => word.replace(/:.*/, ''));
  return {
    type: 'object',
    ...(required.length > 0 && {required}),
    properties: Object.fromEntries(properties),
  };
};

const kindOf = (kind: string): object => {
  if (kind.endsWith('[]')) return {type: 'array', items: kindOf(kind.slice(0, -2))};
  return /^[A-Z]/.test(kind) ? reference(kind) : {type: kind};
};
