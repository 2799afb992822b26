/*
 * Turns changes to a workspace into Japanese history sentences. Each entry takes the details of
 * one change and returns the text, leaning on small helpers for what recurs: the bracket with the
 * former value, an approver's name, the words for on and off, and a list of people. Where a value
 * can be added, changed or removed, the entry tells these cases apart by which of the old and new
 * values is empty. Values are mostly inserted as passed, so translating or formatting them is up
 * to the caller.
 */
import type {TranslationTable} from '../../types';

/**
 * An approver change may lack the former approver, and separately tells whether that one was the
 * default.
 */
type ApproverUpdate = {previousApprover?: string; wasDefaultApprover?: boolean};
/**
 * Tests for undefined and the empty string rather than for truthiness, so a former value of 0 is
 * still shown: 0 gives （以前は 0）, while undefined gives nothing. The opening bracket needs no space
 * before it.
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : `（以前は ${value}）`);
/**
 * The quoted variant takes text only, so a plain truthiness test is enough. An empty or missing
 * value yields an empty string, which lets callers append the result without a check.
 */
const previouslyQuoted = (value?: string) => (value ? `（以前は「${value}」）` : '');
/**
 * Without a name the email stands alone; with one it follows in brackets.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);
const nameState = (isEnabled: boolean) => (isEnabled ? '有効' : '無効');
/**
 * Yields one of four endings. A former default approver is mentioned even when unnamed, which is
 * why that flag is tested first; otherwise the ending is empty unless a former approver is known.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    if (wasDefaultApprover) {
        return previousApprover ? `(以前のデフォルト承認者 ${previousApprover})` : '（以前のデフォルト承認者）';
    }
    return previousApprover ? `(以前は${previousApprover})` : '';
};
/**
 * The last name is joined with と and the earlier ones with commas: A, B and C give A, BとC. A
 * single name comes back as it is, and an empty list gives an empty string.
 */
