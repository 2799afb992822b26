/*
 * Supplies the Japanese wording for the survey shown before a user switches to Ledgerra Classic. A
 * chosen reason leads to a follow-up question: reasons and prompts are keyed by the same
 * CONST.EXIT_SURVEY.REASONS values, so one value finds both texts. Benefits are keyed by constants
 * in the same way.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Adding a reason means adding an entry to both reasons and prompts. For example,
 * FEATURE_NOT_AVAILABLE labels the choice as a missing feature in one and asks which feature is
 * needed in the other.
 */
export const exitSurvey: TranslationTable['exitSurvey'] = {
    header: '切り替える前に',
    reasonPage: {
        title: '切り替える理由は何ですか？',
        subtitle: 'Ledgerra Classic に戻る理由をお聞かせください。',
    },
    reasons: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'Ledgerra Classic にしかない機能が必要です。',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: 'New Ledgerra の使い方がわかりません。',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'New Ledgerra の使い方はわかりますが、Ledgerra Classic のほうが好みです。',
    },
    prompts: {
        [CONST.EXIT_SURVEY.REASONS.FEATURE_NOT_AVAILABLE]: 'New Ledgerra にどのような機能が必要ですか？',
        [CONST.EXIT_SURVEY.REASONS.DONT_UNDERSTAND]: '何をしようとしていますか？',
        [CONST.EXIT_SURVEY.REASONS.PREFER_CLASSIC]: 'Ledgerra Classic のほうがよい理由をお聞かせください',
    },
    responsePlaceholder: 'ご回答',
    thankYou: 'ご意見ありがとうございます！',
    thankYouSubtitle: 'いただいた回答は、New Ledgerra の改善に役立てます。',
    goToLedgerraClassic: 'Ledgerra Classic に切り替える',
    offlineTitle: '接続がありません',
    offline:
        'Ledgerra Classic にはインターネット接続が必要ですが、現在オフラインのようです。New Ledgerra は接続がなくても使えますので、オンラインに戻るまでこのままご利用ください。',
    quickTip: 'ヒント',
    quickTipSubTitle: `${CONST.LEDGERRA_URL} を開くと、Ledgerra Classic に直接アクセスできます。ブックマークしておくと便利です！`,
    bookACall: '通話を予約',
    bookACallTitle: '担当チームと話してみませんか？',
    benefits: {
        [CONST.EXIT_SURVEY.BENEFIT.CHATTING_DIRECTLY]: '経費やレポート上で直接チャットする',
        [CONST.EXIT_SURVEY.BENEFIT.EVERYTHING_MOBILE]: 'スマートフォンですべてを行う',
        [CONST.EXIT_SURVEY.BENEFIT.TRAVEL_EXPENSE]: 'チャットの速さで出張を予約し、経費にする',
    },
    bookACallTextTop: 'Ledgerra Classic ではできないこと：',
    bookACallTextBottom: '足りないと感じることを教えてください。すでに実現できる方法があるかもしれません。',
    takeMeToLedgerraClassic: 'Ledgerra Classic に移動',
};
