/*
 * Supplies three French labels for a person's details.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: 'Heure locale',
    message: 'Message',
    pronouns: 'Pronoms',
};
