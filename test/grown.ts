/** What the cloud knows of somebody whose weight a scale can judge. */
export const grown = {
  height: 175,
  sex: 'FEMALE',
  bodyType: 'NORMAL',
  birthDate: '1990-05-17T00:00:00.000Z',
};
