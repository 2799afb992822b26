import type {TranslationTable} from '../../types';

export const closeAccountPage: TranslationTable['closeAccountPage'] = {
    areYouSure: 'アカウントを完全に閉鎖しますか？',
    aboutToClose: ({login}) => `${login} を閉鎖しようとしています。`,
    closeAccount: 'アカウントを閉鎖',
    consequences: 'この操作は元に戻せません。チャット、経費、ワークスペースはすべて失われます。',
    defaultContactMethod: 'メールアドレスまたは電話番号',
    enterYourDefaultContactMethod: '上に表示されているメールアドレスまたは電話番号を入力してください。',
    offline: 'アカウントの閉鎖には接続が必要です。',
    reason: '閉鎖する理由をお聞かせください（任意）',
};
