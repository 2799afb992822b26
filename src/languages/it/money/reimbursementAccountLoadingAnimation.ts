/*
 * Gives the short Italian message for the pause while the user's details are checked.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: 'Un momento',
    explanationLine: 'Stiamo controllando i tuoi dati. Tra un attimo puoi continuare.',
};
