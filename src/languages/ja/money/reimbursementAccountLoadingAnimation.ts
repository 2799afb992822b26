/*
 * Gives the Japanese waiting text shown while account information is being checked.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: '少々お待ちください',
    explanationLine: '情報を確認しています。まもなく続けられます。',
};
