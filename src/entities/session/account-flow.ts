import {createEffect, createEvent} from 'effector';
import {createRecordStore} from '@/shared/lib/store';

type OtpState = {
  /** Seconds before a new code may be asked for. */
  resendTimeout: number | null;
  isCodeValid: boolean;
  remainingAttempts: number | null;
  /** The number that the code went to: digits, dial code first. */
  phoneNumber: string | null;
};

export const {
  $store: $otpStore,
  update: updateOtpState,
  /** For callers of their own: in the app it ends with the session. */
  reset: resetOtpState,
} = createRecordStore<OtpState>(
  {resendTimeout: null, isCodeValid: false, remainingAttempts: null, phoneNumber: null},
  {session: true},
);

/** For callers of their own: the app keeps to what the cloud has counted. */
export const decrementAttempts = createEvent();
$otpStore.on(decrementAttempts, state => ({
  ...state,
  remainingAttempts: (state.remainingAttempts ?? 0) > 0 ? Number(state.remainingAttempts) - 1 : null,
}));

let lifetime: ReturnType<typeof setTimeout> | undefined;

/** The code counts as valid for this many seconds; a new call starts them afresh. */
export const setCodeDurationFx = createEffect((seconds: number) => {
  clearTimeout(lifetime);
  updateOtpState({isCodeValid: true});
  lifetime = setTimeout(() => updateOtpState({isCodeValid: false}), seconds * 1000);
});

/** The new password, from the step where it is chosen to the one that sends it. */
export const {
  $store: $passwordStore,
  update: updatePasswordStore,
  reset: resetPasswordStore,
} = createRecordStore<{
  password: string | null;
}>({password: null}, {session: true});

type PersonalData = {firstName?: string; lastName?: string; middleName?: string; email?: string};

/** What the cloud already knows about the owner of a confirmed phone. */
export const {
  $store: $personalDataStore,
  update: updatePersonalData,
  reset: resetPersonalData,
} = createRecordStore<PersonalData>({}, {session: true});
