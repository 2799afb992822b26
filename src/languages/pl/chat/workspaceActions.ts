/*
 * Turns workspace changes into Polish log phrases, covering approvals, tags, taxes, categories,
 * rates, report fields and features. Each entry is a function that receives the details of one
 * change and returns its text; removedFromApprovalWorkflow instead returns a pair of plural forms.
 * Many entries choose between added, changed and removed by checking which of the old and new
 * values are filled. Small helpers above the table handle the recurring parts: the earlier value
 * in parentheses, the display of an approver, and the joining of names.
 */
import type {TranslationTable} from '../../types';

/**
 * Describes a change of the person who receives reports. The members arrive as one ready string,
 * unlike the array that joinNames takes, and both details about the earlier approver are optional.
 */
type ApproverUpdate = {members: string; approver: string; previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * Tests for undefined and the empty string explicitly, so that a previous value of 0 is still
 * reported: previously(0) gives " (wcześniej 0)", which a plain truth test would drop. The leading
 * space is included, so callers add none.
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : ` (wcześniej ${value})`);
/**
 * Checks for emptiness before adding the quotation marks, because the quoted text would never be
 * empty and previously would then print a pair of bare quotes. The string "0" counts as filled and
 * is shown.
 */
const previouslyQuoted = (value?: string) => (value ? previously(`„${value}”`) : '');
/**
 * Falls back to the address alone when the name is missing or empty; otherwise the address follows
 * the name in parentheses.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);

/**
 * Covers four cases. A former default approver is described as such, with or without a name; any
 * other is mentioned only when known. For "Ola" the results are " (wcześniej domyślny
 * zatwierdzający Ola)" and " (wcześniej Ola)", and with neither detail the text is empty.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    if (wasDefaultApprover) {
        return previousApprover ? ` (wcześniej domyślny zatwierdzający ${previousApprover})` : ' (wcześniej domyślny zatwierdzający)';
    }
    return previousApprover ? ` (wcześniej ${previousApprover})` : '';
};

/**
 * Joins names in the Polish manner, with commas and a final "i": ["Ola", "Jan", "Ewa"] becomes
 * "Ola, Jan i Ewa". A single name comes back alone and an empty list gives an empty string. The
 * input array is left unchanged, since slice makes a copy.
 */
