/*
 * Builds the Chinese history lines for changes to a workspace, such as tags, taxes, rates,
 * approvers and limits. Most entries fill one template from their arguments; where a value can be
 * new, changed or removed, an entry first tests the old and new values and picks a different
 * sentence. Small helpers write the shared parts: the "previously" note, an approver's name, the
 * words for on and off, and a joined list of names. No state is kept, so each result depends only
 * on its arguments and the fixed feature names.
 */
import type {TranslationTable} from '../../types';

/**
 * Shared by the two entries about whom members submit to. wasDefaultApprover can be set without
 * previousApprover, so the two are tested separately.
 */
type ApproverUpdate = {members: string; approver: string; previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * Partial makes a lookup possibly undefined to the type checker, which is why the reader of this
 * table must supply a fallback.
 */
const FEATURES: Readonly<Partial<Record<string, string>>> = {
    categories: '个类别',
    tags: '个标签',
    workflows: '个工作流',
    'distance rates': '距离费率',
    accounting: '会计',
    'Ledgerra Cards': 'Ledgerra 卡',
    'company cards': '张公司卡',
    invoicing: '发票开具',
    'per diem': '每日津贴',
    'receipt partners': '收据合作伙伴',
    rules: '条规则',
    'tax tracking': '税务跟踪',
    'report fields': '报表字段',
    travel: '差旅',
};

/**
 * Tests for undefined and the empty string rather than for falsiness, so a previous amount of 0 is
 * still reported: previously(0) gives （之前为 0）.
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : `（之前为 ${value}）`);
/**
 * Takes strings only, so a plain truthiness test is enough: a missing or empty old value leaves
 * the note out. Use this one when the new value is quoted too.
 */
const previouslyQuoted = (value?: string) => (value ? `（之前为“${value}”）` : '');
/**
 * Falls back to the bare email when the name is missing or empty, so no empty name stands before
 * the brackets.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);
const switched = (isEnabled: boolean) => (isEnabled ? '启用' : '禁用');

/**
 * The default flag decides first, because a former default approver is worth naming as such even
 * when no name was passed. Without flag or name the result is empty, and the sentence ends with no
 * note.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    if (wasDefaultApprover) {
        return previousApprover ? `(之前的默认审批人 ${previousApprover})` : '（之前的默认审批人）';
    }
    return previousApprover ? `（之前为 ${previousApprover}）` : '';
};

/**
 * Puts 和 before the last name only: A, B and C become "A, B和C". One name is returned as it is, and
 * an empty list gives an empty string through the fallback on the line below.
 */
function joinNames(names: readonly string[]): string {
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')}和${last}` : last;
}

/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions: TranslationTable['workspaceActions'] = {
    // The arguments are positional here and in deleteApprovalRule: email first, then the name,
    // which may be undefined. Keep the order the same in both.
    addApprovalRule: (approverEmail, approverName, field, name) => `将 ${nameApprover(approverEmail, approverName)} 添加为${field}“${name}”的审批人`,
    addTag: ({tagListName, tagName}) => `将标签“${tagName}”添加到列表“${tagListName}”`,
    addTax: ({taxName}) => `添加了税项“${taxName}”`,
    addedReportField: (fieldType, fieldName) => `添加了${fieldType}报表字段“${fieldName}”`,
    addedReportFieldOption: ({fieldName, optionName}) => `将选项“${optionName}”添加到报表字段“${fieldName}”`,
    // The note about the old approver disappears when previousApprover is undefined or empty, so a
    // first default approver reads as a plain change.
    changedDefaultApprover: ({newApprover, previousApprover}) => `将默认审批人更改为 ${newApprover}${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) => `移除了${field}“${name}”的审批人 ${nameApprover(approverEmail, approverName)}`,
    deleteMultipleTags: ({count, tagListName}) => `从列表“${tagListName}”中移除了 ${count} 个标签`,
    deleteReportField: (fieldType, fieldName) => `移除了${fieldType}报表字段“${fieldName}”`,
    deleteTag: ({tagListName, tagName}) => `从列表“${tagListName}”中移除了标签“${tagName}”`,
    deleteTax: ({taxName}) => `移除了税项“${taxName}”`,
    // Only the old role is inserted; the new one is fixed in the text as 成员, so this entry suits a
    // demotion to that role alone.
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `将您在 ${policyName} 中的角色从${oldRole}更新为成员。除您自己的聊天外，您已从所有提交人的费用聊天中移除。`,
    preventSelfApproval: ({oldValue, newValue}) => `将“禁止自我审批”更改为“${newValue}”${previouslyQuoted(oldValue)}`,
    // Writes its own note instead of calling previously, because the old value is someone reports
    // were forwarded to and needs a different verb.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        `将 ${approver} 的审批流程更改为不再转发已批准的报表${previousForwardsTo ? `（之前转发给 ${previousForwardsTo}）` : ''}`,
    removedReportFieldOption: ({fieldName, optionName}) => `从报表字段“${fieldName}”中移除了选项“${optionName}”`,
    renamedWorkspaceNameAction: ({oldName, newName}) => `将此工作区的名称更改为“${newName}”（之前为“${oldName}”）`,
    updateApprovalMode: ({newValue, oldValue}) => `将审批模式更改为“${newValue}”${previouslyQuoted(oldValue)}`,
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `将${customUnitName}的${updatedField}更改为“${newValue}”${previouslyQuoted(oldValue)}`,
    updateCustomUnitTaxEnabled: ({newValue}) => `${switched(newValue)}了距离费率的税务跟踪`,
    updateDefaultBillable: ({oldValue, newValue}) => `将“向客户计费”更改为“${newValue}”${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `将“报销费用”更改为“${newValue}”${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAge: ({oldValue, newValue}) => `将“费用最长期限（天）”更改为“${newValue}”${previouslyQuoted(oldValue)}`,
    // Amounts stand without quotation marks and therefore pair with previously; the entries that
    // quote their new value pair with previouslyQuoted.
    updateMaxExpenseAmount: ({oldValue, newValue}) => `将费用最高金额更改为 ${newValue}${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => `将需要收据的金额下限更改为 ${newValue}${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) => `将每月提交报表的日期更改为“${newValue}”${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `${switched(enabled)}了报销付款`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `将报表字段“${fieldName}”的默认值设置为“${defaultValue}”`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) => `${switched(optionEnabled)}了报表字段“${fieldName}”的选项“${optionName}”`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `${switched(enabled)}了列表“${tagListName}”中的标签“${tagName}”`,
    updateTagName: ({tagListName, newName, oldName}) => `将列表“${tagListName}”中的标签“${oldName}”重命名为“${newName}”`,
    // An empty or missing old description selects the "set" wording. In the other branch the old
    // text is known to be non-empty, so the note is sure to appear.
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription ? `将此工作区的描述更改为“${newDescription}”${previouslyQuoted(oldDescription)}` : `将此工作区的描述设置为“${newDescription}”`,
    // Rates arrive as fractions and are shown as whole percentages: 0.25 becomes 25%. Rounding
    // also hides floating-point residue, as 0.07 * 100 is slightly more than 7 in JavaScript.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `将随机审查的报表比例更改为 ${Math.round(newAuditRate * 100)}%（之前为 ${Math.round(oldAuditRate * 100)}%）`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `将${customUnitName}费率“${customUnitRateName}”更改为 ${newValue}${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) => `${switched(newValue)}了${customUnitName}费率“${customUnitRateName}”`,
    // Compares with undefined so that a previous position of 0 would still be shown; a truthiness
    // test would drop it.
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `将${customUnitName}费率“${customUnitRateName}”移至第 ${newValue} 位${oldValue === undefined ? '' : `（之前为第 ${oldValue} 位）`}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) => `将报表需要手动审批的金额下限更改为 ${newLimit}${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) => `将提交频率更改为“${newFrequency}”${previouslyQuoted(oldFrequency)}`,
    // Without a previous recipient the note says that reports used to be finally approved at this
    // approver, since nobody came after them in the chain.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        previousForwardsTo
            ? `将${approver}的审批流程更改为把已批准的报表转发给${forwardsTo}（之前转发给${previousForwardsTo}）`
            : `将为${approver}的审批流程更改为将已批准的报告转发给${forwardsTo}（之前为最终批准的报告）`,
    // Takes the whole update instead of destructuring it, because describePreviousApprover needs
    // two more of its fields.
    changedSubmitsToApprover: (update) => `已将${update.members}的审批流程更改为向${update.approver}提交报销单${describePreviousApprover(update)}`,
    // The default approver may be unnamed, in which case the sentence just says "the default
    // approver". The note on the previous approver is added after either wording.
    changedSubmitsToDefault: (update) =>
        `${
            update.approver
                ? `已更改 ${update.members} 的审批流程，使其将报销单提交给默认审批人 ${update.approver}`
                : `已将${update.members}的审批流程更改为将报销单提交给默认审批人`
        }${describePreviousApprover(update)}`,
    // The names are joined once and used in both plural forms. The forms are plain strings because
    // nothing in them depends on a count.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinNames(submittersNames);
        return {
            one: `已将你从 ${names} 的审批流程和报销聊天中移除。你之前提交的报表仍可在你的收件箱中供审批使用。`,
            other: `已将你从${names}的审批流程和报销聊天中移除。先前提交的报表仍可在你的收件箱中进行审批。`,
        };
    },
    // Old and new approvers both pass through nameApprover, so each falls back to its email
    // independently of the other.
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `将${field}“${name}”的审批人更改为${nameApprover(newApproverEmail, newApproverName)}（之前为${nameApprover(oldApproverEmail, oldApproverName)}）`,
    // Chooses between adding, changing and removing. No old value means added; an old value with a
    // new one means changed; an old value alone means removed. From 4000 to 4100 the sentence
    // names both, from 4000 to empty only the 4000.
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `已将总账代码 "${newValue}" 添加到类别 "${categoryName}"`;
        }
        return newValue
            ? `已将“${categoryName}”类别的总账代码更改为“${newValue}”（之前为“${oldValue}”）`
            : `已从类别“${categoryName}”中移除总账代码“${oldValue}”`;
    },
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue ? `将“${categoryName}”类别的费用限额类型更改为 ${newValue}（之前为 ${oldValue}）` : `已为类别“${categoryName}”添加费用限额类型：${newValue}`,
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue ? `将“${categoryName}”类别的收据要求更改为 ${newValue}（之前为 ${oldValue}）` : `已将类别“${categoryName}”的收据要求设置为 ${newValue}`,
    // The defaults turn missing amounts into empty strings so that both are tested alike. With a
    // new amount only, a limit was added; with an old one only, it was removed; the last line
    // serves a change from one amount to another.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount = '', newAmount = ''}) => {
        if (newAmount && !oldAmount) {
            return `已为类别“${categoryName}”添加了 ${newAmount} 的最高金额限制`;
        }
        if (oldAmount && !newAmount) {
            return `从类别“${categoryName}”中移除了 ${oldAmount} 的最高金额限制`;
        }
        return `将“${categoryName}”类别的最高金额更改为 ${newAmount}（之前为 ${oldAmount}）`;
    },
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `已将工资代码“${newValue}”添加到类别“${categoryName}”`;
        }
        return newValue
            ? `已将“${categoryName}”类别的工资代码更改为“${newValue}”（之前为“${oldValue}”）`
            : `从类别“${categoryName}”中移除了工资代码“${oldValue}”`;
    },
    // The count decides whether one option is named. A count of 2 gives the sentence about all
    // options, while 1, or a missing count read as 0, names the single option whose switch brought
    // the rest into the same state.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = allEnabled ? '已启用' : '已禁用';
        return toggledOptionsCount > 1
            ? `${state} 报告字段“${fieldName}”的所有选项`
            : `${state} 报告字段“${fieldName}”的选项“${optionName}”，使所有选项都为 ${state}`;
    },
    // Any field of a tag can be reported here, since updatedField is inserted as text. A missing
    // or empty old value turns the change into an addition.
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        oldValue
            ? `通过将${updatedField}从“${oldValue}”更改为“${newValue}”，已更新列表“${tagListName}”中的标签“${tagName}”`
            : `通过添加一个 ${updatedField}：“${newValue}”，已更新列表“${tagListName}”中的标签“${tagName}”`,
    // The changed field selects the sentence. Renaming shows only the old and new names, whereas
    // code and rate also need taxName to say which tax is meant. An unknown field gives an empty
    // string.
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                return `已将税项名称从“${oldValue}”重命名为“${newValue}”`;
            case 'code':
                return `已将“${taxName}”的税码从“${oldValue}”更改为“${newValue}”`;
            case 'rate':
                return `将“${taxName}”的税率从“${oldValue}”更改为“${newValue}”`;
            case 'enabled':
                // Reads the old state, so the words are reversed: a tax that was on (truthy
                // oldValue) has now been disabled.
                return `${oldValue ? '已禁用' : '已启用'} 税费 “${taxName}”`;
            default:
                return '';
        }
    },
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `已将里程费率“${customUnitRateName}”中的可抵扣税部分更改为“${newValue}”（之前为“${oldValue}”）`
            : `在距离费率“${customUnitRateName}”中添加了可退税部分“${newValue}”`,
    // Both the old rate and its percentage are needed for the "changed" wording; if either is
    // missing, the rate is described as added, so no half-filled brackets appear.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `将距离费率“${customUnitRateName}”的税率更改为“${newValue} (${newTaxPercentage})”（原为“${oldValue} (${oldTaxPercentage})”）`
            : `已将税率“${newValue} (${newTaxPercentage})”添加到距离费率“${customUnitRateName}”中`,
    // Tests the new value first, unlike the code entries above: an empty new hint means removal,
    // and only then does the old value separate a change from an addition.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        if (!newValue) {
            return `从类别 “${categoryName}” 中移除了描述提示 “${oldValue}”`;
        }
        return oldValue
            ? `将“${categoryName}”类别的描述提示更改为“${newValue}”（之前为“${oldValue}”）`
            : `已将描述提示“${newValue}”添加到类别“${categoryName}”`;
    },
    // A feature without an entry in FEATURES is shown under the name that was passed in, so a new
    // feature still produces a line.
    updatedFeatureEnabled: ({enabled, featureName}) => `${enabled ? '已启用' : '已禁用'} ${FEATURES[featureName] ?? featureName}`,
};
