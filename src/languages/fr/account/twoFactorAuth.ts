/*
 * Supplies the French wording for two-factor authentication through its whole course. The texts
 * cover saving the recovery codes, scanning the code or typing the key, entering six digits, and
 * later turning the protection off. Separate texts explain why the setup is demanded before
 * someone can go on.
 */
import type {TranslationTable} from '../../types';

/**
 * Some texts depend on what stands around them. authenticatorAppSteps ends with a colon because
 * the key to type follows it, and enterCode says "ensuite" because it comes after opening the app.
 * downloadFileName is a name rather than a sentence, so it has hyphens, no accents and no
 * extension.
 */
export const twoFactorAuth: TranslationTable['twoFactorAuth'] = {
    headerTitle: 'Double authentification',
    disableTwoFactorAuth: 'Désactiver la double authentification',
    disabled: 'La double authentification est maintenant désactivée',
    noAuthenticatorApp: 'Vous n’avez plus besoin d’une application d’authentification pour vous connecter à Ledgerra.',
    keepCodesSafe: 'Gardez ces codes de récupération en lieu sûr',
    codesLoseAccess:
        'Si vous perdez votre application d’authentification, l’un de ces codes vous permet de vous connecter. Chacun ne sert qu’une fois. Copiez-les ou téléchargez-les maintenant : vous ne les reverrez plus.',
    copy: 'Copier',
    copyCodesFirst: 'Copiez ou téléchargez vos codes avant de continuer.',
    downloadFileName: 'ledgerra-codes-de-recuperation',
    recoveryCodes: 'Codes de récupération',
    scanCode: 'Scannez ce code avec votre application d’authentification',
    authenticatorAppSteps: 'N’importe quelle application d’authentification convient. Si vous ne pouvez pas scanner le code, saisissez-y cette clé :',
    openAuthenticatorApp: 'Ouvrez votre application d’authentification',
    enterCode: 'Saisissez ensuite les six chiffres qu’elle affiche.',
    enabledTitle: 'La double authentification est activée',
    enabledDescription: 'À chaque connexion, nous demandons aussi un code de votre application d’authentification.',
    successTitle: 'Votre compte est désormais mieux protégé',
    enterCodeToDisable: 'Saisissez un code de votre application d’authentification pour désactiver la double authentification.',
    requiredTitle: 'Configurez la double authentification',
    requiredDescription: 'Votre compte doit être protégé par un second code avant de continuer.',
    requiredByXero: 'Xero demande à toutes les personnes qui le connectent à un espace de travail de protéger leur compte par un second code.',
    setUp: 'Configurer',
};
