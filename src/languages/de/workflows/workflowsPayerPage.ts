/*
 * German title, subtitle and error text for choosing the person who pays approved reports.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: 'Die zahlungsberechtigte Person konnte nicht geändert werden. Bitte versuche es erneut.',
    title: 'Zahlungsberechtigte Person',
    subtitle: 'Dieser Admin bezahlt genehmigte Berichte vom Bankkonto des Workspaces.',
};
