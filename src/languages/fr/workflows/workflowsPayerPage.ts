/*
 * Supplies the French texts for choosing the member who pays approved reports from the workspace's
 * account.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: 'Le payeur autorisé n’a pas pu être modifié. Veuillez réessayer.',
    title: 'Payeur autorisé',
    subtitle: 'Cet admin paie les rapports approuvés depuis le compte bancaire de l’espace de travail.',
};
