/*
 * Supplies the Dutch texts for merging another account into the current one. The user enters the
 * other login, agrees that it can't be undone and proves ownership with a code; then either
 * success or the reason for a refusal is told. Most outcomes are functions that put the address
 * concerned into marked-up text.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

/**
 * The mergeFailure texts and mergeSuccess wrap their content in muted-text and centered-text,
 * while the entries under results come without this wrapper, so the two groups are laid out by
 * different means.
 */
export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: 'Ik begrijp dat dit niet ongedaan kan worden gemaakt.',
        // Here login is the account that stays; the one to be merged into it is still to be typed.
        description: ({login}) =>
            `Voer de login in van het account dat je met ${login} wilt samenvoegen. De chats, uitgaven en werkruimtes komen mee, en je kunt met beide logins inloggen.`,
    },
    accountValidate: {
        // Here login is the other account, since the code has to prove that the user owns it.
        description: ({login}) => `Voer de magische code in die we naar ${login} hebben gestuurd. Zo weten we dat het account van jou is.`,
        errors: {
            fallback: 'Er ging iets mis. Probeer het later opnieuw.',
            incorrectMagicCode: 'Onjuiste of ongeldige magische code. Probeer het opnieuw of vraag een nieuwe code aan.',
        },
    },
    mergeAccount: 'Accounts samenvoegen',
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text>Je kunt <strong>${email}</strong> niet samenvoegen met andere accounts, omdat het is vergrendeld. Neem <dovetta-link>contact op met Dovetta</dovetta-link> voor hulp.</centered-text></muted-text>`,
    // For an address that a domain admin has set as the primary login. It can't be merged into
    // another account, so the text suggests the opposite direction.
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text>Je kunt <strong>${email}</strong> niet samenvoegen met andere accounts, omdat je domeinbeheerder deze heeft ingesteld als je primaire login. Voeg in plaats daarvan andere accounts hiermee samen.</centered-text></muted-text>`,
    // Names the domain as the part after the @: splitting at @ puts example.com at index 1.
    // Without an @ there is no index 1, and ?? '' keeps the word "undefined" out of the text.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text>Je kunt <strong>${email}</strong> niet samenvoegen omdat het wordt beheerd door <strong>${email.split('@')[1] ?? ''}</strong>. Neem <dovetta-link>contact op met Dovetta</dovetta-link> voor hulp.</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        // The address appears twice, first for the cause and then for the account where 2FA has to
        // be turned off.
        description: ({email}) =>
            html`<muted-text><centered-text>Je kunt accounts niet samenvoegen, omdat voor <strong>${email}</strong> tweefactorauthenticatie (2FA) is ingeschakeld. Schakel 2FA voor <strong>${email}</strong> uit en probeer het opnieuw.</centered-text></muted-text>`,
    },
    // With no account behind the address there is nothing to merge, so contactMethodLink leads to
    // adding it as a contact method instead.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text>Je kunt accounts niet samenvoegen, omdat <strong>${email}</strong> geen Ledgerra-account heeft. <a href="${contactMethodLink}">Voeg het in plaats daarvan toe als contactmethode</a>.</centered-text></muted-text>`,
    mergeSuccess: {
        // The order matters: from is the account that was merged away, and to is the one that now
        // holds all data.
        description: ({from, to}) =>
            html`<muted-text><centered-text>Je hebt alle gegevens van <strong>${from}</strong> samengevoegd met <strong>${to}</strong>. Vanaf nu kun je met beide logins in dit account inloggen.</centered-text></muted-text>`,
    },
    results: {
        // The whole call to confirm is the link, with the address in bold inside it.
        accountUnvalidated: ({email, confirmLink}) =>
            html`<a href="${confirmLink}">Bevestig <strong>${email}</strong></a> voordat je er andere accounts mee samenvoegt.`,
        failureTitle: 'Deze accounts kunnen niet worden samengevoegd',
        invoicing: ({email}) => html`Je kunt <strong>${email}</strong> niet samenvoegen, omdat het de eigenaar is van een abonnement op factuur.`,
        // This merge is possible in the classic app, which is why the text points there;
        // openClassic labels the way to it.
        lumireader: ({email}) => html`Je kunt <strong>${email}</strong> hier niet samenvoegen. Doe dat in de klassieke app.`,
        openClassic: 'Klassieke app openen',
        // Covers an address that already belongs to the current account, so there is nothing left
        // to merge.
        sameAccount: ({email}) => html`<strong>${email}</strong> hoort al bij dit account.`,
        singleSignOn: ({email}) => html`Je kunt <strong>${email}</strong> niet samenvoegen, omdat het via een bedrijf inlogt.`,
        successTitle: 'Accounts samengevoegd!',
        tooManyAttempts: 'Er waren te veel pogingen. Probeer het later opnieuw.',
    },
};
