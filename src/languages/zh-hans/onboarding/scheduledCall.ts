/*
 * Simplified Chinese text for booking, confirming and cancelling a call. The meeting length is
 * fixed text of 30 minutes, not a parameter.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const scheduledCall: TranslationTable['scheduledCall'] = {
    book: {
        title: '预约通话',
        description: '选择适合您的时间。',
        // Goes through the html tag because the date lands inside markup; timezone below builds
        // plain text instead.
        slots: ({date}) => html`<muted-text><strong>${date}</strong> 的可用时间</muted-text>`,
    },
    confirmation: {
        title: '确认通话',
        description: '请核对详细信息。确认后，我们会向您发送邀请。',
        setupSpecialist: '您的设置专员',
        meetingLength: '会议时长',
        dateTime: '日期和时间',
        minutes: '30 分钟',
    },
    noTimes: '目前没有可预约的时间。请明天再试。',
    timezone: ({timezone}) => `以下为 ${timezone} 时间`,
    confirm: '确认',
    reschedule: '重新安排',
    cancel: '取消通话',
    callScheduled: '通话已预约',
};
