import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;
export const common: TranslationTable['workspace']['common'] = {
    accounting: '会計',
    authenticationError: (connectionName) => `認証エラーのため ${connectionName} に接続できません。`,
    categories: 'カテゴリ',
    createNewConnection: '新しい接続を作成',
    customField1: 'カスタムフィールド 1',
    customField2: 'カスタムフィールド 2',
    delete: 'ワークスペースを削除',
    distanceRates: '距離レート',
    duplicateWorkspace: 'ワークスペースを複製',
    exportIntegrationSelected: ({connectionName}) => `${nameConnection(connectionName)} にエクスポート`,
    goToWorkspace: 'ワークスペースへ移動',
    invoices: '請求書',
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} - 最終同期：${formattedDate}`,
    learnMore: '詳細を見る',
    markAsEntered: '手動入力済みとしてマーク',
    markAsExported: 'エクスポート済みとしてマーク',
    members: 'メンバー',
    notAuthorized: 'このページへのアクセス権がありません。このワークスペースに参加したい場合は、オーナーにメンバーとして追加してもらってください。',
    perDiem: '日当',
    planType: 'プランの種類',
    policyExpenseChatName: ({displayName}) => `${displayName} さんの経費`,
    profile: '概要',
    reportFields: 'レポートフィールド',
    reports: 'レポート',
    reuseExistingConnection: '既存の接続を再利用',
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return '管理者';
            case CONST.POLICY.ROLE.AUDITOR:
                return '監査担当者';
            default:
                return 'メンバー';
        }
    },
    rules: 'ルール',
    unavailable: '利用できないワークスペース',
    selected: () => ({one: '1件選択中', other: (count: number) => `${count}件選択中`}),
    setAsDefault: 'デフォルトのワークスペースに設定',
    subscription: 'サブスクリプション',
    tags: 'タグ',
    taxes: '税金',
    workflows: 'ワークフロー',
    workspace: 'ワークスペース',
    workspaceName: 'ワークスペース名',
    workspaceOwner: 'オーナー',
    workspaceType: 'ワークスペースの種類',
};
