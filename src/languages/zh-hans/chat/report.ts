/*
 * Supplies the Simplified Chinese texts for reports: the actions recorded in their history, errors
 * and the first steps of a new report. Most action texts are functions that insert names and
 * values into a fixed sentence. Texts with links go through the html tag, and the automatic export
 * text first passes its label through nameExport, which borrows wording from the export
 * translations.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

type Label = {label: string};
/** Exports into files are named by what they hold, all others by the system. */
const nameExport = ({label}: Label) => {
    // The two file exports arrive under fixed labels, which are replaced by translated names;
    // matching is exact.
    switch (label) {
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        default:
            // A label that matches neither constant is shown unchanged, so the name of an
            // accounting system stays as it is.
            return label;
    }
};

export const report: TranslationTable['report'] = {
    actions: {
        error: {
            invalidCredentials: '凭证无效，请检查您的连接配置。',
        },
        type: {
            // The role is joined without spaces, which suits a Chinese role name: Li and 管理员 give
            // "将 Li 添加为管理员". It should therefore arrive translated.
            addEmployee: (email, role) => `将 ${email} 添加为${role}`,
            addedConnection: ({connectionName}) => `已连接到 ${connectionName}`,
            changeField: ({oldValue, newValue, fieldName}) => `将 ${fieldName} 更改为“${newValue}”（之前为“${oldValue}”）`,
            changeFieldEmpty: ({newValue, fieldName}) => `将 ${fieldName} 设置为“${newValue}”`,
            // The bracket with the former workspace is left out when its name is missing or empty.
            changeReportPolicy: (toPolicyName, fromPolicyName) => `将工作区更改为 ${toPolicyName}${fromPolicyName ? `（之前为 ${fromPolicyName}）` : ''}`,
            exportedToCSV: '已导出为 CSV',
            exportedToIntegration: {
                // Hands over the whole object because nameExport destructures it itself.
                automatic: (label) => `已导出到 ${nameExport(label)}`,
                // Stops in the middle of a sentence at 依据, which automaticActionTwo completes, so
                // the pieces must be reworded together.
                automaticActionOne: ({label}) => `已导出到 ${label}，依据`,
                automaticActionTwo: '会计设置',
                automaticActionThree: '并成功为以下费用创建记录：',
                manual: ({label}) => `将此报表标记为已手动导出到 ${label}。`,
                nonReimbursableLink: '公司卡费用。',
                pending: ({label}) => `已开始将此报表导出到 ${label}…`,
                reimburseableLink: '自付费用',
            },
            // The quoted error is optional, but the link to the workspace settings is part of the
            // sentence in both cases.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`与 ${label} 同步时出现问题${errorMessage ? `（“${errorMessage}”）` : ''}。请在<a href="${workspaceAccountingLink}">工作区设置</a>中解决该问题。`,
            // The link needs both its text and its address; if either is missing, the error is
            // quoted alone.
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`未能将此报表导出到 ${label}（“${errorMessage} <a href="${linkURL}">${linkText}</a>”）`
                    : html`未能将此报表导出到 ${label}（“${errorMessage}”）`,
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} 离开了工作区`,
            managerAttachReceipt: '添加了一张收据',
            managerDetachReceipt: '移除了一张收据',
            // Currency and amount are joined without a space: USD and 12.00 give "USD12.00".
            markedReimbursedFromIntegration: ({amount, currency}) => `已通过集成支付 ${currency}${amount}`,
            outdatedBankAccount: '由于付款人的银行账户出现问题，无法处理付款',
            reimbursementACHBounce: '由于银行账户出现问题，无法处理付款',
            reimbursementACHCancelled: '取消了付款',
            reimbursementAccountChanged: '由于付款人更换了银行账户，无法处理付款',
            reimbursementDelayed: '已处理付款，但还需要 1-2 个工作日',
            removeMember: (email, role) => `移除了${role} ${email}`,
            removedConnection: ({connectionName}) => `已断开与 ${connectionName} 的连接`,
            selectedForRandomAudit: '已被随机选中接受审查',
            selectedForRandomAuditMarkdown: `已被[随机选中](${CONST.NEWHELP_URL})接受审查`,
            share: ({to}) => `邀请了成员 ${to}`,
            takeControl: '接管了审批',
            unshare: ({to}) => `移除了成员 ${to}`,
            updateRole: ({email, currentRole, newRole}) => `将 ${email} 的角色更新为${newRole}（之前为${currentRole}）`,
            updatedCustomField1: ({email, previousValue, newValue}) => {
                // Removal is tested first, so an empty new value is never reported as a change to
                // nothing.
                if (!newValue) {
                    return `已移除 ${email} 的自定义字段 1（原为“${previousValue}”）`;
                }
                // With a new value present, the old one decides the wording: A to B reads as a
                // change, while nothing to B reads as an addition.
                return previousValue
                    ? `将 ${email} 的自定义字段 1 更改为“${newValue}”（之前为“${previousValue}”）`
                    : `已将“${newValue}”添加到 ${email} 的自定义字段 1`;
            },
            updatedCustomField2: ({email, previousValue, newValue}) => {
                // Follows the same order as field 1: removal, then change, then addition.
                if (!newValue) {
                    return `已移除 ${email} 的自定义字段 2（原为“${previousValue}”）`;
                }
                return previousValue
                    ? `将 ${email} 的自定义字段 2 更改为“${newValue}”（之前为“${previousValue}”）`
                    : `已将 “${newValue}” 添加到 ${email} 的自定义字段 2`;
            },
        },
    },
    connectionSettings: '连接设置',
    genericAddCommentFailureMessage: '发布评论时出现意外错误。请稍后重试。',
    genericCreateReportFailureMessage: '创建此聊天时出现意外错误。请稍后重试。',
    genericUpdateReportFieldFailureMessage: '更新字段时出现意外错误。请稍后重试。',
    genericUpdateReportNameEditFailureMessage: '重命名报表时出现意外错误。请稍后重试。',
    newReport: {
        chooseWorkspace: '为此报表选择工作区。',
        createExpense: '创建费用',
        createReport: '创建报表',
    },
    noActivityYet: '还没有任何活动',
};
