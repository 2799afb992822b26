/**
 * Turns the old and new values of a workspace change into an English phrase. Many entries test
 * whether those values are present to choose between added, changed and removed wording; the tests
 * are by truthiness, so a missing value and an empty string count alike. The approval entries draw
 * on small helpers that format approvers, former approvers and lists of names. Nothing is stored
 * between calls, so the entries can be used in any order.
 */
type ValueUpdate = {categoryName: string; oldValue?: string; newValue?: string};
/**
 * `members` is inserted as ready text, not as a list. The optional fields describe the former
 * approver and decide whether and how the phrase mentions one.
 */
type ApproverUpdate = {members: string; approver: string; previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * With a name the result is the name followed by the email in parentheses; a missing or empty name
 * leaves the bare email.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);

/**
 * Returns a suffix that carries its own leading space, because callers append it directly to the
 * sentence. An empty result therefore leaves no stray space at the end.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    // Checked first because the default approver is worth mentioning even when no address is
    // known. The second return handles a former approver who was not the default.
    if (wasDefaultApprover) {
        return previousApprover ? ` (previously default approver ${previousApprover})` : ' (previously default approver)';
    }
    return previousApprover ? ` (previously ${previousApprover})` : '';
};

/**
 * Joins names the way a sentence lists them, without a comma before "and": A, B and C become "A, B
 * and C", and A and B become "A and B".
 */
function joinNames(names: readonly string[]): string {
    // An empty list has no last element, so the fallback makes the function return an empty string
    // instead of undefined.
    const last = names.at(-1) ?? '';
    // `slice(0, -1)` takes all names but the last. With a single name that part would be empty, so
    // the name is returned alone, without "and".
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} and ${last}` : last;
}

/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions = {
    // Without an earlier forwarding target, this approver was the last step, which is why the
    // phrase then says that they previously final approved reports.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}: {approver: string; forwardsTo: string; previousForwardsTo?: string}) =>
        `changed the approval workflow for ${approver} to forward approved reports to ${forwardsTo}${
            previousForwardsTo ? ` (previously forwarded to ${previousForwardsTo})` : ' (previously final approved reports)'
        }`,
    // The former approver's suffix follows the new approver with no space in between, since the
    // helper supplies it.
    changedSubmitsToApprover: (update: ApproverUpdate) =>
        `changed the approval workflow for ${update.members} to submit reports to ${update.approver}${describePreviousApprover(update)}`,
    // An empty `approver` drops the address together with its leading space, so the phrase simply
    // says "the default approver".
    changedSubmitsToDefault: (update: ApproverUpdate) =>
        `changed the approval workflow for ${update.members} to submit reports to the default approver${update.approver ? ` ${update.approver}` : ''}${describePreviousApprover(update)}`,
    // Returns both grammatical forms, and the number of names does not pick between them. The
    // caller chooses, while both forms contain the same joined names.
    removedFromApprovalWorkflow: ({submittersNames}: {submittersNames: readonly string[]}) => {
        const names = joinNames(submittersNames);
        return {
            one: `removed you from ${names}'s approval workflow and expense chat. Previously submitted reports will remain available for approval in your Inbox.`,
            other: `removed you from ${names}'s approval workflows and expense chats. Previously submitted reports will remain available for approval in your Inbox.`,
        };
    },
    // Old and new approver pass through the same helper, so each shows a name only if one was
    // given. Both emails are required, as they are the fallback.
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
    // No old value means a code was added. Once an old value is known, a new one means a change
    // and its absence means a removal.
    updateCategoryGLCode: ({categoryName, oldValue, newValue}: ValueUpdate) => {
        if (!oldValue) {
            return `added the GL code "${newValue}” to the category "${categoryName}"`;
        }
        return newValue
            ? `changed the “${categoryName}” category GL code to “${newValue}” (previously “${oldValue}“)`
            : `removed the GL code "${oldValue}" from the category "${categoryName}"`;
    },
    // The two one-sided cases, an amount added or removed, are settled first. The last return is
    // the wording for a change and needs both amounts, already formatted as text.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}: {categoryName: string; oldAmount?: string; newAmount?: string}) => {
        if (newAmount && !oldAmount) {
            return `added a ${newAmount} max amount to the category "${categoryName}"`;
        }
        if (oldAmount && !newAmount) {
            return `removed the ${oldAmount} max amount from the category "${categoryName}"`;
        }
        return `changed the "${categoryName}" category max amount to ${newAmount} (previously ${oldAmount})`;
    },
    // Follows the same order as the GL code entry: an addition is ruled out first, then the new
    // value separates change from removal.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}: ValueUpdate) => {
        if (!oldValue) {
            return `added the payroll code "${newValue}" to the category "${categoryName}"`;
        }
        return newValue
            ? `changed the "${categoryName}" category payroll code to “${newValue}” (previously “${oldValue}”)`
            : `removed the payroll code "${oldValue}" from the category "${categoryName}"`;
    },
    // An omitted count becomes 0 and gives the sentence about one named option, as does 1. From 2
    // upwards the sentence covers all options and leaves out `optionName`.
    updateReportFieldAllOptionsDisabled: ({
        fieldName,
        optionName,
        allEnabled,
        toggledOptionsCount = 0,
    }: {
        fieldName: string;
        optionName: string;
        allEnabled: boolean;
        toggledOptionsCount?: number;
    }) => {
        // One verb serves both sentences and also ends the second: "disabled the option ...,
        // making all options disabled".
        const verb = allEnabled ? 'enabled' : 'disabled';
        return toggledOptionsCount > 1
            ? `${verb} all options for the report field "${fieldName}" `
            : `${verb} the option "${optionName}" for the report field "${fieldName}", making all options ${verb}`;
    },
    // There is no removal wording here, so `newValue` is required. Without an old value the field
    // is described as added, otherwise both values are quoted.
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
    // `updatedField` selects the sentence, and a missing or unrecognised field gives an empty
    // string, which callers must be ready for. A rename quotes the old and new values and does not
    // use `taxName`.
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
            // Only the old value is read: a tax that was enabled (true) has now been disabled, and
            // the reverse.
            case 'enabled':
                return `${oldValue ? 'disabled' : 'enabled'} the tax "${taxName}"`;
            default:
                return '';
        }
    },
    // Truthiness decides here too, so an old portion of 0 is treated like none at all.
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}: {customUnitRateName: string; newValue: number; oldValue?: number}) =>
        oldValue
            ? `changed the tax reclaimable portion on the distance rate "${customUnitRateName}" to "${newValue}" (previously "${oldValue}")`
            : `added a tax reclaimable portion of "${newValue}" to the distance rate "${customUnitRateName}`,
    // The change wording quotes the old rate and its percentage together, so it needs both. If
    // either is missing, the entry reads as an addition.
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
    // Tests the new value first, unlike the code entries: without one the hint was removed.
    // Otherwise the old value separates a change from an addition.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}: ValueUpdate) => {
        if (!newValue) {
            return `removed the description hint "${oldValue}" from the category "${categoryName}"`;
        }
        return oldValue
            ? `changed the "${categoryName}" category description hint to “${newValue}” (previously “${oldValue}”)`
            : `added the description hint "${newValue}" to the category "${categoryName}"`;
    },
    updatedFeatureEnabled: ({enabled, featureName}: {enabled: boolean; featureName: string}) => `${enabled ? 'enabled' : 'disabled'} ${featureName}`,
};
