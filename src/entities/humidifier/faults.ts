/** What stands in the header, and on the card. */
export const faultLabels: Record<number, string> = {
  1: 'Нет воды',
  2: 'Ошибка! Код ошибки 2! ',
  3: 'Ошибка! Код ошибки 3!',
  4: 'Ошибка! Код ошибки 4!',
};

const failed = (code: number) => `Что-то пошло не так! Попробуйте снова. Код ошибки ${code}`;

/** What is told of each when it comes. */
export const humidifierFaults = {
  1: 'Недостаточно воды в устройстве! Долейте воды в увлажнитель',
  2: failed(2),
  3: failed(3),
  4: failed(4),
};
