/*
 * Supplies the Japanese wording for a user's status, when it clears, and the vacation delegate who
 * approves reports meanwhile.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The constants' values become the keys of timePeriods, so a period's value finds its label
 * directly.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;
export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: 'もっと後の時刻を選択してください。',
    clearAfter: '消去するタイミング',
    clearAfterText: 'ステータスをいつ終了しますか？',
    clearStatus: 'ステータスを消去',
    date: '日付',
    emoji: '絵文字を選択',
    message: 'メッセージ',
    status: 'ステータス',
    statusText: '今していることをほかの人に伝えましょう。名前の横に表示されます。',
    time: '時刻',
    timePeriods: {
        [NEVER]: '消去しない',
        [THIRTY_MINUTES]: '30分',
        [ONE_HOUR]: '1時間',
        [AFTER_TODAY]: '今日',
        [AFTER_WEEK]: '今週',
        [CUSTOM]: 'カスタム',
    },
    // The time is inserted as passed, so "15:00" reads "15:00 まで".
    untilTime: ({time}) => `${time} まで`,
    removeVacationDelegate: '休暇中の代理人を削除',
    vacationDelegate: '休暇中の代理人',
    vacationDelegateError: '休暇中の代理人の更新中にエラーが発生しました。',
    vacationDelegateHint: '不在中にあなたの代わりにレポートを承認する人です。',
    vacationDelegateText: 'ここで削除するまで、あなたの代わりを務めます。',
    vacationDelegateTitle: '休暇中の代理人を選択',
    // Warns about a side effect: going on sends mail to workspace admins, asking them to add this
    // person. It should therefore appear before the choice is saved.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `${nameOrEmail} さんを休暇中の代理人に指定しようとしていますが、まだあなたのすべてのワークスペースに参加していません。続けると、すべてのワークスペースの管理者に、この人を追加するよう依頼するメールが送信されます。`,
    vacationDelegateWarningTitle: '参加していないワークスペースがあります',
};
