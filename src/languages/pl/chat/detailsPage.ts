/*
 * Names three Polish labels for a details page: local time, message and pronouns.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: 'Czas lokalny',
    message: 'Wiadomość',
    pronouns: 'Zaimki',
};