function joinNames(names: readonly string[]): string {
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')}と${last}` : last;
}
/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions: TranslationTable['workspaceActions'] = {
    // field is the kind of thing the rule covers and name the particular one.
    addApprovalRule: (approverEmail, approverName, field, name) =>
        `${nameApprover(approverEmail, approverName)} を${field}「${name}」の承認者として追加しました`,
    addTag: ({tagListName, tagName}) => `リスト「${tagListName}」にタグ「${tagName}」を追加しました`,
    addTax: ({taxName}) => `税「${taxName}」を追加しました`,
    addedReportField: (fieldType, fieldName) => `${fieldType} のレポートフィールド「${fieldName}」を追加しました`,
    addedReportFieldOption: ({fieldName, optionName}) => `レポートフィールド「${fieldName}」にオプション「${optionName}」を追加しました`,
    // A missing former approver leaves the sentence without its closing bracket.
    changedDefaultApprover: ({newApprover, previousApprover}) => `デフォルトの承認者を ${newApprover} に変更しました${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) =>
        `${nameApprover(approverEmail, approverName)} を${field}「${name}」の承認者から削除しました`,
    deleteMultipleTags: ({count, tagListName}) => `リスト「${tagListName}」から${count}件のタグを削除しました`,
    deleteReportField: (fieldType, fieldName) => `${fieldType} のレポートフィールド「${fieldName}」を削除しました`,
    deleteTag: ({tagListName, tagName}) => `リスト「${tagListName}」からタグ「${tagName}」を削除しました`,
    deleteTax: ({taxName}) => `税「${taxName}」を削除しました`,
    // Speaks to the demoted person, unlike the entries that describe a change to the workspace.
    // The new role is fixed as member; only the old one is passed.
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `${policyName} でのあなたの役割を${oldRole}からメンバーに変更しました。自分以外の提出者の経費チャットからは、すべて削除されました。`,
    preventSelfApproval: ({oldValue, newValue}) => `「自己承認を防ぐ」を「${newValue}」に変更しました${previouslyQuoted(oldValue)}`,
    // The former target is named if known, otherwise only the end of the forwarding is reported.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        previousForwardsTo
            ? `承認済みレポートの転送を停止するように${approver}の承認ワークフローを変更しました（以前は${previousForwardsTo}に転送していました）`
            : `承認済みレポートの転送を停止するように、${approver} の承認ワークフローを変更しました`,
    removedReportFieldOption: ({fieldName, optionName}) => `レポートフィールド「${fieldName}」からオプション「${optionName}」を削除しました`,
    renamedWorkspaceNameAction: ({oldName, newName}) => `このワークスペースの名前を「${newName}」に変更しました（以前は「${oldName}」）`,
    updateApprovalMode: ({newValue, oldValue}) => `承認モードを「${newValue}」に変更しました${previouslyQuoted(oldValue)}`,
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `${customUnitName}の${updatedField}を「${newValue}」に変更しました${previouslyQuoted(oldValue)}`,
    updateCustomUnitTaxEnabled: ({newValue}) => `距離レートの税金追跡を${nameState(newValue)}にしました`,
    updateDefaultBillable: ({oldValue, newValue}) => `「経費を顧客に再請求」を「${newValue}」に変更しました${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `「経費を精算」を「${newValue}」に変更しました${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAge: ({oldValue, newValue}) => `「経費の最大経過日数」を「${newValue}」に変更しました${previouslyQuoted(oldValue)}`,
    // Amounts go through previously without quotation marks, unlike the named settings above.
    updateMaxExpenseAmount: ({oldValue, newValue}) => `経費の上限金額を ${newValue} に変更しました${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => `領収書が必要になる金額を ${newValue} に変更しました${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) => `毎月のレポート提出日を「${newValue}」に変更しました${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `精算を${nameState(enabled)}にしました`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `レポートフィールド「${fieldName}」のデフォルト値を「${defaultValue}」に設定しました`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `レポートフィールド「${fieldName}」のオプション「${optionName}」を${nameState(optionEnabled)}にしました`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `リスト「${tagListName}」のタグ「${tagName}」を${nameState(enabled)}にしました`,
    updateTagName: ({tagListName, newName, oldName}) => `リスト「${tagListName}」のタグ「${oldName}」の名前を「${newName}」に変更しました`,
    // Inside the first branch the old description is known to be set, so the bracket is never
    // empty there.
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription
            ? `このワークスペースの説明を「${newDescription}」に変更しました${previouslyQuoted(oldDescription)}`
            : `このワークスペースの説明を「${newDescription}」に設定しました`,
    // Rates are fractions of 1 and are shown as whole percentages: 0.25 becomes 25% and 0.125
    // becomes 13%. The old rate is printed even when it is 0.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `ランダムに監査するレポートの割合を ${Math.round(newAuditRate * 100)}% に変更しました（以前は ${Math.round(oldAuditRate * 100)}%）`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `${customUnitName}のレート「${customUnitRateName}」を ${newValue} に変更しました${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) =>
        `${customUnitName}のレート「${customUnitRateName}」を${nameState(newValue)}にしました`,
    // Uses previously so that a numeric former position of 0 would not vanish.
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `${customUnitName}のレート「${customUnitRateName}」を ${newValue} 番目に移動しました${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) => `レポートを手動で承認する金額の下限を ${newLimit} に変更しました${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) => `提出頻度を「${newFrequency}」に変更しました${previouslyQuoted(oldFrequency)}`,
    // Without a former target the bracket says that only finally approved reports were forwarded
    // before.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        previousForwardsTo
            ? `${approver} の承認ワークフローを変更し、承認済みレポートを ${forwardsTo} に転送するようにしました（以前は ${previousForwardsTo} に転送していました）`
            : `${approver} の承認ワークフローを変更し、承認済みレポートを ${forwardsTo} に転送するようにしました（以前は最終承認済みレポートのみを転送）`,
    // Hands the whole update on, as describePreviousApprover picks its two fields from it.
    changedSubmitsToApprover: (update) =>
        `${update.members} の承認ワークフローを変更し、レポートを ${update.approver} に提出するようにしました${describePreviousApprover(update)}`,
    // The default approver is named only if given; the ending about the former approver is added
    // in both cases.
    changedSubmitsToDefault: (update) =>
        `${
            update.approver
                ? `${update.members}の承認ワークフローを、デフォルトの承認者${update.approver}にレポートを提出するように変更しました`
                : `${update.members}の承認ワークフローを変更し、レポートをデフォルトの承認者に提出するようにしました`
        }${describePreviousApprover(update)}`,
    // Both plural forms share the opening built here and differ only in the sentence about earlier
    // reports. The names are joined before the choice, so the list appears in full in either form.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const removal = `${joinNames(submittersNames)} の承認ワークフローと経費チャットからあなたを削除しました。`;
        return {
            one: `${removal}以前に提出されたレポートは、引き続き受信トレイで承認できます。`,
            other: `${removal}これまでに提出されたレポートは、今後も受信トレイから承認できます。`,
        };
    },
    // The new approver comes first and the old one follows in brackets, each with name and email
    // where both exist.
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `${field}「${name}」の承認者を${nameApprover(newApproverEmail, newApproverName)}（以前は${nameApprover(oldApproverEmail, oldApproverName)}）に変更しました`,
    // No old code means added, no new code means removed, and both mean changed. The test for the
    // old code has to come first, since the later choice quotes it in both branches.
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `カテゴリ「${categoryName}」にGLコード「${newValue}」を追加しました`;
        }
        return newValue
            ? `「${categoryName}」カテゴリーのGLコードを「${newValue}」に変更しました（以前は「${oldValue}」）`
            : `カテゴリ「${categoryName}」からGLコード「${oldValue}」を削除しました`;
    },
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `「${categoryName}」カテゴリの上限タイプを${newValue}に変更しました（以前は${oldValue}）。`
            : `カテゴリ「${categoryName}」に上限タイプ ${newValue} を追加しました`,
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `「${categoryName}」カテゴリを${newValue}に変更しました（以前は${oldValue}）。`
            : `レシートを${newValue}に変更して、カテゴリ「${categoryName}」を更新しました`,
    // An amount that is empty or missing counts as not set. A new one alone is an addition, an old
    // one alone a removal, and with both set the last sentence shows the new before the old.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}) => {
        if (newAmount && !oldAmount) {
            return `カテゴリ「${categoryName}」に最大金額 ${newAmount} を追加しました`;
        }
        if (oldAmount && !newAmount) {
            return `カテゴリ「${categoryName}」から最大金額 ${oldAmount} を削除しました`;
        }
        return `「${categoryName}」カテゴリの上限金額を${newAmount}に変更しました（以前は${oldAmount}）`;
    },
    // Works through the same cases as updateCategoryGLCode, with the payroll code in its place.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `カテゴリ「${categoryName}」に給与コード「${newValue}」を追加しました`;
        }
        return newValue
            ? `「${categoryName}」カテゴリの給与コードを「${newValue}」（以前は「${oldValue}」）に変更しました`
            : `カテゴリ「${categoryName}」から給与コード「${oldValue}」を削除しました`;
    },
    // The count falls back to 0, so a caller that leaves it out gets the sentence about a single
    // option.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = nameState(allEnabled);
        // From two options on, the text speaks of all options and leaves optionName out; for 0 or
        // 1 it names the option.
        return toggledOptionsCount > 1
            ? `${state} レポートフィールド「${fieldName}」のすべてのオプション`
            : `レポートフィールド「${fieldName}」のオプション「${optionName}」を${state}し、すべてのオプションを${state}にします`;
    },
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        oldValue
            ? `リスト「${tagListName}」内のタグ「${tagName}」の${updatedField}を「${oldValue}」から「${newValue}」に変更して更新しました`
            : `リスト「${tagListName}」のタグ「${tagName}」を更新し、${updatedField} に「${newValue}」を追加しました`,
    // Chooses the sentence by the field that changed. The case strings are the keys to match, not
    // text to translate.
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                // The old name identifies the tax here, so taxName is not used.
                return `税「${oldValue}」の名前を「${newValue}」に変更しました`;
            case 'code':
                return `「${taxName}」の税コードを「${oldValue}」から「${newValue}」に変更しました`;
            case 'rate':
                return `「${taxName}」の税率を「${oldValue}」から「${newValue}」に変更しました`;
            case 'enabled':
                // The new state is worked out as the opposite of the old value: false before gives
                // 有効 now.
                return `${nameState(!oldValue)} 税「${taxName}」`;
            default:
                // An unlisted field yields an empty text rather than a vague sentence.
                return '';
        }
    },
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `距離単価「${customUnitRateName}」の税還付対象部分を「${oldValue}」から「${newValue}」に変更しました`
            : `距離レート「${customUnitRateName}」に税還付可能分「${newValue}」を追加しました`,
    // Speaks of a change only when both the old rate and its percentage are known; if either is
    // missing, the new rate is reported as added.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `距離レート「${customUnitRateName}」の税率を「${oldValue} (${oldTaxPercentage})」から「${newValue} (${newTaxPercentage})」に変更しました`
            : `税率「${newValue} (${newTaxPercentage})」を距離レート「${customUnitRateName}」に追加しました`,
    // The removal is tested first, because the two remaining sentences both quote the new hint.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        if (!newValue) {
            return `カテゴリ「${categoryName}」から説明ヒント「${oldValue}」を削除しました`;
        }
        return oldValue
            ? `「${categoryName}」カテゴリの説明ヒントを「${newValue}」（以前は「${oldValue}」）に変更しました`
            : `カテゴリ「${categoryName}」に説明ヒント「${newValue}」を追加しました`;
    },
    // Puts the state into a wording of its own for each feature. The cases compare with the exact
    // English names, so a different spelling or capital letter ends in the default branch.
    // Enabling rules gives 有効 ルール.
    updatedFeatureEnabled: ({enabled, featureName}) => {
        const state = nameState(enabled);
        switch (featureName) {
            case 'categories':
                return `${state} 個のカテゴリ`;
            case 'tags':
                return `${state} 個のタグ`;
            case 'workflows':
                return `${state} 件のワークフロー`;
            case 'distance rates':
                return `${state} 距離レート`;
            case 'accounting':
                return `${state} 会計`;
            case 'Ledgerra Cards':
                return `${state} Ledgerra カード`;
            case 'company cards':
                return `${state} 枚の会社カード`;
            case 'invoicing':
                return `${state} 請求書作成`;
            case 'per diem':
                // The state stands behind the feature here, in brackets.
                return `日当（${state}）`;
            case 'receipt partners':
                return `${state} レシートパートナー`;
            case 'rules':
                return `${state} ルール`;
            case 'tax tracking':
                return `${state} 税金追跡`;
            case 'report fields':
                return `${state} レポートフィールド`;
            case 'travel':
                return `${state} 出張`;
            default:
                // A feature without its own case still gets an entry, with its name left as
                // passed.
                return `${state} ${featureName}`;
        }
    },
};
