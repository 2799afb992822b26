/*
 * Supplies the French texts for entering a magic code, with the switch between two-factor and
 * recovery codes.
 */
import type {TranslationTable} from '../../types';

export const validateCodeForm: TranslationTable['validateCodeForm'] = {
    error: {
        incorrectMagicCode: 'Code magique incorrect ou non valide. Réessayez ou demandez un nouveau code.',
        pleaseFillMagicCode: 'Veuillez saisir votre code magique.',
        pleaseFillTwoFactorAuth: 'Veuillez saisir votre code de double authentification.',
    },
    magicCode: 'Code magique',
    magicCodeNotReceived: 'Vous n’avez pas reçu de code magique ?',
    newCodeSent: 'Nouveau code magique envoyé !',
    // Serves as the label while the user waits. The time follows "dans" directly, so it must be
    // readable by itself, as in "dans 00:30".
    requestNewCode: ({timeRemaining}) => `Demander un nouveau code dans ${timeRemaining}`,
    signIn: 'Se connecter',
    twoFactorCode: 'Code à deux facteurs',
    useRecoveryCode: 'Utiliser un code de récupération',
    useTwoFactorCode: 'Utiliser un code à deux facteurs',
    verify: 'Vérifier',
};
