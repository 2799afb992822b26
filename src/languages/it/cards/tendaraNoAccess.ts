/*
 * Italian texts for an action refused to someone signed in with support access.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: 'Non così in fretta...',
    // Quotes the refused command as passed.
    descriptionWithCommand: ({command}) =>
        `Non puoi eseguire questa azione con l'accesso dell'assistenza (comando: ${command}). Può farlo solo il titolare dell'account.`,
};
