/*
 * Italian labels for local time, message and pronouns in a person's details.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: 'Ora locale',
    message: 'Messaggio',
    pronouns: 'Pronomi',
};
