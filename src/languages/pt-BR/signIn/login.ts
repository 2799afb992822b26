/*
 * Supplies the Brazilian Portuguese texts of the sign-in flow: the welcome, the magic code, the
 * authenticator or recovery code, single sign-on, sign-up and unlinking. Functions are used where
 * the login has to appear in the sentence; the rest is fixed text.
 */
import type {TranslationTable} from '../../types';

export const login: TranslationTable['login'] = {
    hero: {
        header: 'Despesas resolvidas no chat',
        body: 'Fotografe um recibo, envie e receba o reembolso. Converse sobre cada despesa ali mesmo, onde ela está.',
    },
    getStarted: 'Comece agora',
    welcome: 'Entre ou crie uma conta. Basta seu e-mail ou telefone.',
    checkInbox: 'Confira sua caixa de entrada',
    checkMessages: 'Confira suas mensagens',
    // The wording names no channel, so the same sentence fits an email address and a phone number.
    codeSent: ({login}) => `Enviamos um código mágico para ${login}. Ele deve chegar em instantes.`,
    oneMoreStep: 'Só mais um passo',
    enterAuthenticatorCode: 'Insira o código que seu app autenticador mostra.',
    enterRecoveryCode: 'Insira um dos códigos de recuperação que você guardou. Cada um funciona uma vez.',
    otherPageOpen: 'Você está entrando em outra página. Termine lá ou feche-a para continuar aqui.',
    deliveryFailure: 'Não conseguimos falar com você',
    singleSignOn: {
        title: 'Escolha como entrar',
        description: 'Sua empresa oferece login único. Você também pode usar um código mágico.',
        useSingleSignOn: 'Usar login único',
        useMagicCode: 'Usar um código mágico',
        opening: 'Abrindo sua página de login único...',
    },
    signUp: {
        title: 'Prazer em conhecer você!',
        description: ({login}) => `${login} é novo por aqui. Crie sua conta e pronto.`,
        join: 'Criar conta',
    },
    unlink: {
        title: 'Quase lá',
        // Each login appears twice, and their roles must not be swapped: login is the unconfirmed
        // one to unlink, primaryLogin the account that can be signed in to.
        description: ({login, primaryLogin}) =>
            `${login} foi adicionado à conta de ${primaryLogin}, mas nunca confirmado. Entre com ${primaryLogin} ou desvincule ${login} para usá-lo separadamente.`,
        unlink: 'Desvincular',
    },
};
