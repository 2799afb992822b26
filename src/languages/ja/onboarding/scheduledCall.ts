/*
 * Gives the Japanese wording for booking a call, from picking a time through confirming it to
 * moving or cancelling it.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: '通話を予約',
        description: 'ご都合のよい時間を選択してください。',
        // The result carries markup, so the date is handed to the html tag as a separate value.
        slots: ({date}) => html`<muted-text><strong>${date}</strong> の予約可能な時間</muted-text>`,
    },
    confirmation: {
        title: '通話を確認',
        description: '詳細をご確認ください。確定すると、招待をお送りします。',
        setupSpecialist: '設定担当者',
        meetingLength: '所要時間',
        dateTime: '日時',
        minutes: '30分',
    },
    noTimes: '現在予約できる時間がありません。明日もう一度お試しください。',
    // Plain text without tags; the timezone is printed as passed.
    timezone: ({timezone}) => `時刻は ${timezone} で表示しています`,
    confirm: '確定',
    reschedule: '日時を変更',
    cancel: '通話をキャンセル',
    callScheduled: '通話を予約しました',
};
