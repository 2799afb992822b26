/*
 * Words the accounting connections in Japanese: connecting, importing, syncing and disconnecting.
 * Most functions receive a connection's internal name and look up its display name through the
 * shared table and helper declared first, so a new connection needs its display name in CONST.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The wider type lets any string be used as a key and makes the compiler treat a miss as
 * undefined.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;
/**
 * Uses || so that an empty display name also falls back to この連携, "this connection", keeping the
 * sentences below complete.
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || 'この連携';
export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: '勘定科目表',
    autoSync: '自動同期',
    autoSyncDescription: ({connectionName}) => `Ledgerra は毎日 ${nameConnection(connectionName)} と同期します。`,
    // Stands alone rather than in a sentence, so an unknown name gives an empty string instead of
    // the generic wording.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `${nameConnection(connectionName)} に接続`,
    connectPrompt: ({connectionName}) => `${nameConnection(connectionName)} に接続してもよろしいですか？既存の会計連携はすべて解除されます。`,
    disconnect: '接続を解除',
    // connectionName is printed as passed, without a lookup, so it should arrive as a display
    // name.
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>継続的な照合を有効にするには、${connectionName} の<a href="${accountingAdvancedSettingsLink}">自動同期</a>をオンにしてください。</muted-text-label>`,
    enterCredentials: '認証情報を入力',
    import: 'インポート',
    importAsCategory: 'カテゴリとしてインポート',
    importTypes: {
        TAG: 'タグとしてインポート',
        REPORT_FIELD: 'レポートフィールドとしてインポート',
        DEFAULT: 'インポートしない',
        NONE: 'インポートしない',
        NETSUITE_DEFAULT: 'NetSuite の従業員デフォルト',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: 'インポートしない',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: 'コネクタを再インストール',
    sap: 'SAP',
    setup: '接続',
    syncNow: '今すぐ同期',
    xero: 'Xero',
    // Names four connections explicitly; other names get the general message from the default
    // branch.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return 'QuickBooks Online に接続できません';
            case NAME.XERO:
                return 'Xero に接続できません';
            case NAME.NETSUITE:
                return 'NetSuite に接続できません';
            case NAME.QBD:
                return 'QuickBooks Desktop に接続できません';
            default:
                return '連携に接続できません';
        }
    },
    // Both defaults allow a call with no argument or without a name; a failed lookup then yields
    // the generic wording.
    disconnectPrompt: ({connectionName = ''} = {}) => `本当に${nameConnection(connectionName)}との連携を解除しますか？`,
};
