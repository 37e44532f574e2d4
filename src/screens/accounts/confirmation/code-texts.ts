/*
 * Builds two texts for the code page: the error for a wrong code and the masked phone number.
 */
import {getPlural} from '@/shared/lib/plural';

export const wrongCodeText = (attemptsLeft?: number) => {
  const text = 'Код введен неверно. ';
  // Zero and undefined both leave out the count.
  if (!attemptsLeft) return text;
  return `${text}Осталось ${attemptsLeft} ${getPlural(attemptsLeft, 'попытка', 'попытки', 'попыток')}`;
};

export const hiddenPhone = (phoneNumber: string | null) => `**${phoneNumber?.slice(-2) ?? ''}`;
