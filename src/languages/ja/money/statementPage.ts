/*
 * Builds the Japanese statement title from a month name and a year, in that order.
 */
import type {TranslationTable} from '../../types';

export const statementPage: TranslationTable['statementPage'] = {
    title: ({monthName, year}) => `${monthName} ${year} の明細`,
};
