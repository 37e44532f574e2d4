/** The modes of the light that are no colour. Above them each stands for one. */
const OFF = '0';
const CHANGING = '1';
const STILL = '2';
const FIRST_COLOUR = '3';

/** What the light does, and the mode that each of its two switches sets. */
export const readLight = (workMode = OFF) => {
  const isLightingOn = /^[1-9]$/.test(workMode);
  const isAutoLightingOn = workMode === CHANGING;
  return {
    isLightingOn,
    isAutoLightingOn,
    flipped: isLightingOn ? OFF : FIRST_COLOUR,
    autoFlipped: isAutoLightingOn ? STILL : CHANGING,
  };
};
