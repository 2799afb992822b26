/*
 * Builds the Polish statement title from a month name and a year.
 */
import type {TranslationTable} from '../../types';

export const statementPage: TranslationTable['statementPage'] = {
    // monthName „maj” and year 2024 give „Wyciąg za maj 2024”.
    title: ({monthName, year}) => `Wyciąg za ${monthName} ${year}`,
};
