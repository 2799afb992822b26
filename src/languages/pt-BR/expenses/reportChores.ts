/*
 * Covers moving a report, changing its approver and adding expenses to it. Much of it explains why
 * a list is empty: nothing to offer, a failed load, or being offline. The offline title speaks of
 * this device alone, and moreWhenOnline adds that more may appear once connected, so neither
 * claims that no such expenses exist.
 */
import type {TranslationTable} from '../../types';

export const reportChores: TranslationTable['reportChores'] = {
    chooseOtherWorkspace: 'Escolha o workspace para onde mover este relatório.',
    noWorkspaceTitle: 'Nenhum workspace aceita relatórios',
    noWorkspaceSubtitle: 'Você poderá criar um relatório quando fizer parte de um workspace.',
    chooseOption: 'Escolha uma opção.',
    noApproverTitle: 'Ninguém mais pode aprovar',
    noApproverSubtitle: 'Este workspace não tem outro membro que possa aprovar este relatório.',
    addToReport: 'Adicionar ao relatório',
    noUnreportedTitle: 'Nenhuma despesa sem relatório',
    noUnreportedSubtitle: 'Nenhuma das suas despesas está aguardando um relatório.',
    noUnreportedOfflineTitle: 'Nenhuma despesa sem relatório neste dispositivo',
    unreportedFailedTitle: 'Não foi possível carregar suas despesas',
    unreportedFailedSubtitle: 'Algo deu errado do nosso lado. Tente novamente.',
    createFailed: 'Não foi possível criar este relatório. Tente novamente mais tarde.',
    moveFailed: 'Não foi possível mover este relatório. Tente novamente mais tarde.',
    moreWhenOnline: 'Pode haver algumas quando você voltar a ficar online.',
};
