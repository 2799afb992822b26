/*
 * Polish texts for choosing the administrator who pays approved reports, with the error for a
 * failed change.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: 'Nie udało się zmienić upoważnionego płatnika. Spróbuj ponownie.',
    title: 'Upoważniony płatnik',
    subtitle: 'Ten administrator opłaca zatwierdzone raporty z konta bankowego przestrzeni roboczej.',
};
