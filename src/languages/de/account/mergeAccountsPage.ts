/*
 * Supplies the German texts for merging two accounts, from entering the other login, through
 * proving ownership with a code, to the outcome. Failures have separate messages by cause, since
 * the remedy differs: contacting Dovetta, turning off a setting, or merging in the other
 * direction. Most outcome texts are functions that put the address concerned into markup.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: 'Ich verstehe, dass das nicht rückgängig gemacht werden kann.',
        // The login is the account the user is working in; the one to be merged is typed in
        // afterwards.
        description: ({login}) =>
            `Gib die E-Mail-Adresse oder Telefonnummer des Kontos ein, das du mit ${login} zusammenführen möchtest. Seine Chats, Ausgaben und Workspaces kommen mit, und du kannst dich mit beiden anmelden.`,
    },
    accountValidate: {
        // Here login is the other account, the one whose ownership is being proved, unlike in
        // accountDetails.
        description: ({login}) => `Gib den Magic-Code ein, den wir an ${login} gesendet haben. Er zeigt, dass das Konto dir gehört.`,
        errors: {
            fallback: 'Etwas ist schiefgelaufen. Bitte versuche es später erneut.',
            incorrectMagicCode: 'Falscher oder ungültiger Magic-Code. Bitte versuche es erneut oder fordere einen neuen Code an.',
        },
    },
    mergeAccount: 'Konten zusammenführen',
    // The dovetta-link tag has no target of its own, so whatever renders this text has to supply
    // one.
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text>Du kannst <strong>${email}</strong> nicht mit anderen Konten zusammenführen, weil das Konto gesperrt ist. Bitte <dovetta-link>wende dich an Dovetta</dovetta-link>, um Hilfe zu erhalten.</centered-text></muted-text>`,
    // The way out is the reverse direction: this address can stay as the account that others are
    // merged into.
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text>Du kannst <strong>${email}</strong> nicht mit anderen Konten zusammenführen, weil dein Domain-Admin diese Adresse als deine primäre Anmeldung festgelegt hat. Bitte führe stattdessen andere Konten damit zusammen.</centered-text></muted-text>`,
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text>Du kannst <strong>${email}</strong> nicht zusammenführen, weil das Konto von <strong>${email.split('@')[1] ?? ''}</strong> verwaltet wird. Bitte <dovetta-link>wende dich an Dovetta</dovetta-link>, um Hilfe zu erhalten.</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        // The address appears twice because the setting must be turned off on that very account,
        // not on the one the user is merging into.
        description: ({email}) =>
            html`<muted-text><centered-text>Du kannst die Konten nicht zusammenführen, weil für <strong>${email}</strong> die Zwei-Faktor-Authentifizierung (2FA) aktiviert ist. Bitte deaktiviere sie für <strong>${email}</strong> und versuche es erneut.</centered-text></muted-text>`,
    },
    // An address without an account has nothing to merge, so the text offers contactMethodLink to
    // add it as a contact method.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text>Du kannst die Konten nicht zusammenführen, weil die Adresse <strong>${email}</strong> kein Ledgerra-Konto hat. Bitte <a href="${contactMethodLink}">füge sie stattdessen als Kontaktmethode hinzu</a>.</centered-text></muted-text>`,
    mergeSuccess: {
        // The direction matters: from is the account whose data moved, to is the one that remains.
        description: ({from, to}) =>
            html`<muted-text><centered-text>Alle Daten von <strong>${from}</strong> wurden mit <strong>${to}</strong> zusammengeführt. Ab jetzt kannst du dich mit beiden bei diesem Konto anmelden.</centered-text></muted-text>`,
    },
    results: {
        // Here strong sits inside the link, so the address is part of the clickable text.
        accountUnvalidated: ({email, confirmLink}) =>
            html`Bitte <a href="${confirmLink}">bestätige <strong>${email}</strong></a>, bevor du andere Konten damit zusammenführst.`,
        failureTitle: 'Diese Konten können nicht zusammengeführt werden',
        // The address named is the account that holds the invoiced subscription, which is the
        // reason it cannot be merged.
        invoicing: ({email}) => html`Du kannst <strong>${email}</strong> nicht zusammenführen, weil diesem Konto ein Abonnement auf Rechnung gehört.`,
        // Refers the user to the classic app; openClassic holds the matching button label.
        lumireader: ({email}) => html`Du kannst <strong>${email}</strong> hier nicht zusammenführen. Bitte nutze dafür die klassische App.`,
        openClassic: 'Klassische App öffnen',
        // Covers the case where there is nothing to do, as the address is already part of this
        // account.
        sameAccount: ({email}) => html`<strong>${email}</strong> gehört bereits zu diesem Konto.`,
        singleSignOn: ({email}) => html`Du kannst <strong>${email}</strong> nicht zusammenführen, weil die Anmeldung über ein Unternehmen läuft.`,
        successTitle: 'Konten zusammengeführt!',
        tooManyAttempts: 'Es gab zu viele Versuche. Bitte versuche es später erneut.',
    },
};
