/*
 * Builds a statement's title, such as "Extrato de maio de 2024".
 */
import type {TranslationTable} from '../../types';

export const statementPage: TranslationTable['statementPage'] = {
    title: ({monthName, year}) => `Extrato de ${monthName} de ${year}`,
};