function joinNames(names: readonly string[]): string {
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} i ${last}` : last;
}

export const workspaceActions: TranslationTable['workspaceActions'] = {
    // The address precedes the name in the arguments, in the order nameApprover expects, although
    // the finished text shows the name first.
    addApprovalRule: (approverEmail, approverName, field, name) =>
        `dodano ${nameApprover(approverEmail, approverName)} jako osobę zatwierdzającą dla ${field} „${name}”`,
    addTag: ({tagListName, tagName}) => `dodano tag „${tagName}” do listy „${tagListName}”`,
    addTax: ({taxName}) => `dodano podatek „${taxName}”`,
    addedReportField: (fieldType, fieldName) => `dodano pole raportu „${fieldName}” (typ: ${fieldType})`,
    addedReportFieldOption: ({fieldName, optionName}) => `dodano opcję „${optionName}” do pola raportu „${fieldName}”`,
    // Uses the unquoted form of the earlier value, matching the new approver, who also stands
    // without quotation marks.
    changedDefaultApprover: ({newApprover, previousApprover}) => `zmieniono domyślną osobę zatwierdzającą na ${newApprover}${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) =>
        `usunięto ${nameApprover(approverEmail, approverName)} jako osobę zatwierdzającą dla ${field} „${name}”`,
    // Only a count of exactly 1 gets the singular. Other counts stand in parentheses, as in
    // "usunięto tagi (5)", which avoids choosing between the Polish plural forms.
    deleteMultipleTags: ({count, tagListName}) =>
        count === 1 ? `usunięto 1 tag z listy „${tagListName}”` : `usunięto tagi (${count}) z listy „${tagListName}”`,
    deleteReportField: (fieldType, fieldName) => `usunięto pole raportu „${fieldName}” (typ: ${fieldType})`,
    deleteTag: ({tagListName, tagName}) => `usunięto tag „${tagName}” z listy „${tagListName}”`,
    deleteTax: ({taxName}) => `usunięto podatek „${taxName}”`,
    // Only the old role is passed in; the new one is fixed in the text as "członek", so the
    // message suits no other target role.
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `zmieniono Twoją rolę w ${policyName} z ${oldRole} na członek. Usunięto Cię ze wszystkich czatów wydatków poza Twoim własnym.`,
    // The old and new settings are inserted as received, so they must already be display texts. An
    // absent old value leaves only the first half of the sentence.
    preventSelfApproval: ({oldValue, newValue}) => `zmieniono „Zapobiegaj samodzielnemu zatwierdzaniu” na „${newValue}”${previouslyQuoted(oldValue)}`,
    // An earlier recipient is named when known; otherwise the text says only that approved reports
    // are no longer passed on.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        previousForwardsTo
            ? `zmieniono proces zatwierdzania dla ${approver}, aby przestać przekazywać zatwierdzone raporty (wcześniej przekazywane do ${previousForwardsTo})`
            : `zmieniono przepływ zatwierdzania dla ${approver}, aby nie przekazywać dalej zatwierdzonych raportów`,
    removedReportFieldOption: ({fieldName, optionName}) => `usunięto opcję „${optionName}” z pola raportu „${fieldName}”`,
    renamedWorkspaceNameAction: ({oldName, newName}) => `zmieniono nazwę tej przestrzeni roboczej na „${newName}” (wcześniej „${oldName}”)`,
    updateApprovalMode: ({newValue, oldValue}) => `zmieniono tryb zatwierdzania na „${newValue}”${previouslyQuoted(oldValue)}`,
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `zmieniono ${customUnitName} (${updatedField}) na „${newValue}”${previouslyQuoted(oldValue)}`,
    // Reads the new value purely as a switch and never prints it.
    updateCustomUnitTaxEnabled: ({newValue}) => `${newValue ? 'włączono' : 'wyłączono'} śledzenie podatku w stawkach za dystans`,
    updateDefaultBillable: ({oldValue, newValue}) => `zmieniono „Refakturuj wydatki na klientów” na „${newValue}”${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `zmieniono „Zwracaj wydatki” na „${newValue}”${previouslyQuoted(oldValue)}`,
    // The age is handled as text, so a former limit of "0" days still appears as "(wcześniej
    // „0”)".
    updateMaxExpenseAge: ({oldValue, newValue}) => `zmieniono „Maksymalny wiek wydatku (dni)” na „${newValue}”${previouslyQuoted(oldValue)}`,
    // Amounts stand without quotation marks here, which is why the plain helper is used for the
    // earlier one.
    updateMaxExpenseAmount: ({oldValue, newValue}) => `zmieniono maksymalną kwotę wydatku na ${newValue}${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => `zmieniono kwotę, powyżej której wymagany jest paragon, na ${newValue}${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) => `zmieniono datę comiesięcznego przesyłania raportów na „${newValue}”${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `${enabled ? 'włączono' : 'wyłączono'} zwroty kosztów`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `ustawiono domyślną wartość pola raportu „${fieldName}” na „${defaultValue}”`,
    // The key speaks of disabling, but the flag means enabled: true gives "włączono" and false
    // gives "wyłączono".
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `${optionEnabled ? 'włączono' : 'wyłączono'} opcję „${optionName}” pola raportu „${fieldName}”`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `${enabled ? 'włączono' : 'wyłączono'} tag „${tagName}” na liście „${tagListName}”`,
    updateTagName: ({tagListName, newName, oldName}) => `zmieniono nazwę tagu „${oldName}” na „${newName}” na liście „${tagListName}”`,
    // Inside the first branch the old description is known to be filled, so previouslyQuoted
    // always adds its parenthesis there. Without one, the verb changes from "zmieniono" to
    // "ustawiono".
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription
            ? `zmieniono opis tej przestrzeni roboczej na „${newDescription}”${previouslyQuoted(oldDescription)}`
            : `ustawiono opis tej przestrzeni roboczej na „${newDescription}”`,
    // Both rates are fractions and are shown as whole percentages: 0.25 becomes 25% and 0.125
    // becomes 13%. Rounding also hides floating-point remainders, since 0.07 * 100 is slightly
    // more than 7.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `zmieniono odsetek losowo kontrolowanych raportów na ${Math.round(newAuditRate * 100)}% (wcześniej ${Math.round(oldAuditRate * 100)}%)`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `zmieniono stawkę „${customUnitRateName}” (${customUnitName}) na ${newValue}${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) =>
        `${newValue ? 'włączono' : 'wyłączono'} stawkę „${customUnitRateName}” (${customUnitName})`,
    // A former position of 0 remains visible, because previously leaves out only undefined and the
    // empty string: moving from 0 to 2 ends in "na pozycję 2 (wcześniej 0)".
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `przeniesiono stawkę „${customUnitRateName}” (${customUnitName}) na pozycję ${newValue}${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) =>
        `zmieniono kwotę, powyżej której raporty są zatwierdzane ręcznie, na ${newLimit}${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `zmieniono częstotliwość przesyłania na „${newFrequency}”${previouslyQuoted(oldFrequency)}`,
    // Without an earlier recipient, the parenthesis says that approval had been final at this
    // person, so the two branches describe different starting points and not merely a missing
    // name.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        previousForwardsTo
            ? `zmieniono obieg zatwierdzania dla ${approver}, aby przekazywać zatwierdzone raporty do ${forwardsTo} (wcześniej przekazywano do ${previousForwardsTo})`
            : `zmieniono przepływ zatwierdzania dla ${approver}, aby przekazywać zatwierdzone raporty do ${forwardsTo} (wcześniej ostatecznie zatwierdzone raporty)`,
    // Passes the whole update on, because describePreviousApprover needs both the earlier approver
    // and the default flag.
    changedSubmitsToApprover: (update) =>
        `zmieniono obieg zatwierdzania dla ${update.members}, aby przesyłali raporty do ${update.approver}${describePreviousApprover(update)}`,
    // The default approver may be unnamed. The text then mentions only the role, and the remark
    // about the earlier approver is attached in both branches.
    changedSubmitsToDefault: (update) =>
        update.approver
            ? `zmieniono przepływ zatwierdzania dla ${update.members}, aby składali raporty do domyślnego zatwierdzającego ${update.approver}${describePreviousApprover(update)}`
            : `zmieniono przepływ zatwierdzania dla ${update.members}, aby raporty były przesyłane do domyślnego zatwierdzającego${describePreviousApprover(update)}`,
    // Joins the names once and places them in both plural forms, leaving the choice to whoever
    // reads the returned object. For one submitter the text contains that name alone; for two it
    // contains "Ola i Jan".
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinNames(submittersNames);
        return {
            one: `usunął Cię z procesu akceptacji wydatków i czatu wydatków użytkownika ${names}. Wcześniej przesłane raporty pozostaną dostępne do zatwierdzenia w Twojej skrzynce odbiorczej.`,
            other: `usunął Cię z przepływów zatwierdzania i czatów wydatków ${names}. Poprzednio złożone raporty pozostaną dostępne do zatwierdzenia w Twojej Skrzynce odbiorczej.`,
        };
    },
    // Old and new approver both go through nameApprover, so either may lack a name and appear by
    // address only.
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `zmieniono zatwierdzającego dla ${field} „${name}” na ${nameApprover(newApproverEmail, newApproverName)} (poprzednio ${nameApprover(oldApproverEmail, oldApproverName)})`,
    // Tests the old value first: without one, the code counts as added. Once an old code exists,
    // the new value decides between change and removal. Old "100" with an empty new value
    // therefore reports that "100" was removed.
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `dodano kod GL „${newValue}” do kategorii „${categoryName}”`;
        }
        return newValue
            ? `zmieniono kod GL kategorii „${categoryName}” na „${newValue}” (wcześniej „${oldValue}“)`
            : `usunięto kod GL „${oldValue}” z kategorii „${categoryName}”`;
    },
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `zmieniono typ limitu wydatków kategorii „${categoryName}” na ${newValue} (wcześniej ${oldValue})`
            : `dodano typ limitu wydatków ${newValue} do kategorii „${categoryName}”`,
    // Only the old value selects the wording; the new requirement is printed in both branches and
    // must be readable text.
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `zmieniono wymóg paragonu kategorii „${categoryName}” na ${newValue} (wcześniej ${oldValue})`
            : `zaktualizowano kategorię „${categoryName}”, ustawiając wymóg paragonu na ${newValue}`,
    // The first two tests each require exactly one filled amount, which identifies an added or a
    // removed limit. Both must come before the final return, which prints the two amounts side by
    // side. With an old limit of "100 zł" and no new one, the second test reports the removal.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}) => {
        if (newAmount && !oldAmount) {
            return `dodano nowy maksymalny limit ${newAmount} do kategorii „${categoryName}”`;
        }
        if (oldAmount && !newAmount) {
            return `usunięto maksymalną kwotę ${oldAmount} z kategorii „${categoryName}”`;
        }
        return `zmienił maksymalną kwotę kategorii „${categoryName}” na ${newAmount} (wcześniej ${oldAmount})`;
    },
    // Follows the same order as the GL code message: no old value means added, then the new value
    // separates change from removal.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `dodano kod płacowy „${newValue}” do kategorii „${categoryName}”`;
        }
        return newValue
            ? `zmienił kod płacowy kategorii „${categoryName}” na „${newValue}” (wcześniej „${oldValue}”)`
            : `usunął(-ę) kod płacowy „${oldValue}” z kategorii „${categoryName}”`;
    },
    // The count defaults to 0 when omitted. Only a count above 1 produces the message about all
    // options; with 0 or 1 the text names the single option and adds that all options now share
    // its state.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const verb = allEnabled ? 'włączone' : 'Wyłączone';
        return toggledOptionsCount > 1
            ? `${verb} wszystkie opcje dla pola raportu „${fieldName}”`
            : `${verb} opcję „${optionName}” dla pola raportu „${fieldName}”, dzięki czemu wszystkie opcje są ${verb}`;
    },
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        oldValue
            ? `zaktualizowano znacznik „${tagName}” na liście „${tagListName}”, zmieniając ${updatedField} na „${newValue}” (wcześniej „${oldValue}”)`
            : `zaktualizowano znacznik „${tagName}” na liście „${tagListName}”, dodając ${updatedField} o wartości „${newValue}”`,
    // The changed field selects the sentence, and renaming shows only the old and new names, since
    // taxName would repeat one of them. For "enabled" the old value decides: a tax that was on has
    // just been switched off. An unknown field returns an empty string.
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                return `zmienił nazwę podatku z „${oldValue}” na „${newValue}”`;
            case 'code':
                return `zmienił kod podatkowy dla „${taxName}” z „${oldValue}” na „${newValue}”`;
            case 'rate':
                return `zmienił stawkę podatku dla „${taxName}” z „${oldValue}” na „${newValue}”`;
            case 'enabled':
                return `${oldValue ? 'Wyłączone' : 'włączone'} podatek „${taxName}”`;
            default:
                return '';
        }
    },
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `zmienił część podatku podlegającą zwrotowi w stawce za dystans „${customUnitRateName}” na „${newValue}” (wcześniej „${oldValue}”)`
            : `dodał(a) odzyskiwalną część podatku „${newValue}” do stawki za dystans „${customUnitRateName}`,
    // The comparison with the earlier rate needs both its name and its percentage. If either is
    // missing, the message is worded as an addition, so a half-filled parenthesis cannot appear.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `zmienił stawkę podatku na stawkę za odległość „${customUnitRateName}” na „${newValue} (${newTaxPercentage})” (wcześniej „${oldValue} (${oldTaxPercentage})”)`
            : `dodano stawkę podatku „${newValue} (${newTaxPercentage})” do stawki za odległość „${customUnitRateName}”`,
    // Here the new value is tested first, so an empty one means removal. When just one of the two
    // values is filled, this order gives the same case as the category code messages.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        if (!newValue) {
            return `usunął podpowiedź opisu „${oldValue}” z kategorii „${categoryName}”`;
        }
        return oldValue
            ? `zmieniono podpowiedź opisu kategorii „${categoryName}” na „${newValue}” (wcześniej „${oldValue}”)`
            : `dodano podpowiedź opisu „${newValue}” do kategorii „${categoryName}”`;
    },
    // Matches the feature name exactly, including the capitals in "Ledgerra Cards", and gives it a
    // Polish name. The state word normally leads, but follows the noun for invoicing and tax
    // tracking. A name without its own case is printed as received after the state, so a new
    // feature still produces a message before it has a translation.
    updatedFeatureEnabled: ({enabled, featureName}) => {
        const state = enabled ? 'włączone' : 'Wyłączone';
        switch (featureName) {
            case 'categories':
                return `${state} kategorii`;
            case 'tags':
                return `${state} tagów`;
            case 'workflows':
                return `${state} przepływów pracy`;
            case 'distance rates':
                return `${state} stawki za dystans`;
            case 'accounting':
                return `${state} księgowość`;
            case 'Ledgerra Cards':
                return `${state} Karty Ledgerra`;
            case 'company cards':
                return `${state} firmowe karty`;
            case 'invoicing':
                return `Fakturowanie ${state}`;
            case 'per diem':
                return `${state} dieta`;
            case 'receipt partners':
                return `${state} partnerzy paragonów`;
            case 'rules':
                return `${state} reguły`;
            case 'tax tracking':
                return `Śledzenie podatku ${state}`;
            case 'report fields':
                return `${state} pola raportu`;
            case 'travel':
                return `${state} podróże`;
            default:
                return `${state} ${featureName}`;
        }
    },
};
