/*
 * French texts for merging one account into another. The path runs from naming the other account
 * and accepting that the step is final, through a magic code, to a success message or a refusal.
 * Refusals about a particular account name its email and the cause and, where there is a way out,
 * that too, such as turning off 2FA or contacting Dovetta. Messages with markup go through the
 * html tag; the descriptions of the first two steps are plain templates.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const mergeAccountsPage: TranslationTable['mergeAccountsPage'] = {
    accountDetails: {
        consent: 'Je comprends que cette action est définitive.',
        // login is the account that remains and takes over the data; the user types the other one.
        description: ({login}) =>
            `Saisissez l’identifiant du compte que vous voulez fusionner avec ${login}. Ses discussions, ses dépenses et ses espaces de travail suivront, et vous pourrez vous connecter avec l’un ou l’autre identifiant.`,
    },
    accountValidate: {
        // Here login is the account whose ownership the code proves, whereas in accountDetails it
        // is the one being merged into.
        description: ({login}) => `Saisissez le code magique que nous avons envoyé à ${login}. Il prouve que ce compte est bien à vous.`,
        errors: {
            fallback: 'Un problème est survenu. Veuillez réessayer plus tard.',
            incorrectMagicCode: 'Code magique incorrect ou non valide. Réessayez ou demandez un nouveau code.',
        },
    },
    mergeAccount: 'Fusionner des comptes',
    mergeFailureAccountLockedDescription: ({email}) =>
        html`<muted-text><centered-text>Vous ne pouvez pas fusionner <strong>${email}</strong> avec d’autres comptes, car il est verrouillé. Veuillez <dovetta-link>contacter Dovetta</dovetta-link> pour obtenir de l’aide.</centered-text></muted-text>`,
    // The way out is to reverse the direction: this email has to stay the main login, so other
    // accounts are merged into it.
    mergeFailureSAMLAccountDescription: ({email}) =>
        html`<muted-text><centered-text>Vous ne pouvez pas fusionner <strong>${email}</strong> avec d’autres comptes, car l’admin de votre domaine en a fait votre identifiant principal. Fusionnez plutôt d’autres comptes avec celui-ci.</centered-text></muted-text>`,
    // What follows the '@' names the domain that manages the account. Without an '@', split
    // returns a single element, index 1 is undefined, and ?? puts an empty string in its place.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        html`<muted-text><centered-text>Vous ne pouvez pas fusionner <strong>${email}</strong>, car ce compte est géré par <strong>${email.split('@')[1] ?? ''}</strong>. Veuillez <dovetta-link>contacter Dovetta</dovetta-link> pour obtenir de l’aide.</centered-text></muted-text>`,
    mergeFailureTwoFactorAuth: {
        description: ({email}) =>
            html`<muted-text><centered-text>Vous ne pouvez pas fusionner les comptes, car la double authentification (2FA) est activée pour <strong>${email}</strong>. Désactivez-la pour <strong>${email}</strong> et réessayez.</centered-text></muted-text>`,
    },
    // contactMethodLink becomes the link target, so it must lead to where the email can be added,
    // since there is no account to merge.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        html`<muted-text><centered-text>Vous ne pouvez pas fusionner les comptes, car <strong>${email}</strong> n’a pas de compte Ledgerra. Veuillez plutôt <a href="${contactMethodLink}">l’ajouter comme méthode de contact</a>.</centered-text></muted-text>`,
    mergeSuccess: {
        // The order matters: from is the account that was merged, to the one that now holds the
        // data.
        description: ({from, to}) =>
            html`<muted-text><centered-text>Toutes les données de <strong>${from}</strong> ont été fusionnées avec <strong>${to}</strong>. Vous pouvez désormais utiliser l’un ou l’autre identifiant pour ce compte.</centered-text></muted-text>`,
    },
    results: {
        // Only the first words form the link; the reason for confirming follows as ordinary text.
        accountUnvalidated: ({email, confirmLink}) =>
            html`<a href="${confirmLink}">Confirmez <strong>${email}</strong></a> avant de fusionner d’autres comptes avec celui-ci.`,
        failureTitle: 'Ces comptes ne peuvent pas être fusionnés',
        invoicing: ({email}) => html`Vous ne pouvez pas fusionner <strong>${email}</strong>, car ce compte possède un abonnement payé sur facture.`,
        // The merge is refused only here: it can still be done in the classic app, for which
        // openClassic has the wording.
        lumireader: ({email}) => html`Vous ne pouvez pas fusionner <strong>${email}</strong> ici. Faites-le dans l’application classique.`,
        openClassic: 'Ouvrir l’application classique',
        sameAccount: ({email}) => html`<strong>${email}</strong> appartient déjà à ce compte.`,
        singleSignOn: ({email}) => html`Vous ne pouvez pas fusionner <strong>${email}</strong>, car la connexion à ce compte passe par une entreprise.`,
        successTitle: 'Comptes fusionnés !',
        tooManyAttempts: 'Trop de tentatives. Veuillez réessayer plus tard.',
    },
};
