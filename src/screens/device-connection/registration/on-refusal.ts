import {apiErrorGuard, type ErrorHandlers} from '@/shared/api';
import {say, untilTouched} from '@/shared/lib/snack';

const tell = say('Ошибка добавления устройства. Попробуйте ещё раз.', untilTouched);

/** What a registration that the cloud refuses shows. */
export const onRefusal = (handlers: ErrorHandlers) =>
  apiErrorGuard({400: tell, 403: tell, 404: tell, 422: tell, ...handlers});
