export * as biometricProfileModel from './biometric-profile-model';
export {type BiometricProfile, useBiometricProfile} from './biometric-profile-model';
export * from './requests';
