import {useUnit} from 'effector-react';
import {BodyType, type ReadProfileBiometricsResponse, Sex} from '@/shared/api';
import {moment, number, oneOf, orElse, record, type Shape, type Shaped} from '@/shared/lib/shape';
import {createRecordStore} from '@/shared/lib/store';

/** Grams; without one the status says so. */
type WeightTarget = {value: number | null; status: 'SET' | 'UNSET'};

const toTarget = (value: number | null): WeightTarget => ({value, status: value === null ? 'UNSET' : 'SET'});

const weightTarget: Shape<WeightTarget> = kept =>
  toTarget(record({value: orElse(number, null)})(kept)?.value ?? null);

const facts = record(
  {weightTarget},
  {
    birthDate: moment,
    /** Centimetres. */
    height: number,
    sex: oneOf(Object.values(Sex)),
    bodyType: oneOf(Object.values(BodyType)),
  },
);

type Facts = Shaped<typeof facts>;

const biometricProfileDefaults: Facts = {bodyType: BodyType.Normal, weightTarget: toTarget(null)};

/** What a weighing needs to know of the user, as last read from the cloud. A field that is given as absent goes. */
const profile = createRecordStore<Facts>(biometricProfileDefaults, {
  session: true,
  persist: 'biometric-profile',
  shape: facts,
});

export const updatePartial = profile.update;
export const setWeightTarget = updatePartial.prepend((grams: number | null) => ({
  weightTarget: toTarget(grams),
}));

const $biometricProfile = profile.$store.map(known => ({
  ...known,
  /** Without these no weighing can be judged. */
  isBioProfileFilled: Boolean(known.birthDate && known.sex && known.height),
}));

export type BiometricProfile = ReturnType<typeof $biometricProfile.getState>;

export const useBiometricProfile = () => useUnit($biometricProfile);

export const mapApiBiometricProfile = ({
  birthDate,
  height,
  bodyType,
  sex,
  targetWeight,
}: ReadProfileBiometricsResponse) => ({
  birthDate: birthDate ? new Date(birthDate) : undefined,
  height,
  bodyType,
  sex,
  weightTarget: toTarget(targetWeight || null),
});
