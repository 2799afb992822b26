/*
 * Refusal shown when someone signed in as support tries an action reserved for the account owner.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: 'Niet zo snel...',
    // Shows `command` in parentheses to identify the refused action.
    descriptionWithCommand: ({command}) =>
        `Je mag deze actie niet uitvoeren terwijl je als support bent ingelogd (opdracht: ${command}). Alleen de eigenaar van het account kan dit doen.`,
};
