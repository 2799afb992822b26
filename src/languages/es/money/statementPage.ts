/*
 * Builds the Spanish statement title from a ready month name and year.
 */
import type {TranslationTable} from '../../types';

export const statementPage: TranslationTable['statementPage'] = {
    title: ({monthName, year}) => `Estado de cuenta de ${monthName} ${year}`,
};
