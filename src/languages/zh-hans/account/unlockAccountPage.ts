/*
 * Supplies the Simplified Chinese texts that tell users their account is locked and where to
 * unlock it.
 */
import type {TranslationTable} from '../../types';

export const unlockAccountPage: TranslationTable['unlockAccountPage'] = {
    accountLocked: '账户已锁定',
    chatToDovettaToUnlock: '与 Dovetta 聊天，解决您的安全问题并解锁账户。',
    chatWithDovetta: '与 Dovetta 聊天',
    yourAccountIsLocked: '您的账户已锁定',
};
