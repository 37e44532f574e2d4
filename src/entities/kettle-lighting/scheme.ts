import type {Reply, Values} from '@/shared/ble';
import {hexToRgb, rgbToHex} from '@/shared/lib/colours';
import {percentToValue, valueToPercent} from '@/shared/lib/numbers';
import {getPropNumber} from '@/shared/lib/props';
import {DEFAULT_PICKER_COLOR_HEX, DEFAULT_PICKER_COLOR_RGB, PICKER_COLORS} from './lights';

/** A light that goes from one colour to another. */
export type ColourScheme = {
  /** "#" and six digits, as the picker has them. */
  startColor: string;
  endColor: string;
  /** Percent. */
  brightness: number;
};

const BRIGHTEST = 255;

/** Null when the reply lacks a part of a colour. */
export const readScheme = (reply: Partial<Reply>): ColourScheme | null => {
  const startColor = readColour(reply, 'startColor');
  const endColor = readColour(reply, 'endColor');
  const brightness = valueToPercent(getPropNumber(reply, 'startBrightness', BRIGHTEST), BRIGHTEST);
  return startColor && endColor ? {startColor, endColor, brightness} : null;
};

const readColour = (reply: Partial<Reply>, stop: string) => {
  const [red, green, blue] = ['Red', 'Green', 'Blue'].map(part =>
    getPropNumber(reply, `${stop}.color${part}`),
  );
  return red === undefined || green === undefined || blue === undefined ? null : rgbToHex(red, green, blue);
};

/** The scheme as the kettle takes it, with a colour between the two at the middle stop. */
export const schemeValues = (
  {startColor, endColor, brightness}: ColourScheme,
  stops: readonly [number, number, number],
): Values => {
  const colours = {start: startColor, middle: middleColour(startColor, endColor), end: endColor};
  return Object.fromEntries(
    Object.entries(colours).flatMap(([stop, colour], index) => {
      const {r, g, b} = hexToRgb(colour) ?? DEFAULT_PICKER_COLOR_RGB;
      return [
        [`${stop}Percent`, stops[index]],
        [`${stop}Brightness`, percentToValue(brightness, BRIGHTEST)],
        [`${stop}Color.colorRed`, r],
        [`${stop}Color.colorGreen`, g],
        [`${stop}Color.colorBlue`, b],
      ];
    }),
  );
};

/** The picker's colour half way between two others. One that the picker lacks counts as standing before its first. */
export const middleColour = (start: string, end: string) => {
  const place = (colour: string) => PICKER_COLORS.indexOf(colour);
  return PICKER_COLORS[Math.round((place(start) + place(end)) / 2)] ?? DEFAULT_PICKER_COLOR_HEX;
};
