/*
 * Simplified Chinese notice that a locked account prevents an action.
 */
import type {TranslationTable} from '../../types';

export const lockedAccount: TranslationTable['lockedAccount'] = {
    title: '账户已锁定',
    description: '由于您的账户已锁定，无法执行此操作。请联系 Dovetta 了解后续步骤。',
};
