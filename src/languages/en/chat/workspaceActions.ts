/**
 * Words the changes in a workspace's history, covering approvers, tags, taxes, categories, report
 * fields and distance rates. Each function takes the details of one change and returns a finished
 * sentence, except removedFromApprovalWorkflow, which returns a singular and a plural. Small
 * helpers above the main object add the old value, name approvers and join lists. Most messages
 * choose between added, changed and removed by testing which values are present, so callers should
 * leave a missing value undefined or empty and not pass a placeholder.
 */
type ValueUpdate = {categoryName: string; oldValue?: string; newValue?: string};
/**
 * The members come as one finished string. The last two fields are read only by
 * describePreviousApprover.
 */
type ApproverUpdate = {members: string; approver: string; previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * The new value is required, so messages built on this type have no wording for a removal;
 * ValueUpdate serves those that do.
 */
type Change = {oldValue?: string; newValue: string};
type Tag = {tagListName: string; tagName: string};
type FieldOption = {fieldName: string; optionName: string};
type Rate = {customUnitName: string; customUnitRateName: string};

/**
 * Compares with undefined and the empty string instead of testing for truth, so that a number 0 is
 * still shown: 0 gives "(previously 0)". The result starts with a space, and callers must not add
 * another.
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : ` (previously ${value})`);
/**
 * Tests the value before quoting it. An empty string in quotes is no longer empty, so previously
 * would let it through and print a pair of bare quotes.
 */
const previouslyQuoted = (value?: string) => (value ? previously(`"${value}"`) : '');
/**
 * An empty name counts as missing, which leaves the email without brackets.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);

/**
 * Covers four cases. A former default approver is called that, with the address if it is known;
 * any other former approver is given by address alone; and with neither the result is empty, so
 * the sentence simply ends.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    if (wasDefaultApprover) {
        return previousApprover ? ` (previously default approver ${previousApprover})` : ' (previously default approver)';
    }
    return previousApprover ? ` (previously ${previousApprover})` : '';
};

/**
 * Separates names by commas, with "and" before the last: A, B and C become "A, B and C", two names
 * get no comma, and one name is returned as it is. An empty list gives an empty string, thanks to
 * the fallback for at(-1).
 */
function joinNames(names: readonly string[]): string {
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} and ${last}` : last;
}

/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions = {
    // The field is the kind of thing the rule applies to and name is the particular one, as in:
    // the category "Travel".
    addApprovalRule: (approverEmail: string, approverName: string, field: string, name: string) =>
        `added ${nameApprover(approverEmail, approverName)} as an approver for the ${field} "${name}"`,
    addTag: ({tagListName, tagName}: Tag) => `added the tag "${tagName}" to the list "${tagListName}"`,
    addTax: ({taxName}: {taxName: string}) => `added the tax "${taxName}"`,
    addedReportField: (fieldType: string, fieldName: string) => `added the ${fieldType} report field "${fieldName}"`,
    addedReportFieldOption: ({fieldName, optionName}: FieldOption) => `added the option "${optionName}" to the report field "${fieldName}"`,
    // Approvers are printed without quotes, hence previously and not previouslyQuoted.
    changedDefaultApprover: ({newApprover, previousApprover}: {newApprover: string; previousApprover?: string}) =>
        `changed the default approver to ${newApprover}${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail: string, approverName: string, field: string, name: string) =>
        `removed ${nameApprover(approverEmail, approverName)} as an approver for the ${field} "${name}"`,
    // Only a count of exactly 1 takes the singular, so 0 gives "0 tags".
    deleteMultipleTags: ({count, tagListName}: {count: number; tagListName: string}) =>
        `removed ${count} ${count === 1 ? 'tag' : 'tags'} from the list "${tagListName}"`,
    deleteReportField: (fieldType: string, fieldName: string) => `removed the ${fieldType} report field "${fieldName}"`,
    deleteTag: ({tagListName, tagName}: Tag) => `removed the tag "${tagName}" from the list "${tagListName}"`,
    deleteTax: ({taxName}: {taxName: string}) => `removed the tax "${taxName}"`,
    // The new role is fixed as member in the text, so this fits no other demotion.
    demotedFromWorkspace: ({policyName, oldRole}: {policyName: string; oldRole: string}) =>
        `updated your role in ${policyName} from ${oldRole} to member. You have been removed from all submitter expense chats except for your own.`,
    preventSelfApproval: ({oldValue, newValue}: Change) => `changed "Prevent self-approval" to "${newValue}"${previouslyQuoted(oldValue)}`,
    // The former recipient is mentioned only if known.
    removedForwardsTo: ({approver, previousForwardsTo}: {approver: string; previousForwardsTo?: string}) =>
        `changed the approval workflow for ${approver} to stop forwarding approved reports${previousForwardsTo ? ` (previously forwarded to ${previousForwardsTo})` : ''}`,
    removedReportFieldOption: ({fieldName, optionName}: FieldOption) => `removed the option "${optionName}" from the report field "${fieldName}"`,
    renamedWorkspaceNameAction: ({oldName, newName}: {oldName: string; newName: string}) =>
        `changed the name of this workspace to "${newName}" (previously "${oldName}")`,
    updateApprovalMode: ({newValue, oldValue}: Change & {fieldName?: string}) => `changed the approval mode to "${newValue}"${previouslyQuoted(oldValue)}`,
    // The unit and the changed field are put side by side, so both must be words that fit into a
    // sentence.
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}: Change & {customUnitName: string; updatedField: string}) =>
        `changed the ${customUnitName} ${updatedField} to "${newValue}"${previouslyQuoted(oldValue)}`,
    // Takes the state after the change.
    updateCustomUnitTaxEnabled: ({newValue}: {newValue: boolean}) => `${newValue ? 'enabled' : 'disabled'} tax tracking on distance rates`,
    updateDefaultBillable: ({oldValue, newValue}: Change) => `changed "Re-bill expenses to clients" to "${newValue}"${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}: Change) => `changed "Reimburse expenses" to "${newValue}"${previouslyQuoted(oldValue)}`,
    // The limit is a string and the unit stands in the setting's name, so going from 14 to 30
    // shows just the two numbers in quotes.
    updateMaxExpenseAge: ({oldValue, newValue}: Change) => `changed "Max expense age (days)" to "${newValue}"${previouslyQuoted(oldValue)}`,
    // Amounts stay without quotes and must already carry their currency, as nothing is formatted
    // here.
    updateMaxExpenseAmount: ({oldValue, newValue}: Change) => `changed the max expense amount to ${newValue}${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}: Change) =>
        `changed the amount above which a receipt is required to ${newValue}${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}: Change) => `changed the date of the monthly report submission to "${newValue}"${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}: {enabled: boolean}) => `${enabled ? 'enabled' : 'disabled'} reimbursements`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}: {fieldName: string; defaultValue: string}) =>
        `set the default value of the report field "${fieldName}" to "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}: FieldOption & {optionEnabled: boolean}) =>
        `${optionEnabled ? 'enabled' : 'disabled'} the option "${optionName}" for the report field "${fieldName}"`,
    updateTagEnabled: ({tagListName, tagName, enabled}: Tag & {enabled: boolean}) =>
        `${enabled ? 'enabled' : 'disabled'} the tag "${tagName}" on the list "${tagListName}"`,
    updateTagName: ({tagListName, newName, oldName}: {tagListName: string; newName: string; oldName: string}) =>
        `renamed the tag "${oldName}" to "${newName}" on the list "${tagListName}"`,
    // An empty old description counts as none and selects "set" over "changed".
    updateWorkspaceDescription: ({newDescription, oldDescription}: {newDescription: string; oldDescription?: string}) =>
        oldDescription
            ? `changed the description of this workspace to "${newDescription}"${previouslyQuoted(oldDescription)}`
            : `set the description of this workspace to "${newDescription}"`,
    // The rates are fractions of 1, shown as whole percentages: 0.25 becomes 25%. Rounding also
    // removes floating-point remains, as 0.07 * 100 is slightly more than 7.
    updatedAuditRate: ({oldAuditRate, newAuditRate}: {oldAuditRate: number; newAuditRate: number}) =>
        `changed the share of reports that are audited at random to ${Math.round(newAuditRate * 100)}% (previously ${Math.round(oldAuditRate * 100)}%)`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}: Rate & Change & {updatedField: string}) =>
        `changed the ${customUnitName} rate "${customUnitRateName}" to ${newValue}${previously(oldValue)}`,
    // Only the new value decides the verb.
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}: Rate & {oldValue: boolean; newValue: boolean}) =>
        `${newValue ? 'enabled' : 'disabled'} the ${customUnitName} rate "${customUnitRateName}"`,
    // Positions are numbers printed without shifting. An old position of 0 still appears, because
    // previously doesn't treat it as missing.
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}: Rate & {oldValue?: number; newValue: number}) =>
        `moved the ${customUnitName} rate "${customUnitRateName}" to position ${newValue}${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}: {oldLimit: string; newLimit: string}) =>
        `changed the amount above which reports are approved by hand to ${newLimit}${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}: {oldFrequency: string; newFrequency: string}) =>
        `changed the submission frequency to "${newFrequency}"${previouslyQuoted(oldFrequency)}`,
    // Without a former recipient the approver was the last in the chain, and the remark says so
    // instead of being left out.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}: {approver: string; forwardsTo: string; previousForwardsTo?: string}) =>
        `changed the approval workflow for ${approver} to forward approved reports to ${forwardsTo}${
            previousForwardsTo ? ` (previously forwarded to ${previousForwardsTo})` : ' (previously final approved reports)'
        }`,
    // Passes the whole update on, so that describePreviousApprover can tell a former default
    // approver from a chosen one.
    changedSubmitsToApprover: (update: ApproverUpdate) =>
        `changed the approval workflow for ${update.members} to submit reports to ${update.approver}${describePreviousApprover(update)}`,
    // The default approver's address may be empty; the sentence then ends at "default approver"
    // before the remark about the previous one.
    changedSubmitsToDefault: (update: ApproverUpdate) =>
        `changed the approval workflow for ${update.members} to submit reports to the default approver${update.approver ? ` ${update.approver}` : ''}${describePreviousApprover(update)}`,
    // Returns both plural forms for the caller to choose from, without looking at the number of
    // names itself. Both contain the full list, and they differ only in "workflow" and
    // "workflows", "chat" and "chats".
    removedFromApprovalWorkflow: ({submittersNames}: {submittersNames: readonly string[]}) => {
        const names = joinNames(submittersNames);
        return {
            one: `removed you from ${names}'s approval workflow and expense chat. Previously submitted reports will remain available for approval in your Inbox.`,
            other: `removed you from ${names}'s approval workflows and expense chats. Previously submitted reports will remain available for approval in your Inbox.`,
        };
    },
    // Both approvers go through nameApprover separately, so one can appear with a name and the
    // other by email alone.
    updateApprovalRule: ({
        field,
        name,
        newApproverEmail,
        newApproverName,
        oldApproverEmail,
        oldApproverName,
    }: {
        field: string;
        name: string;
        newApproverEmail: string;
        newApproverName?: string;
        oldApproverEmail: string;
        oldApproverName?: string;
    }) =>
        `changed the approver for the ${field} "${name}" to ${nameApprover(newApproverEmail, newApproverName)} (previously ${nameApprover(oldApproverEmail, oldApproverName)})`,
    // Without an old value the code was added, without a new one it was removed, and with both it
    // was changed. The old value is tested first, so at least one must be given: with neither, the
    // sentence would claim an addition of "undefined".
    updateCategoryGLCode: ({categoryName, oldValue, newValue}: ValueUpdate) => {
        if (!oldValue) {
            return `added the GL code "${newValue}” to the category "${categoryName}"`;
        }
        return newValue
            ? `changed the “${categoryName}” category GL code to “${newValue}” (previously “${oldValue}“)`
            : `removed the GL code "${oldValue}" from the category "${categoryName}"`;
    },
    // Has no wording for a removal, as the new type is required.
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}: Change & {categoryName: string}) =>
        oldValue
            ? `changed the "${categoryName}" category expense limit type to ${newValue} (previously ${oldValue})`
            : `added the expense limit type ${newValue} to the category "${categoryName}"`,
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}: Change & {categoryName: string}) =>
        oldValue
            ? `changed the "${categoryName}" category receipt requirement to ${newValue} (previously ${oldValue})`
            : `updated the category "${categoryName}" by setting its receipt requirement to ${newValue}`,
    // One amount alone means added or removed. The last sentence is for two amounts, and would
    // print "undefined" if both were missing. Amounts are strings, so "0" counts as present.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}: {categoryName: string; oldAmount?: string; newAmount?: string}) => {
        if (newAmount && !oldAmount) {
            return `added a ${newAmount} max amount to the category "${categoryName}"`;
        }
        if (oldAmount && !newAmount) {
            return `removed the ${oldAmount} max amount from the category "${categoryName}"`;
        }
        return `changed the "${categoryName}" category max amount to ${newAmount} (previously ${oldAmount})`;
    },
    // Chooses its wording in the same order as updateCategoryGLCode, and likewise needs at least
    // one of the values.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}: ValueUpdate) => {
        if (!oldValue) {
            return `added the payroll code "${newValue}" to the category "${categoryName}"`;
        }
        return newValue
            ? `changed the "${categoryName}" category payroll code to “${newValue}” (previously “${oldValue}”)`
            : `removed the payroll code "${oldValue}" from the category "${categoryName}"`;
    },
    // Used when a change leaves all options in the same state. A count of 2 or more speaks of all
    // options at once; otherwise the single option is named, followed by the effect on the whole
    // field.
    updateReportFieldAllOptionsDisabled: ({
        fieldName,
        optionName,
        allEnabled,
        toggledOptionsCount = 0,
    }: {
        fieldName: string;
        optionName: string;
        allEnabled: boolean;
        /**
         * When left out it becomes 0, which selects the sentence about one option.
         */
        toggledOptionsCount?: number;
    }) => {
        // The same word serves as the action and as the resulting state at the end of the
        // sentence.
        const verb = allEnabled ? 'enabled' : 'disabled';
        return toggledOptionsCount > 1
            ? `${verb} all options for the report field "${fieldName}" `
            : `${verb} the option "${optionName}" for the report field "${fieldName}", making all options ${verb}`;
    },
    // Each of the two endings brings its own leading space. An empty old value selects the wording
    // for an added field.
    updateTag: ({
        tagListName,
        tagName,
        updatedField,
        oldValue,
        newValue,
    }: {
        tagListName: string;
        tagName: string;
        updatedField: string;
        oldValue?: string;
        newValue: string;
    }) =>
        `updated the tag "${tagName}" on the list "${tagListName}"${
            oldValue ? ` by changing the ${updatedField} to "${newValue}" (previously "${oldValue}")` : ` by adding a ${updatedField} of "${newValue}"`
        }`,
    // The changed field decides both the sentence and the meaning of the values: names for "name",
    // codes for "code" and so on. A rename takes both names from the values and ignores taxName.
    updateTax: ({
        taxName,
        updatedField,
        oldValue,
        newValue,
    }: {
        taxName: string;
        updatedField?: string;
        oldValue?: string | boolean;
        newValue?: string | boolean;
    }) => {
        switch (updatedField) {
            case 'name':
                return `renamed the tax "${oldValue}" to "${newValue}"`;
            case 'code':
                return `changed the tax code for "${taxName}" from "${oldValue}" to "${newValue}"`;
            case 'rate':
                return `changed the tax rate for "${taxName}" from "${oldValue}" to "${newValue}"`;
            // The verb comes from the old state: if it was true, the tax is now disabled.
            case 'enabled':
                return `${oldValue ? 'disabled' : 'enabled'} the tax "${taxName}"`;
            // An unknown or missing field gives an empty string, which callers must be ready for.
            default:
                return '';
        }
    },
    // Tests the old portion for truth, so 0 counts as none and the message says that a portion was
    // added.
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}: {customUnitRateName: string; newValue: number; oldValue?: number}) =>
        oldValue
            ? `changed the tax reclaimable portion on the distance rate "${customUnitRateName}" to "${newValue}" (previously "${oldValue}")`
            : `added a tax reclaimable portion of "${newValue}" to the distance rate "${customUnitRateName}"`,
    // Speaks of a change only if both the old rate and its percentage are known; if either is
    // missing, the sentence says added, so it never shows half of an old rate.
    updatedCustomUnitTaxRateExternalID: ({
        customUnitRateName,
        newValue,
        newTaxPercentage,
        oldValue,
        oldTaxPercentage,
    }: {
        customUnitRateName: string;
        newValue: string;
        newTaxPercentage: string;
        oldValue?: string;
        oldTaxPercentage?: string;
    }) =>
        oldTaxPercentage && oldValue
            ? `changed the tax rate on the distance rate "${customUnitRateName}" to "${newValue} (${newTaxPercentage})" (previously "${oldValue} (${oldTaxPercentage})")`
            : `added the tax rate "${newValue} (${newTaxPercentage})" to the distance rate "${customUnitRateName}"`,
    // Tests the new value first, unlike the messages for codes, so a missing new hint is worded as
    // a removal whatever the old one was.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}: ValueUpdate) => {
        if (!newValue) {
            return `removed the description hint "${oldValue}" from the category "${categoryName}"`;
        }
        return oldValue
            ? `changed the "${categoryName}" category description hint to “${newValue}” (previously “${oldValue}”)`
            : `added the description hint "${newValue}" to the category "${categoryName}"`;
    },
    // The feature's name comes ready to stand after the verb, without quotes.
    updatedFeatureEnabled: ({enabled, featureName}: {enabled: boolean; featureName: string}) => `${enabled ? 'enabled' : 'disabled'} ${featureName}`,
};
