/*
 * Dutch sentences for the history of a workspace: approvers, tags, taxes, categories, report
 * fields, rates and features. Each entry takes the details of one change and returns text, or a
 * pair of plural forms in the case of removedFromApprovalWorkflow. Small helpers at the top supply
 * the parts that recur, such as the former value in brackets, an approver's name with email, and
 * the on or off state. Entries for values that can be added, changed or removed choose their
 * wording by checking which of the old and new value is filled. Nothing is stored between calls.
 */
import type {TranslationTable} from '../../types';

/**
 * The part of an approver change that changedSubmitsToApprover, changedSubmitsToDefault and
 * describePreviousApprover read. members is already one piece of text, not a list. approver can be
 * empty in changedSubmitsToDefault, which then leaves it out.
 */
type ApproverUpdate = {members: string; approver: string; previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * Tests for undefined and the empty string instead of any falsy value, so that a number 0 still
 * counts as a former value: 0 gives " (voorheen 0)". A plain truthiness check would drop it.
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : ` (voorheen ${value})`);
/**
 * The emptiness check has to come before the quotes are added, since a pair of quotes around
 * nothing would no longer be empty to previously. "Maandelijks" gives ` (voorheen "Maandelijks")`.
 */
const previouslyQuoted = (value?: string) => (value ? previously(`"${value}"`) : '');
/**
 * The email is the fallback as well as the addition: with a name the result is the name followed
 * by the email in brackets, without one just the email.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);
/**
 * For use at the end of a sentence that starts with "heeft", as in "heeft terugbetalingen
 * ingeschakeld".
 */
const nameState = (isEnabled: boolean) => (isEnabled ? 'ingeschakeld' : 'uitgeschakeld');
/** Where the state comes first. */
const startWithState = (isEnabled: boolean) => (isEnabled ? 'ingeschakeld' : 'Uitgeschakeld');

/**
 * Builds the closing bracket of an approver change from two optional facts. A former default
 * approver is named as such, even when the email is unknown; any other former approver is shown by
 * email alone. With neither fact the result is empty.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    // Checked first, because a known email alone would otherwise hide that this was the default
    // approver.
    if (wasDefaultApprover) {
        return previousApprover ? ` (voorheen standaardgoedkeurder ${previousApprover})` : ' (voorheen standaardgoedkeurder)';
    }
    return previousApprover ? ` (voorheen ${previousApprover})` : '';
};

/**
 * Joins names the Dutch way, with commas and "en" before the last: A, B and C give "A, B en C",
 * and two names give "A en B". A single name is returned as it is and an empty list gives an empty
 * string. The input list isn't modified, since slice makes a copy.
 */
