/*
 * Supplies the Brazilian Portuguese labels for a person's details.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: 'Hora local',
    message: 'Mensagem',
    pronouns: 'Pronomes',
};
