/*
 * Supplies the French error messages for signing in, contact methods, copilots and two-factor
 * codes. Most of them also tell the user what to do next.
 */
import type {TranslationTable} from '../../types';

/**
 * tooManyTries and tooManyWrongCodes open with the same sentence but are not interchangeable: the
 * first asks for an hour's wait, the second for a new code.
 */
export const accessErrors: TranslationTable['accessErrors'] = {
    cannotAddContactMethod:
        'Ce moyen de contact ne peut pas être ajouté. Si vous avez un autre compte avec celui-ci, fusionnez les deux comptes sous Sécurité.',
    cannotBeCopilot: 'Cette personne ne peut pas être votre copilote.',
    cannotUnlink: 'Cet identifiant ne peut pas être dissocié.',
    codeExpired: 'Ce code magique a expiré. Demandez-en un nouveau.',
    loginTaken: 'Un compte existe déjà avec cet identifiant. Revenez en arrière et connectez-vous.',
    needsSingleSignOn: 'Connectez-vous par authentification unique.',
    noLongerCopilot: 'Cette personne n’est plus votre copilote.',
    setUpElsewhere: 'Vous avez recommencé sur un autre appareil : ces codes ne sont plus valables. Revenez en arrière pour en obtenir de nouveaux.',
    signInFailed: 'La connexion a échoué. Réessayez.',
    tooManyTries: 'Trop de codes incorrects. Réessayez dans une heure.',
    tooManyWrongCodes: 'Trop de codes incorrects. Demandez-en un nouveau.',
    unknownLogin: 'Aucun compte ne correspond à cet identifiant.',
    wrongTwoFactorCode: 'Code à deux facteurs incorrect. Réessayez.',
};
