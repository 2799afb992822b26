/*
 * Supplies the Japanese wording for closing an account: the warning, the typed confirmation and
 * the reasons why it can't be closed yet. Amounts and names are inserted exactly as passed, so a
 * caller supplies them ready to display.
 */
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
    // Money the user still holds, unlike waitingForYou, where the money has not been received yet.
    inWallet: ({amount}) => `ウォレットに${amount}残っています。先に銀行口座へ振り込んでください。`,
    onlyYouRun: ({name}) => `${name}を管理できる人がほかにいません。先にほかの人を管理者にするか、ワークスペースを削除してください。`,
    owedByYou: ({amount}) => `まだ${amount}の支払いが残っています。`,
    owedToYou: ({amount}) => `まだ${amount}を受け取っていません。`,
    unpaidBill: ({amount}) => `サブスクリプションの料金${amount}が未払いです。`,
    waitingForYou: ({amount}) => `${amount}の受け取りが保留されています。先に銀行口座を追加するか、ウォレットを有効にしてください。`,
};