function joinNames(names: readonly string[]): string {
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} en ${last}` : last;
}

/**
 * Dutch names for features, keyed by the English name that updatedFeatureEnabled receives. Partial
 * makes a lookup possibly undefined for the type checker, which forces a fallback for names not
 * listed here. Keys must match exactly, including spaces.
 */
const FEATURES: Partial<Record<string, string>> = {
    categories: 'categorieën',
    'distance rates': 'afstandstarieven',
    accounting: 'boekhouding',
    'company cards': 'bedrijfskaarten',
    invoicing: 'facturatie',
    'per diem': 'dagvergoeding',
    'receipt partners': 'bonpartners',
    rules: 'regels',
    'tax tracking': 'belastingregistratie',
    'report fields': 'rapportvelden',
    travel: 'reizen',
};

/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions: TranslationTable['workspaceActions'] = {
    // The four values are positional, with email before name; nameApprover turns them round for
    // display.
    addApprovalRule: (approverEmail, approverName, field, name) =>
        `heeft ${nameApprover(approverEmail, approverName)} toegevoegd als goedkeurder voor het veld ${field} "${name}"`,
    addTag: ({tagListName, tagName}) => `heeft de tag "${tagName}" toegevoegd aan de lijst "${tagListName}"`,
    addTax: ({taxName}) => `heeft de belasting "${taxName}" toegevoegd`,
    addedReportField: (fieldType, fieldName) => `heeft het rapportveld "${fieldName}" (${fieldType}) toegevoegd`,
    addedReportFieldOption: ({fieldName, optionName}) => `heeft de optie "${optionName}" toegevoegd aan het rapportveld "${fieldName}"`,
    // The approver is shown without quotes, hence previously and not previouslyQuoted.
    changedDefaultApprover: ({newApprover, previousApprover}) => `heeft de standaardgoedkeurder gewijzigd naar ${newApprover}${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) =>
        `heeft ${nameApprover(approverEmail, approverName)} verwijderd als goedkeurder voor het veld ${field} "${name}"`,
    // Only exactly 1 takes the singular, so 0 reads "0 tags".
    deleteMultipleTags: ({count, tagListName}) => `heeft ${count} ${count === 1 ? 'tag' : 'tags'} verwijderd uit de lijst "${tagListName}"`,
    deleteReportField: (fieldType, fieldName) => `heeft het rapportveld "${fieldName}" (${fieldType}) verwijderd`,
    deleteTag: ({tagListName, tagName}) => `heeft de tag "${tagName}" verwijderd uit de lijst "${tagListName}"`,
    deleteTax: ({taxName}) => `heeft de belasting "${taxName}" verwijderd`,
    // Speaks to the reader as "je", so it suits only the person whose role changed.
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `heeft je rol in ${policyName} gewijzigd van ${oldRole} naar lid. Je bent verwijderd uit alle onkostenchats van indieners, behalve die van jezelf.`,
    preventSelfApproval: ({oldValue, newValue}) => `heeft "Zelfgoedkeuring voorkomen" gewijzigd naar "${newValue}"${previouslyQuoted(oldValue)}`,
    // The bracketed part appears only if the former recipient is known, and brings its own leading
    // space.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        `heeft de goedkeuringsworkflow voor ${approver} gewijzigd zodat goedgekeurde rapporten niet meer worden doorgestuurd${
            previousForwardsTo ? ` (voorheen doorgestuurd naar ${previousForwardsTo})` : ''
        }`,
    removedReportFieldOption: ({fieldName, optionName}) => `heeft de optie "${optionName}" verwijderd uit het rapportveld "${fieldName}"`,
    // The old name is always printed here, so both names are required.
    renamedWorkspaceNameAction: ({oldName, newName}) => `heeft de naam van deze werkruimte gewijzigd naar "${newName}" (voorheen "${oldName}")`,
    updateApprovalMode: ({newValue, oldValue}) => `heeft de goedkeuringsmodus gewijzigd naar "${newValue}"${previouslyQuoted(oldValue)}`,
    // updatedField goes in directly after "heeft" and must be a Dutch noun phrase that fits there,
    // such as "het bedrag".
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `heeft ${updatedField} van ${customUnitName} gewijzigd naar "${newValue}"${previouslyQuoted(oldValue)}`,
    updateCustomUnitTaxEnabled: ({newValue}) => `heeft belastingregistratie voor afstandstarieven ${nameState(newValue)}`,
    updateDefaultBillable: ({oldValue, newValue}) => `heeft "Uitgaven doorberekenen aan klanten" gewijzigd naar "${newValue}"${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `heeft "Uitgaven terugbetalen" gewijzigd naar "${newValue}"${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAge: ({oldValue, newValue}) => `heeft "Maximale leeftijd van uitgaven (dagen)" gewijzigd naar "${newValue}"${previouslyQuoted(oldValue)}`,
    // Amounts are shown bare, so the former one goes through previously and stays unquoted as
    // well.
    updateMaxExpenseAmount: ({oldValue, newValue}) => `heeft het maximumbedrag per uitgave gewijzigd naar ${newValue}${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) =>
        `heeft het bedrag waarboven een bon vereist is gewijzigd naar ${newValue}${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) =>
        `heeft de datum voor het maandelijks indienen van rapporten gewijzigd naar "${newValue}"${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `heeft terugbetalingen ${nameState(enabled)}`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `heeft de standaardwaarde van het rapportveld "${fieldName}" ingesteld op "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `heeft de optie "${optionName}" voor het rapportveld "${fieldName}" ${nameState(optionEnabled)}`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `heeft de tag "${tagName}" in de lijst "${tagListName}" ${nameState(enabled)}`,
    updateTagName: ({tagListName, newName, oldName}) => `heeft de naam van de tag "${oldName}" in de lijst "${tagListName}" gewijzigd naar "${newName}"`,
    // A filled old description makes this a change; otherwise the text is about setting one for
    // the first time.
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription
            ? `heeft de beschrijving van deze werkruimte gewijzigd naar "${newDescription}"${previouslyQuoted(oldDescription)}`
            : `heeft de beschrijving van deze werkruimte ingesteld op "${newDescription}"`,
    // The rates are fractions and are shown as whole percentages: 0.25 becomes 25%. Rounding also
    // hides floating-point residue, as 0.07 * 100 isn't exactly 7. Rates that differ by less than
    // a percent can therefore look equal.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `heeft het aandeel rapporten dat willekeurig wordt gecontroleerd gewijzigd naar ${Math.round(newAuditRate * 100)}% (voorheen ${Math.round(oldAuditRate * 100)}%)`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `heeft het tarief "${customUnitRateName}" (${customUnitName}) gewijzigd naar ${newValue}${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) =>
        `heeft het tarief "${customUnitRateName}" (${customUnitName}) ${nameState(newValue)}`,
    // A numeric old position of 0 is still reported, because previously only skips undefined and
    // the empty string.
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `heeft het tarief "${customUnitRateName}" (${customUnitName}) verplaatst naar positie ${newValue}${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) =>
        `heeft het bedrag waarboven rapporten handmatig worden goedgekeurd gewijzigd naar ${newLimit}${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `heeft de indienfrequentie gewijzigd naar "${newFrequency}"${previouslyQuoted(oldFrequency)}`,
    // Without a former recipient, the approver used to be the last step, so the second text says
    // that reports were finally approved there.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        previousForwardsTo
            ? `heeft de goedkeuringsworkflow voor ${approver} gewijzigd zodat goedgekeurde rapporten worden doorgestuurd naar ${forwardsTo} (voorheen doorgestuurd naar ${previousForwardsTo})`
            : `goedkeuringsworkflow voor ${approver} gewijzigd zodat goedgekeurde rapporten worden doorgestuurd naar ${forwardsTo} (voorheen definitief goedgekeurde rapporten)`,
    // The whole update is passed on, so that describePreviousApprover can read both the former
    // approver and whether it was the default.
    changedSubmitsToApprover: (update) =>
        `heeft de goedkeuringsworkflow voor ${update.members} gewijzigd om rapporten in te dienen bij ${update.approver}${describePreviousApprover(update)}`,
    // The default approver is named only when its email is filled; the rest of the sentence stands
    // without it.
    changedSubmitsToDefault: (update) =>
        `heeft de goedkeuringsworkflow voor ${update.members} ${
            update.approver
                ? `gewijzigd zodat rapporten bij de standaardgoedkeurder ${update.approver} worden ingediend`
                : 'gewijzigd zodat rapporten bij de standaardgoedkeurder worden ingediend'
        }${describePreviousApprover(update)}`,
    // Returns a singular and a plural form, both with the full list of names; the caller picks one
    // by its count. Names are joined once and shared by the two.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinNames(submittersNames);
        return {
            one: `heeft je verwijderd uit de goedkeuringsworkflow en onkostenchat van ${names}. Eerder ingediende rapporten blijven beschikbaar voor goedkeuring in je inbox.`,
            other: `heeft je verwijderd uit de goedkeuringsworkflows en onkostenchats van ${names}. Eerder ingediende rapporten blijven beschikbaar voor goedkeuring in je Inbox.`,
        };
    },
    // Both approvers are formatted on their own, so one may show a name with email and the other
    // only an email.
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `heeft de fiatteur voor het veld ${field} "${name}" gewijzigd naar ${nameApprover(newApproverEmail, newApproverName)} (voorheen ${nameApprover(oldApproverEmail, oldApproverName)})`,
    // Three outcomes: no old code means added, an old code without a new one means removed, and
    // both mean changed.
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `heeft de GL-code "${newValue}” toegevoegd aan de categorie "${categoryName}"`;
        }
        return newValue
            ? `GL-code van categorie “${categoryName}” gewijzigd naar “${newValue}” (was eerder “${oldValue}“)`
            : `heeft de GL-code "${oldValue}" verwijderd uit de categorie "${categoryName}"`;
    },
    // The old value decides between a change and a first setting.
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `heeft het type uitgavenlimiet van de categorie "${categoryName}" gewijzigd naar ${newValue} (voorheen ${oldValue})`
            : `heeft het type uitgavenlimiet ${newValue} toegevoegd aan de categorie "${categoryName}"`,
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `heeft de bonverplichting van de categorie "${categoryName}" gewijzigd naar ${newValue} (voorheen ${oldValue})`
            : `heeft de bonverplichting van de categorie "${categoryName}" ingesteld op ${newValue}`,
    // Adding and removing are handled first, so that the last sentence can name both amounts. From
    // empty to "€ 50" is an addition, from "€ 50" to empty a removal, and from "€ 50" to "€ 75" a
    // change.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}) => {
        if (newAmount && !oldAmount) {
            return `heeft een maximaal bedrag van ${newAmount} toegevoegd aan de categorie "${categoryName}"`;
        }
        if (oldAmount && !newAmount) {
            return `heeft het maximum bedrag ${oldAmount} verwijderd uit de categorie "${categoryName}"`;
        }
        return `heeft het maximumbedrag voor de categorie "${categoryName}" gewijzigd naar ${newAmount} (voorheen ${oldAmount})`;
    },
    // Follows the same three outcomes as updateCategoryGLCode, with the old value checked first.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `heeft de looncode "${newValue}" toegevoegd aan de categorie "${categoryName}"`;
        }
        return newValue
            ? `heeft de looncode van categorie "${categoryName}" gewijzigd naar “${newValue}” (voorheen “${oldValue}”)`
            : `heeft de looncode "${oldValue}" verwijderd uit de categorie "${categoryName}"`;
    },
    // A missing count is taken as 0, so the text about a single option is used unless more than
    // one was toggled. Only that text needs optionName.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = startWithState(allEnabled);
        return toggledOptionsCount > 1
            ? `${state} alle opties voor het rapportveld "${fieldName}"`
            : `${state} de optie "${optionName}" voor het rapportveld "${fieldName}", waardoor alle opties ${state}`;
    },
    // An old value makes this an edit of updatedField; without one the field is described as newly
    // added.
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        oldValue
            ? `heeft de tag "${tagName}" op de lijst "${tagListName}" bijgewerkt door de ${updatedField} te wijzigen in "${newValue}" (voorheen "${oldValue}")`
            : `heeft de tag "${tagName}" in de lijst "${tagListName}" bijgewerkt door een ${updatedField} met de waarde "${newValue}" toe te voegen`,
    // Picks a sentence by the field that changed. The name case shows the old and new name and
    // doesn't use taxName, which the other cases need to identify the tax.
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                return `heeft de belasting "${oldValue}" gewijzigd in "${newValue}"`;
            case 'code':
                return `heeft de belastingcode voor "${taxName}" gewijzigd van "${oldValue}" naar "${newValue}"`;
            case 'rate':
                return `heeft het belastingtarief voor „${taxName}” gewijzigd van „${oldValue}” naar „${newValue}”`;
            // The new state is derived as the opposite of oldValue; newValue isn't read.
            case 'enabled':
                return `${startWithState(!oldValue)} de belasting “${taxName}”`;
            // A field outside these four gives an empty string, so the caller gets no text to
            // show.
            default:
                return '';
        }
    },
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `heeft het terugvorderbare belastingdeel op het afstandstarief "${customUnitRateName}" gewijzigd naar "${newValue}" (voorheen "${oldValue}")`
            : `heeft een terugvorderbaar belastingdeel van "${newValue}" toegevoegd aan het kilometertarief "${customUnitRateName}"`,
    // Counts as a change only if both the old rate and its percentage are filled. If either is
    // missing, the old pair can't be shown in full and the text speaks of an addition.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `heeft het belastingtarief op het afstanden tarief "${customUnitRateName}" gewijzigd naar "${newValue} (${newTaxPercentage})" (voorheen "${oldValue} (${oldTaxPercentage})")`
            : `heeft het belastingtarief "${newValue} (${newTaxPercentage})" toegevoegd aan het afstandstarief "${customUnitRateName}"`,
    // Here removal is checked first, by an empty new hint; after that the old hint separates a
    // change from an addition.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        if (!newValue) {
            return `heeft de beschrijvingshint "${oldValue}" verwijderd uit de categorie "${categoryName}"`;
        }
        return oldValue
            ? `heeft de categorie-beschrijvingshint van "${categoryName}" gewijzigd naar “${newValue}” (voorheen “${oldValue}”)`
            : `heeft de beschrijvingshint "${newValue}" toegevoegd aan de categorie "${categoryName}"`;
    },
    // A feature without a Dutch name in FEATURES is shown under the name it came in with: "travel"
    // becomes "reizen", an unlisted name stays as it is.
    updatedFeatureEnabled: ({enabled, featureName}) => `${startWithState(enabled)} ${FEATURES[featureName] ?? featureName}`,
};
