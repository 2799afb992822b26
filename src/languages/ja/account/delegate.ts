/*
 * Supplies the Japanese wording for copilots, members who may act in another person's account. The
 * role name and its description are chosen by the same CONST.DELEGATE_ROLE values, and the
 * remaining functions insert a login or contact method into a sentence.
 */
import {CONST} from '@/CONST';
import {dedent} from '../../dedent';
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const delegate: TranslationTable['delegate'] = {
    switchAccount: 'アカウントを切り替え：',
    offlineTitle: 'オフラインです',
    offlinePrompt: '接続が回復すると、アカウントを切り替えられます。',
    copilotDelegatedAccess: 'コパイロット：代理アクセス',
    copilotDelegatedAccessDescription: 'ほかのメンバーがあなたのアカウントにアクセスできるようにします。',
    addCopilot: 'コパイロットを追加',
    membersCanAccessYourAccount: 'あなたのアカウントにアクセスできるメンバー：',
    youCanAccessTheseAccounts: 'あなたがアクセスできるアカウント：',
    // The default parameter lets this be called with no argument. A missing or unknown role ends
    // in the default case and gives an empty string, so nothing is shown instead of a raw value.
    role: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'フル';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return '制限付き';
            default:
                return '';
        }
    },
    genericError: '問題が発生しました。もう一度お試しください。',
    // Takes the delegator as a plain argument, not inside an object as the role functions do.
    onBehalfOfMessage: (delegator) => `${delegator} の代理で`,
    accessLevel: 'アクセスレベル',
    confirmCopilot: '新しいコパイロットの詳細を確認してください。',
    accessLevelDescription: 'コパイロットに許可する操作を選択してください。どちらのレベルでも、すべてのチャットと経費を閲覧できます。',
    // Must cover the same roles as the role function above: a new level added to only one of them
    // would show a name without a description, or the reverse.
    roleDescription: ({role} = {}) => {
        switch (role) {
            case CONST.DELEGATE_ROLE.ALL:
                return 'ほかのメンバーが、あなたに代わってアカウントのすべての操作を行えるようにします。チャット、提出、承認、支払い、設定の変更などが含まれます。';
            case CONST.DELEGATE_ROLE.SUBMITTER:
                return 'ほかのメンバーが、あなたに代わってアカウントのほとんどの操作を行えるようにします。承認、支払い、却下、保留は含まれません。';
            default:
                return '';
        }
    },
    removeCopilot: 'コパイロットを削除',
    removeCopilotConfirmation: 'このコパイロットを削除してもよろしいですか？',
    changeAccessLevel: 'アクセスレベルを変更',
    makeSureItIsYou: 'ご本人であることを確認',
    // For adding a copilot; enterMagicCodeUpdate is the counterpart for changing an existing one.
    enterMagicCode: ({contactMethod}) => `コパイロットを追加するには、${contactMethod} に送信されたマジックコードを入力してください。1～2分で届きます。`,
    enterMagicCodeUpdate: ({contactMethod}) => `${contactMethod} に送信されたマジックコードを入力して、コパイロットを更新してください。`,
    notAllowed: '少々お待ちください…',
    noAccessMessage: dedent(`
        コパイロットとしては、このページにアクセスできません。申し訳ありません！
    `),
    // The argument is the account owner's email, not the copilot's, because the sentence names
    // whose copilot the reader is.
    notAllowedMessage: (accountOwnerEmail) =>
        html`${accountOwnerEmail} の<a href="${CONST.DELEGATE_ROLE_AUXORA_ARTICLE_LINK}">コパイロット</a>として、この操作を行う権限がありません。申し訳ありません！`,
    // The text says the reader is already back in their own account, so it fits only after that
    // switch.
    accessEnded: (login: string) => `${login}のアカウントにはアクセスできなくなりました。ご自身のアカウントに戻りました。`,
    copilotAccess: 'コパイロットアクセス',
};
