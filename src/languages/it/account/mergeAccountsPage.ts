/*
 * Holds the Italian texts for merging another account into the current one: entering its login,
 * proving ownership with a magic code, and the outcome. Texts with markup go through html, which
 * encodes the inserted emails and links but leaves the surrounding tags alone. The mergeFailure
 * entries are full paragraphs with their own layout tags, whereas those under results carry no
 * such wrapper.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: 'Capisco che non si può annullare.',
        // The login is the account that stays; the one the user types in is merged into it.
        description: ({login}) =>
            `Inserisci l'email o il numero di telefono dell'account che vuoi unire a ${login}. Le sue chat, spese e workspace lo seguiranno, e potrai accedere con entrambi.`,
    },
    accountValidate: {
        // Here the login is the account to be merged, since the code has to prove that the user
        // owns it.
        description: ({login}) => `Inserisci il codice magico che abbiamo inviato a ${login}. Dimostra che l'account è tuo.`,
        errors: {
            fallback: 'Qualcosa è andato storto. Riprova più tardi.',
            incorrectMagicCode: 'Codice magico errato o non valido. Riprova o richiedi un nuovo codice.',
        },
    },
    mergeAccount: 'Unisci account',
    // The dovetta-link tags are literal template text and therefore stay markup; just the email is
    // encoded.
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text>Non puoi unire <strong>${email}</strong> ad altri account perché è bloccato. Per ricevere assistenza, <dovetta-link>contatta Dovetta</dovetta-link>.</centered-text></muted-text>`,
    // The merge is refused in this direction only, so the text suggests the reverse: merging the
    // other accounts into this one.
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text>Non puoi unire <strong>${email}</strong> ad altri account perché l'amministratore del dominio lo ha impostato come tuo accesso principale. Puoi invece unire gli altri account a questo.</centered-text></muted-text>`,
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text>Non puoi unire <strong>${email}</strong> perché è controllato da <strong>${email.split('@')[1] ?? ''}</strong>. Per ricevere assistenza, <dovetta-link>contatta Dovetta</dovetta-link>.</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        description: ({email}) =>
            html`<muted-text><centered-text>Non puoi unire gli account perché <strong>${email}</strong> ha l'autenticazione a due fattori (2FA) attiva. Disattiva la 2FA per <strong>${email}</strong> e riprova.</centered-text></muted-text>`,
    },
    // The link is encoded like any other value, so an '&' in it becomes '&amp;', which a browser
    // reads back as '&' inside an href.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text>Non puoi unire gli account perché <strong>${email}</strong> non ha un account Ledgerra. Puoi invece <a href="${contactMethodLink}">aggiungerlo come metodo di contatto</a>.</centered-text></muted-text>`,
    mergeSuccess: {
        // The order counts: from is the account that was merged away, to is the one that now holds
        // the data.
        description: ({from, to}) =>
            html`<muted-text><centered-text>Hai unito tutti i dati di <strong>${from}</strong> a <strong>${to}</strong>. D'ora in poi puoi usare entrambi per accedere a questo account.</centered-text></muted-text>`,
    },
    results: {
        // The email sits inside the link, so it serves as the visible text while confirmLink is
        // the target.
        accountUnvalidated: ({email, confirmLink}) => html`<a href="${confirmLink}">Conferma <strong>${email}</strong></a> prima di unirvi altri account.`,
        failureTitle: 'Questi account non si possono unire',
        invoicing: ({email}) => html`Non puoi unire <strong>${email}</strong> perché è titolare di un abbonamento pagato con fattura.`,
        lumireader: ({email}) => html`Qui non puoi unire <strong>${email}</strong>. Fallo nell'app classica.`,
        openClassic: "Apri l'app classica",
        sameAccount: ({email}) => html`<strong>${email}</strong> fa già parte di questo account.`,
        singleSignOn: ({email}) => html`Non puoi unire <strong>${email}</strong> perché accede tramite un'azienda.`,
        successTitle: 'Account uniti!',
        tooManyAttempts: 'Ci sono stati troppi tentativi. Riprova più tardi.',
    },
};
