import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

export const changeOwner: TranslationTable['workspace']['changeOwner'] = {
    changeOwnerPageTitle: 'Transferir propriedade',
    addPaymentCardTitle: 'Insira seu cartão de pagamento para transferir a propriedade',
    addPaymentCardButtonText: 'Aceitar termos e adicionar cartão de pagamento',
    addPaymentCardReadAndAcceptText: `<muted-text-micro>Leia e aceite os <a href="${CONST.VETUS_PUBLIC_URLS.TERMS_URL}">termos</a> e a <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">política de privacidade</a> para adicionar seu cartão.</muted-text-micro>`,
    addPaymentCardPciCompliant: 'Compatível com PCI-DSS',
    addPaymentCardBankLevelEncrypt: 'Criptografia de nível bancário',
    addPaymentCardRedundant: 'Infraestrutura redundante',
    addPaymentCardLearnMore: `<muted-text>Saiba mais sobre nossa <a href="${CONST.PERSONAL_DATA_PROTECTION_INFO_URL}">segurança</a>.</muted-text>`,
    amountOwedTitle: 'Saldo pendente',
    amountOwedButtonText: 'OK',
    amountOwedText: 'Esta conta tem um saldo pendente de um mês anterior.\n\nVocê quer quitar o saldo e assumir a cobrança deste espaço de trabalho?',
    ownerOwesAmountTitle: 'Saldo pendente',
    ownerOwesAmountButtonText: 'Transferir saldo',
    ownerOwesAmountText: ({email, amount}) =>
        `A conta proprietária deste espaço de trabalho (${email}) tem um saldo pendente de um mês anterior.\n\nVocê deseja transferir esse valor (${amount}) para assumir a cobrança deste espaço de trabalho? Seu cartão de pagamento será cobrado imediatamente.`,
    subscriptionTitle: 'Assumir assinatura anual',
    subscriptionButtonText: 'Transferir assinatura',
    subscriptionText: (usersCount, finalCount) =>
        `Assumir este workspace irá mesclar a assinatura anual dele com a sua assinatura atual. Isso aumentará o tamanho da sua assinatura em ${usersCount} membros, tornando o novo tamanho da sua assinatura ${finalCount}. Você gostaria de continuar?`,
    duplicateSubscriptionTitle: 'Alerta de assinatura duplicada',
    duplicateSubscriptionButtonText: 'Continuar',
    duplicateSubscriptionText: (email = '', workspaceName = '') =>
        [
            `Parece que você está tentando assumir a cobrança dos workspaces de ${email}, mas, para isso, primeiro você precisa ser administrador de todos os workspaces dessa pessoa.`,
            `Clique em “Continuar” se você quiser assumir a cobrança apenas do workspace ${workspaceName}.`,
            'Se você quiser assumir a cobrança de toda a assinatura, primeiro peça a essa pessoa que adicione você como administrador em todos os workspaces dela.',
        ].join('\n\n'),
    hasFailedSettlementsTitle: 'Não é possível transferir a propriedade',
    hasFailedSettlementsButtonText: 'Entendi',
    hasFailedSettlementsText: (email = '') =>
        `Você não pode assumir o faturamento porque ${email} tem uma quitação em atraso do Ledgerra Card. Peça para essa pessoa entrar em contato com ${CONST.EMAIL.DOVETTA} para resolver o problema. Depois disso, você poderá assumir o faturamento deste workspace.`,
    failedToClearBalanceTitle: 'Falha ao quitar o saldo',
    failedToClearBalanceButtonText: 'OK',
    failedToClearBalanceText: 'Não foi possível zerar o saldo. Tente novamente mais tarde.',
    beginTitle: ({workspaceName}) => `Assumir ${workspaceName}`,
    beginText: 'Você se torna o proprietário, e a partir de agora a cobrança é feita no seu cartão de pagamento.',
    confirmCardTitle: 'Confirme seu cartão',
    confirmCardText: 'Seu banco pede que você confirme o novo cartão antes que ele possa ser cobrado. Continue aqui depois de fazer isso.',
    confirmCardButtonText: 'Já confirmei',
    tryAgain: 'Tentar novamente',
    successTitle: 'Eba! Tudo pronto.',
    successDescription: 'Agora você é o proprietário deste workspace.',
    errorTitle: 'Opa! Calma lá...',
    errorDescription:
        '<muted-text><centered-text>Houve um problema ao transferir a propriedade deste workspace. Tente novamente ou <dovetta-link>entre em contato com o Dovetta</dovetta-link> para obter ajuda.</centered-text></muted-text>',
};
