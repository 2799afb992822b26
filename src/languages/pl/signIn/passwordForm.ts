/*
 * Supplies the Polish error messages of the password form, with a general one as fallback.
 */
import type {TranslationTable} from '../../types';

export const passwordForm: TranslationTable['passwordForm'] = {
    error: {
        fallback: 'Coś poszło nie tak. Spróbuj ponownie później.',
        incorrect2fa: 'Nieprawidłowy kod uwierzytelniania dwuskładnikowego. Spróbuj ponownie.',
    },
};
