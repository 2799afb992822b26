/*
 * Gives the French words shown during a short wait while details are checked.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: 'Un instant',
    explanationLine: 'Nous vérifions vos informations. Vous pourrez continuer dans un instant.',
};
