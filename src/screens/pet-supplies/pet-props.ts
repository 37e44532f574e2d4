export type PetProps = {
  tuyaDeviceId: string;
  /** What the catalogue calls such appliances. */
  categoryName: string;
};
