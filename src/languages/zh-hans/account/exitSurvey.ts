/*
 * Simplified Chinese texts for the survey shown before a user switches back to Ledgerra Classic.
 * The user's reason selects both an answer label and a follow-up question, and a separate list
 * names what would be missed.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * `reasons` and `prompts` use the same three keys from CONST, so one chosen reason finds its text
 * in both; for example, PREFER_CLASSIC leads to the question why Classic is preferred. A new
 * reason needs an entry in each. `quickTipSubTitle` reads its address from CONST at load and so
 * needs no arguments.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: '在您离开之前',
    reasonPage: {
        title: '您为什么要切换？',
        subtitle: '请告诉我们您想返回 Ledgerra Classic 的原因。',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: '我需要一个只有在 Ledgerra Classic 中才提供的功能。',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: '我不明白如何使用 New Ledgerra。',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: '我明白如何使用 New Ledgerra，但我更喜欢 Ledgerra Classic。',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: '你在新版 Ledgerra 中需要但尚未提供的功能是什么？',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: '你想要做什么？',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: '你为什么更喜欢使用 Ledgerra Classic？',
    },
    responsePlaceholder: '您的回答',
    thankYou: '感谢您的反馈！',
    thankYouSubtitle: '您的回答有助于我们改进 New Ledgerra。',
    goToLedgerraClassic: '切换到 Ledgerra 经典版',
    offlineTitle: '没有网络连接',
    offline: '您似乎已离线。很遗憾，Ledgerra Classic 无法离线使用，但 New Ledgerra 支持离线使用。如果您更倾向于使用 Ledgerra Classic，请在连接到互联网后重试。',
    quickTip: '小提示',
    quickTipSubTitle: `您可以访问 ${CONST.LEDGERRA_URL} 直接前往 Ledgerra Classic。将其加入书签，方便下次使用！`,
    bookACall: '预约通话',
    bookACallTitle: '想与我们的团队聊聊吗？',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: '在费用和报表上直接聊天',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: '能够在手机上完成所有操作',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: '以聊天般的速度处理差旅和报销',
    },
    bookACallTextTop: '如果切换到 Ledgerra 经典版，您将会错过：',
    bookACallTextBottom: '告诉我们您觉得这里缺少什么。也许已经有办法实现。',
    takeMeToLedgerraClassic: '带我前往 Ledgerra Classic',
};
