/*
 * Holds the texts about the administrator who pays approved reports from the workspace's bank
 * account, with the error for a failed change.
 */
import type {TranslationTable} from '../../types';

export const workflowsPayerPage: TranslationTable['workflowsPayerPage'] = {
    genericErrorMessage: 'Não foi possível alterar o pagador autorizado. Tente novamente.',
    title: 'Pagador autorizado',
    subtitle: 'Este administrador paga os relatórios aprovados com a conta bancária do workspace.',
};
