/*
 * Brazilian Portuguese wording for merging two accounts, in the order of the steps: name the other
 * account, prove ownership with a code, then see the outcome. The mergeFailure entries and the
 * mergeSuccess description wrap themselves in muted, centred markup, while those under results
 * carry no such wrapper, so the two sets aren't interchangeable in layout.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: 'Entendo que isso não pode ser desfeito.',
        // Here login is the account that the user's other one is merged with, not the one to be
        // typed in.
        description: ({login}) =>
            `Insira o login da conta que você quer mesclar com ${login}. Os chats, despesas e workspaces dela vêm junto, e você poderá entrar com qualquer um dos logins.`,
    },
    accountValidate: {
        // This login is the account the code was sent to, whose ownership is being proved.
        description: ({login}) => `Insira o código mágico que enviamos para ${login}. Ele mostra que a conta é sua.`,
        errors: {
            fallback: 'Algo deu errado. Tente novamente mais tarde.',
            incorrectMagicCode: 'Código mágico incorreto ou inválido. Tente novamente ou solicite um novo código.',
        },
    },
    mergeAccount: 'Mesclar contas',
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text>Você não pode mesclar <strong>${email}</strong> com outras contas porque ela está bloqueada. Por favor, <dovetta-link>entre em contato com o Dovetta</dovetta-link> para obter ajuda.</centered-text></muted-text>`,
    // The refusal runs one way: this account can't be merged into others, but others can be merged
    // into it, and the text points the user there.
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text>Você não pode mesclar <strong>${email}</strong> com outras contas porque o administrador do seu domínio a definiu como seu login principal. Em vez disso, mescle outras contas com ela.</centered-text></muted-text>`,
    // The domain is the piece after the first @: splitting gives a name at index 0 and the domain
    // at index 1. A login without an @, such as a phone number, has no index 1, and the ?? ''
    // keeps the word 'undefined' out of the sentence.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text>Você não pode mesclar <strong>${email}</strong> porque ele é controlado por <strong>${email.split('@')[1] ?? ''}</strong>. Por favor, <dovetta-link>entre em contato com o Dovetta</dovetta-link> para obter ajuda.</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        description: ({email}) =>
            html`<muted-text><centered-text>Você não pode mesclar contas porque <strong>${email}</strong> tem a autenticação em duas etapas (2FA) ativada. Desative a 2FA de <strong>${email}</strong> e tente novamente.</centered-text></muted-text>`,
    },
    // Without an account there is nothing to merge, so the link leads to adding the email as a
    // contact method instead; the caller supplies that link.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text>Você não pode mesclar contas porque <strong>${email}</strong> não tem uma conta no Ledgerra. Em vez disso, <a href="${contactMethodLink}">adicione-o como forma de contato</a>.</centered-text></muted-text>`,
    mergeSuccess: {
        // Order matters: from is the account whose data moved, to is the one that now holds it.
        description: ({from, to}) =>
            html`<muted-text><centered-text>Você mesclou todos os dados de <strong>${from}</strong> com <strong>${to}</strong>. A partir de agora, pode usar qualquer um dos logins para esta conta.</centered-text></muted-text>`,
    },
    results: {
        // The email here is the account that others would be merged into, and it has to be
        // confirmed first through confirmLink.
        accountUnvalidated: ({email, confirmLink}) =>
            html`<a href="${confirmLink}">Confirme <strong>${email}</strong></a> antes de mesclar outras contas com ela.`,
        failureTitle: 'Não é possível mesclar estas contas',
        invoicing: ({email}) => html`Você não pode mesclar <strong>${email}</strong> porque ela é proprietária de uma assinatura paga por fatura.`,
        lumireader: ({email}) => html`Você não pode mesclar <strong>${email}</strong> aqui. Faça isso no app clássico.`,
        openClassic: 'Abrir o app clássico',
        sameAccount: ({email}) => html`<strong>${email}</strong> já pertence a esta conta.`,
        singleSignOn: ({email}) => html`Você não pode mesclar <strong>${email}</strong> porque o login dela é feito por uma empresa.`,
        successTitle: 'Contas mescladas!',
        tooManyAttempts: 'Houve tentativas demais. Tente novamente mais tarde.',
    },
};
