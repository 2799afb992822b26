/*
 * Holds the German labels for a details page about a person.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: 'Ortszeit',
    message: 'Nachricht',
    pronouns: 'Pronomen',
};
