import {getPlural} from '@/shared/lib/plural';

export const wrongCodeText = (attemptsLeft?: number) => {
  const text = 'Код введен неверно. ';
  if (!attemptsLeft) return text;
  return `${text}Осталось ${attemptsLeft} ${getPlural(attemptsLeft, 'попытка', 'попытки', 'попыток')}`;
};

/** The four digits that stand by themselves in a text message. */
export const codeIn = (message: string) => message.match(/(?<!\d)\d{4}(?!\d)/)?.[0];

export const hiddenPhone = (phoneNumber: string | null) => `**${phoneNumber?.slice(-2) ?? ''}`;
