/*
 * Reassures the user while the details of a reimbursement account are being checked.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: 'Um momento',
    explanationLine: 'Estamos verificando suas informações. Você poderá continuar em instantes.',
};
