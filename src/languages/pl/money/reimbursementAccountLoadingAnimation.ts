/*
 * Shows in Polish that the details are being checked and asks for a moment's patience.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: 'Chwileczkę',
    explanationLine: 'Sprawdzamy Twoje informacje. Za moment możesz kontynuować.',
};
