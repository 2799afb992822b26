/*
 * Lists the ways to get help in Japanese: chat, calls, help articles, a webinar and onboarding
 * support.
 */
import type {TranslationTable} from '../../types';

export const getAssistancePage: TranslationTable['getAssistancePage'] = {
    title: 'サポートを受ける',
    subtitle: 'どのようなお手伝いが必要ですか？',
    description: '次の中から選択してください：',
    chatWithDovetta: 'Dovetta とチャット',
    scheduleSetupCall: '設定サポートの通話を予約',
    scheduleACall: '通話を予約',
    questionMarkButtonTooltip: '担当チームのサポートを受ける',
    exploreHelpDocs: 'ヘルプ記事を見る',
    registerForWebinar: 'ウェビナーに登録',
    onboardingHelp: '導入サポート',
};
