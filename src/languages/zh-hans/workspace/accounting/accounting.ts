/*
 * Simplified Chinese text shared by the accounting connections. Messages that name a system
 * receive its internal connection name and look up the display name from CONST; nameConnection
 * adds generic wording for names the table lacks. Sync errors take another path, a switch over the
 * known names.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';

const {NAME, NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * Widened to plain string keys with possibly undefined values, so an arbitrary connection name can
 * be looked up and callers are made to handle a miss.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = NAME_USER_FRIENDLY;

/**
 * Reads well inside a sentence even for an unknown name, which becomes 此集成, "this integration".
 */
const nameConnection = (connectionName: string) => friendlyNames[connectionName] || '此集成';

export const accounting: TranslationTable['workspace']['accounting'] = {
    accounts: '科目表',
    autoSync: '自动同步',
    autoSyncDescription: ({connectionName}) => `Ledgerra 每天与 ${nameConnection(connectionName)} 同步。`,
    // Used as a standalone label, so a miss does not borrow the sentence wording of
    // nameConnection.
    connectionName: ({connectionName}) => friendlyNames[connectionName] ?? '',
    connectTitle: ({connectionName}) => `连接 ${nameConnection(connectionName)}`,
    connectPrompt: ({connectionName}) => `您确定要连接 ${nameConnection(connectionName)} 吗？这将移除所有现有的会计连接。`,
    disconnect: '断开连接',
    // Inserts connectionName as passed, without the display name lookup the neighbouring texts
    // use.
    enableContinuousReconciliation: ({connectionName, accountingAdvancedSettingsLink}) =>
        html`<muted-text-label>要使用持续对账，请为 ${connectionName} 开启<a href="${accountingAdvancedSettingsLink}">自动同步</a>。</muted-text-label>`,
    enterCredentials: '输入您的凭证',
    import: '导入',
    importAsCategory: '导入为类别',
    importTypes: {
        TAG: '导入为标签',
        REPORT_FIELD: '导入为报表字段',
        DEFAULT: '未导入',
        NONE: '未导入',
        NETSUITE_DEFAULT: 'NetSuite 员工默认值',
    },
    intacct: 'Sage Intacct',
    microsoftDynamics: 'Microsoft Dynamics',
    netsuite: 'NetSuite',
    notImported: '未导入',
    oracle: 'Oracle',
    qbd: 'QuickBooks Desktop',
    qbo: 'QuickBooks Online',
    reinstall: '重新安装连接器',
    sap: 'SAP',
    setup: '连接',
    syncNow: '立即同步',
    xero: 'Xero',
    // Each case returns a whole sentence; a system without its own case gets the general
    // integration message.
    syncError: ({connectionName}) => {
        switch (connectionName) {
            case NAME.QBO:
                return '无法连接到 QuickBooks Online';
            case NAME.XERO:
                return '无法连接到 Xero';
            case NAME.NETSUITE:
                return '无法连接到 NetSuite';
            case NAME.QBD:
                return '无法连接到 QuickBooks Desktop';
            default:
                return '无法连接到集成';
        }
    },
    // Both defaults let it be called without an argument or without a name.
    disconnectPrompt: ({connectionName = ''} = {}) => `您确定要断开与 ${nameConnection(connectionName)} 的连接吗？`,
};
