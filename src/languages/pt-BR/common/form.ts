/*
 * Wording for form errors and for showing or hiding a password.
 */
import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    // The singular mentions no number, so it is a plain string.
    fixErrors: () => ({one: 'Corrija o erro acima para continuar.', other: (count) => `Corrija os ${count} erros acima para continuar.`}),
    hidePassword: 'Ocultar o que é digitado',
    showPassword: 'Mostrar o que é digitado',
};
