/*
 * Three fixed labels for a person's details.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: 'Lokale tijd',
    message: 'Bericht',
    pronouns: 'Voornaamwoorden',
};
