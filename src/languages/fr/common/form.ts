/*
 * Holds the French form texts for errors and password visibility.
 */
import type {TranslationTable} from '../../types';

export const form: TranslationTable['form'] = {
    fixErrors: () => ({
        one: 'Veuillez corriger l’erreur ci-dessus pour continuer.',
        // Only the plural is a function of the count: 3 gives "les 3 erreurs".
        other: (count) => `Veuillez corriger les ${count} erreurs ci-dessus pour continuer.`,
    }),
    hidePassword: 'Masquer la saisie',
    showPassword: 'Afficher la saisie',
};
