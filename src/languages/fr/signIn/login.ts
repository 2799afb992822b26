/*
 * Supplies the French texts of the sign-in flow. A login is entered first, then a magic code, an
 * authenticator code or a recovery code, or single sign-on takes over. Unknown logins get the
 * signUp texts, and a login added to another account but never confirmed gets the unlink texts.
 */
import type {TranslationTable} from '../../types';

export const login: TranslationTable['login'] = {
    hero: {
        header: 'Vos dépenses, réglées en discutant',
        body: 'Photographiez un reçu, envoyez-le et faites-vous rembourser. Parlez de chaque dépense là où elle se trouve.',
    },
    getStarted: 'Commencer',
    welcome: 'Connectez-vous ou créez un compte. Votre e-mail ou votre numéro de téléphone suffit.',
    checkInbox: 'Consultez vos e-mails',
    checkMessages: 'Consultez vos SMS',
    // Fits both e-mail and SMS, as it names only the login. The headings checkInbox and
    // checkMessages tell the two channels apart.
    codeSent: ({login}) => `Nous avons envoyé un code magique à ${login}. Il devrait arriver dans un instant.`,
    oneMoreStep: 'Encore une étape',
    enterAuthenticatorCode: 'Saisissez le code affiché par votre application d’authentification.',
    enterRecoveryCode: 'Saisissez l’un des codes de récupération que vous avez gardés. Chacun ne sert qu’une fois.',
    otherPageOpen: 'Vous êtes en train de vous connecter sur une autre page. Terminez là-bas, ou fermez-la pour continuer ici.',
    deliveryFailure: 'Nous ne pouvons pas vous joindre',
    singleSignOn: {
        title: 'Choisissez comment vous connecter',
        description: 'Votre entreprise propose l’authentification unique. Vous pouvez aussi utiliser un code magique.',
        useSingleSignOn: 'Utiliser l’authentification unique',
        useMagicCode: 'Utiliser un code magique',
        opening: 'Ouverture de votre page d’authentification unique...',
    },
    signUp: {
        title: 'Enchantés !',
        // Shows the login back, so a typing mistake can be noticed before an account is created.
        description: ({login}) => `Il n’y a pas encore de compte pour ${login}. Créez le vôtre et c’est parti.`,
        join: 'Créer un compte',
    },
    unlink: {
        title: 'Vous y êtes presque',
        // Needs both logins: primaryLogin owns the account and login is the unconfirmed one.
        // Swapping them would tell the user to sign in with the wrong one.
        description: ({login, primaryLogin}) =>
            `${login} a été ajouté au compte de ${primaryLogin}, mais n’a jamais été confirmé. Connectez-vous avec ${primaryLogin}, ou dissociez ${login} pour l’utiliser seul.`,
        unlink: 'Dissocier',
    },
};
