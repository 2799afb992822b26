/*
 * Labels local time, message and pronouns in Spanish.
 */
import type {TranslationTable} from '../../types';

export const detailsPage: TranslationTable['detailsPage'] = {
    localTime: 'Hora local',
    message: 'Mensaje',
    pronouns: 'Pronombres',
};
