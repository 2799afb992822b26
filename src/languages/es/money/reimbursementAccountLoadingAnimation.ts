/*
 * Spanish texts for the short wait while the member's information is being checked.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: 'Un momento',
    explanationLine: 'Estamos comprobando tu información. Podrás continuar enseguida.',
};
