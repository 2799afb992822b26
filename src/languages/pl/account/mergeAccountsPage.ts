/*
 * Supplies the Polish texts for merging one account into another, in the order of the flow: naming
 * the account, proving ownership with a magic code, then the result. The refusals have separate
 * messages, since the user's next step differs by cause. Messages with markup pass through the
 * html tag, while the two step descriptions are plain template strings. Wherever an address
 * appears it comes in as a parameter, so nothing is kept between calls.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: 'Rozumiem, że tego nie można cofnąć.',
        // login is the account that stays: the other account's chats, expenses and workspaces move
        // into it.
        description: ({login}) =>
            `Wprowadź login konta, które chcesz scalić z ${login}. Jego czaty, wydatki i przestrzenie robocze zostaną przeniesione, a logować się będzie można dowolnym z loginów.`,
    },
    accountValidate: {
        description: ({login}) => `Wprowadź magiczny kod, który wysłaliśmy na ${login}. Potwierdzi on, że to Twoje konto.`,
        errors: {
            fallback: 'Coś poszło nie tak. Spróbuj ponownie później.',
            incorrectMagicCode: 'Nieprawidłowy lub nieważny magiczny kod. Spróbuj ponownie lub poproś o nowy kod.',
        },
    },
    mergeAccount: 'Scal konta',
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text>Nie możesz scalić <strong>${email}</strong> z innymi kontami, ponieważ to konto jest zablokowane. Prosimy <dovetta-link>skontaktować się z Dovetta</dovetta-link> w celu uzyskania pomocy.</centered-text></muted-text>`,
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text>Nie możesz scalić konta <strong>${email}</strong> z innymi kontami, ponieważ administrator Twojej domeny ustawił je jako Twoje główne logowanie. Zamiast tego połącz inne konta z tym kontem.</centered-text></muted-text>`,
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text>Nie możesz scalić <strong>${email}</strong>, ponieważ jest kontrolowany przez <strong>${email.split('@')[1] ?? ''}</strong>. Prosimy <dovetta-link>skontaktować się z Dovetta</dovetta-link> w celu uzyskania pomocy.</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        description: ({email}) =>
            html`<muted-text><centered-text>Nie możesz scalić kont, ponieważ <strong>${email}</strong> ma włączone uwierzytelnianie dwuskładnikowe (2FA). Wyłącz 2FA dla <strong>${email}</strong> i spróbuj ponownie.</centered-text></muted-text>`,
    },
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text>Nie możesz scalić kont, ponieważ <strong>${email}</strong> nie ma konta Ledgerra. Zamiast tego <a href="${contactMethodLink}">dodaj ten adres jako metodę kontaktu</a>.</centered-text></muted-text>`,
    mergeSuccess: {
        // Direction matters: from is the login whose data moved, to is the account that now holds
        // it.
        description: ({from, to}) =>
            html`<muted-text><centered-text>Wszystkie dane z <strong>${from}</strong> zostały scalone z <strong>${to}</strong>. Od teraz możesz logować się na to konto dowolnym z tych loginów.</centered-text></muted-text>`,
    },
    results: {
        // The link wraps the call to confirm, with the address in bold inside it; the rest of the
        // sentence explains that this must come before merging.
        accountUnvalidated: ({email, confirmLink}) => html`<a href="${confirmLink}">Potwierdź <strong>${email}</strong></a>, zanim scalisz z tym kontem inne.`,
        failureTitle: 'Tych kont nie można scalić',
        invoicing: ({email}) => html`Nie możesz scalić <strong>${email}</strong>, ponieważ to konto jest właścicielem subskrypcji rozliczanej fakturą.`,
        lumireader: ({email}) => html`Nie możesz tutaj scalić <strong>${email}</strong>. Zrób to w klasycznej aplikacji.`,
        openClassic: 'Otwórz klasyczną aplikację',
        sameAccount: ({email}) => html`<strong>${email}</strong> należy już do tego konta.`,
        singleSignOn: ({email}) => html`Nie możesz scalić <strong>${email}</strong>, ponieważ to konto loguje się przez firmę.`,
        successTitle: 'Konta scalone!',
        tooManyAttempts: 'Było zbyt wiele prób. Spróbuj ponownie później.',
    },
};
