/*
 * Describes the authorized payer in Italian and reports when that choice could not be changed.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: 'Non è stato possibile cambiare il pagatore autorizzato. Riprova.',
    title: 'Pagatore autorizzato',
    subtitle: 'Questo amministratore paga i report approvati dal conto bancario del workspace.',
};
