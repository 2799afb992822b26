import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'アカウントを完全に閉鎖しますか？',
    aboutToClose: ({login}) => `${login} を閉鎖しようとしています。`,
    closeAccount: 'アカウントを閉鎖',
    consequences: 'この操作は元に戻せません。チャット、経費、ワークスペースはすべて失われます。',
    defaultContactMethod: 'デフォルトの連絡方法',
    enterYourDefaultContactMethod: 'アカウントを閉鎖するには、デフォルトの連絡方法を入力してください。',
    offline: 'アカウントの閉鎖には接続が必要です。',
    reason: '閉鎖する理由をお聞かせください（任意）',
};
