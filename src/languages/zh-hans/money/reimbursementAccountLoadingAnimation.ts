/*
 * Gives the Chinese texts for the wait while information is checked.
 */
import type {TranslationTable} from '../../types';

export const reimbursementAccountLoadingAnimation: TranslationTable['reimbursementAccountLoadingAnimation'] = {
    oneMoment: '请稍候',
    explanationLine: '我们正在核对您的信息，您马上就可以继续。',
};
