/*
 * Builds the lists of checks for a network's name and password: permitted characters, then length,
 * then presence.
 */
import {maxLength, required} from '@/shared/lib/validators';
import type {Rule} from '@/shared/ui/form';

/**
 * ё lies outside the range а-я and is listed apart; the i flag lets capitals in.
 */
const SSID_PATTERN = /^[\x20-\x7eа-яё]+$/i;
const PASS_PATTERN = /^[\x20-\x7e]+$/;
const MAX_SSID_LENGTH = 32;
const MAX_PASSWORD_LENGTH = 128;

type Validate = Rule<object>;

/**
 * Lets an empty text pass, so that its message comes from the presence rule.
 */
const written =
  (pattern: RegExp, message: string): Validate =>
  text =>
    !text || pattern.test(text) || message;

/** Blanks at the ends belong to a name or a password, but don't count. */
const short =
  (size: number): Validate =>
  text =>
    maxLength({size})(text.trim());

const present = required({message: 'Обязательно для заполнения'});

export const ssidRules = [
  written(SSID_PATTERN, 'Название введено некорректно'),
  short(MAX_SSID_LENGTH),
  present,
];

export const passwordRules = [
  written(PASS_PATTERN, 'Пароль введен некорректно'),
  short(MAX_PASSWORD_LENGTH),
  present,
];
