/*
 * Holds the Italian message for an action that is refused because the account is locked.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: 'Account bloccato',
    description: 'Non puoi eseguire questa azione perché il tuo account è bloccato. Scrivi a Dovetta per sapere come procedere.',
};
