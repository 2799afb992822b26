/*
 * German texts for form errors and password visibility.
 */
import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    // Returns both plural forms; the caller's side picks one, and three errors give "die 3
    // Fehler".
    fixErrors: () => ({
        one: 'Bitte behebe den Fehler oben, um fortzufahren.',
        other: (count) => `Bitte behebe die ${count} Fehler oben, um fortzufahren.`,
    }),
    hidePassword: 'Eingabe verbergen',
    showPassword: 'Eingabe anzeigen',
};
