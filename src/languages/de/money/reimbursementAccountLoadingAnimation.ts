/*
 * Two fixed German lines for the short wait while details are checked.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: 'Einen Moment',
    explanationLine: 'Wir prüfen deine Angaben. Es geht gleich weiter.',
};
