import type {TranslationTable} from '../../types';

export const messages: TranslationTable['messages'] = {
    errorMessageInvalidEmail: 'Correo electrónico no válido',
    errorMessageInvalidPhone: 'Introduce un número de teléfono válido. Fuera de EE. UU. debe llevar el código del país (p. ej., +49 30 901820).',
};
