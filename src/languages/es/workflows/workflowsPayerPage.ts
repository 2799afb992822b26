/*
 * Spanish texts for choosing who pays approved reports from the workspace's bank account, with the
 * error for a failed change.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: 'No se ha podido cambiar el pagador autorizado. Inténtalo de nuevo.',
    title: 'Pagador autorizado',
    subtitle: 'Este administrador paga los informes aprobados desde la cuenta bancaria del espacio de trabajo.',
};
