/*
 * Dutch wording for the short wait while submitted details are being checked.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: 'Een ogenblik',
    explanationLine: 'We controleren je gegevens. Je kunt zo verder.',
};
