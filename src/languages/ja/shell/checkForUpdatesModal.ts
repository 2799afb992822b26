/*
 * Words the three outcomes of an update check: one found, none found, or the check failed.
 */
import type {TranslationTable} from '../../types';

export const checkForUpdatesModal: TranslationTable['checkForUpdatesModal'] = {
    available: {
        title: '更新があります',
        // When isSilentUpdating is true, the second sentence, which promises a notice, is left
        // out.
        message: ({isSilentUpdating}) => `新しいバージョンがまもなく利用可能になります。${isSilentUpdating ? '' : '更新の準備ができたらお知らせします。'}`,
        soundsGood: 'わかりました',
    },
    notAvailable: {
        title: '更新はありません',
        message: '現在利用できる更新はありません。後でもう一度ご確認ください。',
        okay: 'OK',
    },
    error: {
        title: '更新の確認に失敗しました',
        message: '更新を確認できませんでした。しばらくしてからもう一度お試しください。',
    },
};
