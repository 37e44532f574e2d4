/**
 * Holds the texts that guide people through linking their account to a voice assistant: for each
 * assistant, an object with ordered steps and a hint. Steps that read the same are shared
 * constants, so an edit to one of them changes every instruction that uses it.
 */
const hint =
  'Обратите внимание, что для голосового управления устройствами, работающими по технологии Bluetooth необходимо установить бесплатное приложение Gateway Corvane.';

const chooseMaker = 'Выберите «Control Corvane» из списка производителей';
const signIn = 'Авторизуйтесь, используя данные Вашей учётной записи Hestral CORVANE';

export const aliceInstruction = {
  steps: [
    'Войдите в приложение «Умный Дом»',
    'В приложении «Умный Дом» нажмите кнопку «+»',
    'Выберите «Устройство умного дома»',
    chooseMaker,
    'Нажмите «Объединить аккаунты»',
    signIn,
  ],
  hint,
};

export const marusiaInstruction = {
  steps: [
    'Войдите в приложение «Маруся - голосовой помощник!»',
    'В приложении «Маруся - голосовой помощник!» нажмите кнопку «+»',
    chooseMaker,
    signIn,
  ],
  hint,
};

export const salutInstruction = {
  steps: [
    'Войдите в приложение «Салют!»',
    'Откройте раздел «Умный дом» и нажмите кнопку «+»',
    chooseMaker,
    signIn,
  ],
  hint,
};
