/*
 * Supplies the French refusal shown when support is connected to an account.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: 'Pas si vite...',
    // The command is printed unchanged in the brackets.
    descriptionWithCommand: ({command}) =>
        `Cette action n’est pas autorisée quand l’assistance est connectée au compte (commande : ${command}). Seul le propriétaire du compte peut l’effectuer.`,
};
