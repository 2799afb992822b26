/*
 * Holds the Brazilian Portuguese wording for setting up, restarting and disconnecting a
 * workspace's bank account. Texts with markup go through the html tag, the others are plain
 * strings. yourWorkspace is built once at load, as its link comes from CONST, while the disconnect
 * prompt is built on each call around the bank's name.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

/** Setting up the bank account of a workspace. */
export const bankAccount: TranslationTable['workspace']['bankAccount'] = {
    accountDescriptionWithCards: 'Esta conta bancária será usada para emitir cartões corporativos, reembolsar despesas, receber faturas e pagar contas.',
    allSet: 'Tudo pronto!',
    almostDone: 'Quase lá...',
    areYouSure: 'Tem certeza?',
    chooseAnExisting: 'Escolha uma conta bancária existente para pagar despesas ou adicione uma nova.',
    clearProgress: 'Recomeçar apagará o que você já preencheu até agora.',
    connectBankAccountNote: 'Conecte uma conta empresarial. Contas pessoais não podem ser usadas para os pagamentos de um workspace.',
    continueWithSetup: 'Continuar configuração',
    disconnectBankAccount: 'Desconectar conta bancária',
    // The name is passed to html separately from the markup, which keeps the strong tags part of
    // the fixed text. The contraction "do" before it is masculine and fixed, so "Banco X" reads
    // "do Banco X". The second sentence tells the user that pending transactions still complete,
    // so it has to change if that behaviour does.
    disconnectYourBankAccount: (bankName) =>
        html`Desconecte sua conta bancária do <strong>${bankName}</strong>. As transações pendentes desta conta ainda serão concluídas.`,
    finishInChat: 'Concluir no chat',
    letsFinishInChat: 'Vamos concluir no chat!',
    oneMoreThing: 'Só mais uma coisa!',
    startOver: 'Recomeçar',
    streamlinePayments: 'Simplifique os pagamentos',
    updateCurrencyPrompt: 'Seu workspace usa uma moeda diferente de USD. Para continuar, atualize-a para USD abaixo.',
    updateDetails: 'Atualizar dados',
    updateToUSD: 'Atualizar para USD',
    updateWorkspaceCurrency: 'Atualizar moeda do workspace',
    workspaceCurrency: 'Moeda do workspace',
    workspaceCurrencyNotSupported: 'Moeda do workspace não aceita',
    yesDisconnectMyBankAccount: 'Sim, desconectar minha conta bancária',
    yesStartOver: 'Sim, recomeçar',
    youAreAlmostDone:
        'Falta pouco para concluir a configuração da sua conta bancária. Com ela, você poderá emitir cartões corporativos, reembolsar despesas, receber faturas e pagar contas.',
    yourWorkspace: html`Seu workspace usa uma moeda que ainda não aceitamos aqui. Veja a <a href="${CONST.CONNECT_A_BUSINESS_BANK_ACCOUNT_HELP_URL}">lista de moedas aceitas</a>.`,
};
