/*
 * Gives the Chinese words used across workspace pages and turns the internal name of an accounting
 * connection into a readable one. The export and last sync texts pass their connection name
 * through nameConnection; authenticationError inserts it unchanged.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';

/**
 * The wider type allows a lookup with any string and admits that it may find nothing.
 * nameConnection then falls back to the name it was given, so an unlisted connection still shows
 * some text.
 */
const friendlyNames: Readonly<Record<string, string | undefined>> = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
/** The name of an accounting connection as people know it. */
export const nameConnection = (connectionName: string) => friendlyNames[connectionName] ?? connectionName;

export const common: TranslationTable['workspace']['common'] = {
    accounting: '会计',
    authenticationError: (connectionName) => `由于身份验证错误，无法连接到 ${connectionName}。`,
    categories: '类别',
    createNewConnection: '创建新连接',
    customField1: '自定义字段 1',
    customField2: '自定义字段 2',
    delete: '删除工作区',
    distanceRates: '距离费率',
    duplicateWorkspace: '复制工作区',
    exportIntegrationSelected: ({connectionName}) => `导出到 ${nameConnection(connectionName)}`,
    goToWorkspace: '前往工作区',
    invoices: '发票',
    lastSyncDate: ({connectionName, formattedDate}) => `${nameConnection(connectionName)} - 上次同步：${formattedDate}`,
    learnMore: '了解更多',
    markAsEntered: '标记为已手动输入',
    markAsExported: '标记为已导出',
    members: '成员',
    notAuthorized: '您无权访问此页面。如果您想加入此工作区，请让其所有者将您添加为成员。',
    perDiem: '每日津贴',
    planType: '方案类型',
    policyExpenseChatName: ({displayName}) => `${displayName} 的费用`,
    profile: '概览',
    reportFields: '报表字段',
    reports: '报表',
    reuseExistingConnection: '重复使用现有连接',
    // The default lets this be called with no argument. A missing or unlisted role ends in the
    // default branch and reads 成员, so a new role shows as a plain member until it gets a case.
    roleName: ({role} = {}) => {
        switch (role) {
            case CONST.POLICY.ROLE.ADMIN:
                return '管理员';
            case CONST.POLICY.ROLE.AUDITOR:
                return '审核员';
            default:
                return '成员';
        }
    },
    rules: '规则',
    unavailable: '不可用的工作区',
    // Here the other form is itself a function that takes the count later: 4 gives 已选择 4 项.
    selected: () => ({one: '已选择 1 项', other: (count) => `已选择 ${count} 项`}),
    setAsDefault: '设为默认工作区',
    subscription: '订阅',
    tags: '标签',
    taxes: '税费',
    workflows: '工作流',
    workspace: '工作区',
    workspaceName: '工作区名称',
    workspaceOwner: '所有者',
    workspaceType: '工作区类型',
};
