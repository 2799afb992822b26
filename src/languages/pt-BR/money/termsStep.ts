/*
 * Presents the wallet's fees and terms for acceptance. Short labels name the fees, and
 * longTermsForm holds the detailed wording for each. Amounts, percentages and the issuer are
 * passed in by the caller, while the bank names and the privacy address come from CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const termsStep: TranslationTable['termsStep'] = {
    filling: 'Adicionar dinheiro',
    agreementName: 'Concordo com a política de privacidade e o contrato da carteira.',
    // The privacy link is the same for everybody and comes from CONST; the agreement's address is
    // passed in, so the text has to be built at each call.
    agreeToThe: ({walletAgreementUrl}) =>
        html`Concordo com a <a href="${CONST.VETUS_PUBLIC_URLS.PRIVACY_URL}">política de privacidade</a> e o <a href="${walletAgreementUrl}">contrato da carteira</a>.`,
    agreeTitle: 'Leia e aceite os termos.',
    finish: 'Ativar carteira',
    haveReadAndAgree: 'Li e concordo em receber divulgações eletrônicas.',
    headerTitleRefactor: 'Taxas e termos',
    // The participle is feminine to agree with "carteira".
    issuedBy: ({issuer}) => `Emitida por ${issuer}`,
    keeping: 'Taxa mensal',
    paying: 'Pagar alguém',
    reviewTheFees: 'Confira algumas taxas.',
    toBank: 'Transferência para uma conta bancária',
    toDebitCard: 'Transferência para um cartão de débito',
    longTermsForm: {
        // Stands beside a fee as its lower bound.
        atLeast: ({amount}) => `no mínimo ${amount}`,
        instant: 'Instantânea',
        opening: 'Abrir a carteira',
        openingDetails: 'Não há taxa para abrir, manter ou encerrar a carteira.',
        sending: 'Pagar amigos e receber deles',
        sendingDetails: 'Não há taxa para pagar alguém com a carteira nem para receber dinheiro nela.',
        standard: 'Padrão',
        standardDetails: 'Não há taxa para transferir seu saldo para uma conta bancária. Ele chega lá após três dias úteis.',
        // The percent sign is written here, so percentage is a bare number, while amount needs its
        // currency. With 1,5 and R$ 2,00 it reads "1,5% ... mínima de R$ 2,00". The space that
        // opens the second string keeps the sentences apart.
        electronicFundsInstantDetails: ({percentage, amount}) =>
            'Há uma taxa para transferir fundos da sua Carteira Ledgerra para o seu cartão de débito vinculado usando a opção de transferência instantânea. Essa transferência geralmente é concluída em alguns minutos.' +
            ` A taxa é de ${percentage}% do valor da transferência (com uma taxa mínima de ${amount}).`,
        // The bank's name appears twice, the second time after the masculine article "o", so
        // another name has to fit that article.
        fdicInsuranceBancorp: ({amount}) =>
            `Seus fundos são elegíveis para seguro do FDIC. Seus fundos serão mantidos em ou transferidos para ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, uma instituição segurada pelo FDIC.` +
            ` Uma vez lá, seus fundos são assegurados em até ${amount} pelo FDIC caso o ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK} venha a falhar, se requisitos específicos de seguro de depósito forem atendidos e seu cartão estiver registrado. Consulte ${CONST.TERMS.FDIC_PREPAID} para obter detalhes.`,
    },
};
