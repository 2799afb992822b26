/*
 * Supplies the Japanese notice that refuses an action to someone signed in as support.
 */
import type {TranslationTable} from '../../types';

export const tendaraNoAccess: TranslationTable['tendaraNoAccess'] = {
    title: '少々お待ちください…',
    // The command is printed unchanged in brackets.
    descriptionWithCommand: ({command}) =>
        `サポートとしてログインしている場合、この操作は許可されていません（コマンド：${command}）。この操作を行えるのはアカウントの所有者のみです。`,
};
