/*
 * Builds the German history entries for changes to a workspace, such as its categories, tags,
 * taxes, rates, approvals and members. An entry takes the old and new values and picks its wording
 * by which of them are present: added, changed or removed. Small helpers do the shared work of
 * naming an approver, an on or off state and the former value in brackets. The functions keep no
 * state and just return text, or a pair of plural forms in one case.
 */
import type {TranslationTable} from '../../types';

/**
 * Both fields may be missing, and describePreviousApprover turns each of the four combinations
 * into its own result.
 */
type ApproverUpdate = {previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * Only undefined and the empty string count as no former value. A plain truth test would also drop
 * the number 0, which here gives " (zuvor 0)". The leading space is part of the result, so callers
 * append it with no space of their own.
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : ` (zuvor ${value})`);
/**
 * The check comes before the quotes are added, because a quoted empty string is no longer empty
 * and previously would print it. The text "0" is not empty and so is kept.
 */
const previouslyQuoted = (value?: string) => (value ? previously(`„${value}“`) : '');
const nameState = (isEnabled: boolean) => (isEnabled ? 'aktiviert' : 'deaktiviert');
/**
 * The email is required and comes first; with a name it moves into brackets, as in "Name (email)",
 * otherwise it stands alone.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);

/**
 * The flag for a former default approver decides first, then the name. Flag and name give the
 * bracket with both, the flag alone a general note, the name alone "(zuvor …)", and neither gives
 * an empty string.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    if (wasDefaultApprover) {
        return previousApprover ? `(bisheriger Standardgenehmiger ${previousApprover})` : '(früher Standardgenehmiger)';
    }
    return previousApprover ? `(zuvor ${previousApprover})` : '';
};

/**
 * Joins names the German way, with "und" before the last and no comma there: A, B, C becomes "A, B
 * und C", and a single name stays as it is. An empty list gives an empty string. The slice works
 * on a copy, so the readonly input is not changed.
 */
function joinNames(names: readonly string[]): string {
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} und ${last}` : last;
}

/**
 * Maps the English feature names to German ones. The separator in front is part of the value,
 * because updatedFeatureEnabled appends the entry straight after the state; a new entry without it
 * would run into the word before.
 */
const FEATURES: Readonly<Record<string, string>> = {
    categories: ' Kategorien',
    tags: ' Tags',
    workflows: ' Workflows',
    'distance rates': ' Entfernungsraten',
    accounting: ' Buchhaltung',
    'Ledgerra Cards': ' Ledgerra Cards',
    'company cards': ' Firmenkarten',
    invoicing: '-Rechnungsstellung',
    'per diem': ' Tagespauschale',
    'receipt partners': ' Belegpartner',
    rules: ' Regeln',
    'tax tracking': ' Steuerverfolgung',
    'report fields': ' Berichtsfelder',
    travel: ' Reisen',
};

/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions: TranslationTable['workspaceActions'] = {
    // The email precedes the name here and in nameApprover, so the two can be passed on in the
    // same order.
    addApprovalRule: (approverEmail, approverName, field, name) =>
        `hat ${nameApprover(approverEmail, approverName)} als genehmigende Person für ${field} „${name}“ hinzugefügt`,
    addTag: ({tagListName, tagName}) => `hat das Tag „${tagName}“ zur Liste „${tagListName}“ hinzugefügt`,
    addTax: ({taxName}) => `hat die Steuer „${taxName}“ hinzugefügt`,
    // The type is the first argument but is printed last, in brackets. deleteReportField takes its
    // arguments in the same order.
    addedReportField: (fieldType, fieldName) => `hat das Berichtsfeld „${fieldName}“ hinzugefügt (Typ: ${fieldType})`,
    addedReportFieldOption: ({fieldName, optionName}) => `hat die Option „${optionName}“ zum Berichtsfeld „${fieldName}“ hinzugefügt`,
    changedDefaultApprover: ({newApprover, previousApprover}) =>
        `hat die standardmäßig genehmigende Person in ${newApprover} geändert${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) =>
        `hat ${nameApprover(approverEmail, approverName)} als genehmigende Person für ${field} „${name}“ entfernt`,
    // The plural is settled here, unlike in removedFromApprovalWorkflow: 1 gives "1 Tag", and
    // other counts, 0 included, give "Tags".
    deleteMultipleTags: ({count, tagListName}) => `hat ${count} ${count === 1 ? 'Tag' : 'Tags'} aus der Liste „${tagListName}“ entfernt`,
    deleteReportField: (fieldType, fieldName) => `hat das Berichtsfeld „${fieldName}“ entfernt (Typ: ${fieldType})`,
    deleteTag: ({tagListName, tagName}) => `hat das Tag „${tagName}“ aus der Liste „${tagListName}“ entfernt`,
    deleteTax: ({taxName}) => `hat die Steuer „${taxName}“ entfernt`,
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `hat deine Rolle in ${policyName} von ${oldRole} auf Mitglied geändert. Du wurdest aus allen Spesen-Chats außer deinem eigenen entfernt.`,
    // The former value is quoted like the new one, and the bracket disappears if there was none.
    // The other settings shown in quotes below follow the same pattern.
    preventSelfApproval: ({oldValue, newValue}) => `hat „Selbstgenehmigung verhindern“ auf „${newValue}“ geändert${previouslyQuoted(oldValue)}`,
    // The two texts differ only in the bracket, which names the person reports used to be
    // forwarded to.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        previousForwardsTo
            ? `hat den Genehmigungsworkflow für ${approver} so geändert, dass genehmigte Berichte nicht mehr weitergeleitet werden (zuvor weitergeleitet an ${previousForwardsTo})`
            : `hat den Genehmigungsworkflow für ${approver} so geändert, dass genehmigte Berichte nicht mehr weitergeleitet werden`,
    removedReportFieldOption: ({fieldName, optionName}) => `hat die Option „${optionName}“ aus dem Berichtsfeld „${fieldName}“ entfernt`,
    renamedWorkspaceNameAction: ({oldName, newName}) => `hat diesen Workspace in „${newName}“ umbenannt (zuvor „${oldName}“)`,
    updateApprovalMode: ({newValue, oldValue}) => `hat den Genehmigungsmodus auf „${newValue}“ geändert${previouslyQuoted(oldValue)}`,
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `hat bei „${customUnitName}“ geändert: ${updatedField} „${newValue}“${previouslyQuoted(oldValue)}`,
    // The sentence ends in the state word, so nameState supplies its verb: true gives "aktiviert",
    // false "deaktiviert".
    updateCustomUnitTaxEnabled: ({newValue}) => `hat die Steuerverfolgung für Entfernungssätze ${nameState(newValue)}`,
    updateDefaultBillable: ({oldValue, newValue}) => `hat „Ausgaben an Kunden weiterberechnen“ auf „${newValue}“ geändert${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `hat „Ausgaben erstatten“ auf „${newValue}“ geändert${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAge: ({oldValue, newValue}) => `hat „Maximales Alter einer Ausgabe (Tage)“ auf „${newValue}“ geändert${previouslyQuoted(oldValue)}`,
    // Amounts are shown without quotes, so this uses previously and not previouslyQuoted.
    updateMaxExpenseAmount: ({oldValue, newValue}) => `hat den Höchstbetrag für Ausgaben auf ${newValue} geändert${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) =>
        `hat den Betrag, ab dem ein Beleg erforderlich ist, auf ${newValue} geändert${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) => `hat den Tag der monatlichen Berichtseinreichung auf „${newValue}“ geändert${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `hat Erstattungen ${nameState(enabled)}`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `hat den Standardwert des Berichtsfelds „${fieldName}“ auf „${defaultValue}“ gesetzt`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `hat die Option „${optionName}“ für das Berichtsfeld „${fieldName}“ ${nameState(optionEnabled)}`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `hat das Tag „${tagName}“ in der Liste „${tagListName}“ ${nameState(enabled)}`,
    updateTagName: ({tagListName, newName, oldName}) => `hat das Tag „${oldName}“ in der Liste „${tagListName}“ in „${newName}“ umbenannt`,
    // A former description makes this a change, shown with both texts; without one the entry says
    // the description was set.
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription
            ? `hat die Beschreibung dieses Workspaces in „${newDescription}“ geändert${previouslyQuoted(oldDescription)}`
            : `hat die Beschreibung dieses Workspaces auf „${newDescription}“ gesetzt`,
    // The rates are fractions and are shown as whole percentages: 0.25 becomes 25%, and 0.125 is
    // rounded to 13%. Two rates that differ by less than a percentage point can therefore read the
    // same.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `hat den Anteil der zufällig geprüften Berichte auf ${Math.round(newAuditRate * 100)}% geändert (zuvor ${Math.round(oldAuditRate * 100)}%)`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `hat den Satz „${customUnitRateName}“ (${customUnitName}) auf ${newValue} geändert${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) =>
        `hat den Satz „${customUnitRateName}“ (${customUnitName}) ${nameState(newValue)}`,
    // Positions are printed as given, without adding 1, and a former position of 0 still appears,
    // because previously keeps the number 0.
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `hat den Satz „${customUnitRateName}“ (${customUnitName}) an Position ${newValue} verschoben${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) =>
        `hat den Betrag, ab dem Berichte manuell genehmigt werden, auf ${newLimit} geändert${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `hat die Einreichungshäufigkeit auf „${newFrequency}“ geändert${previouslyQuoted(oldFrequency)}`,
    // A former recipient selects the first text; without one, the second says that the approver's
    // approval used to be final.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        previousForwardsTo
            ? `Genehmigungsworkflow für ${approver} geändert, um genehmigte Berichte an ${forwardsTo} weiterzuleiten (zuvor weitergeleitet an ${previousForwardsTo})`
            : `Genehmigungs-Workflow für ${approver} geändert, um genehmigte Berichte an ${forwardsTo} weiterzuleiten (zuvor endgültig genehmigte Berichte)`,
    // Takes the members as ready text, not as a list, so joining several names is up to the
    // caller.
    changedSubmitsToApprover: ({members, approver, previousApprover, wasDefaultApprover}) =>
        `hat den Genehmigungsworkflow für ${members} geändert, sodass Berichte an ${approver} eingereicht werden${describePreviousApprover({previousApprover, wasDefaultApprover})}`,
    // The brackets around the choice matter: "+" binds tighter than "?:", so without them the note
    // on the previous approver would be attached only to the second text.
    changedSubmitsToDefault: ({members, approver, previousApprover, wasDefaultApprover}) =>
        (approver
            ? `hat den Genehmigungsworkflow für ${members} so geändert, dass Berichte an den Standardgenehmiger ${approver} eingereicht werden`
            : `den Genehmigungsworkflow für ${members} geändert, sodass Berichte beim Standardgenehmiger eingereicht werden`) +
        describePreviousApprover({previousApprover, wasDefaultApprover}),
    // The names are those of the submitters; the person removed is addressed as "dich". They are
    // joined once and used in both plural forms, and the choice between the forms is made by
    // whoever receives the pair.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinNames(submittersNames);
        return {
            one: `hat dich aus dem Genehmigungsworkflow und dem Spesen-Chat von ${names} entfernt. Zuvor eingereichte Berichte kannst du weiterhin in deinem Posteingang genehmigen.`,
            other: `hat dich aus den Genehmigungsabläufen und Spesen-Chats von ${names} entfernt. Zuvor eingereichte Berichte kannst du weiterhin in deinem Posteingang genehmigen.`,
        };
    },
    // The approver's email and name are passed to nameApprover for both the new and the old
    // person, so either may lack a name.
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `Genehmigende Person für ${field} „${name}“ zu ${nameApprover(newApproverEmail, newApproverName)} geändert (zuvor ${nameApprover(oldApproverEmail, oldApproverName)})`,
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        // No old code means an addition. Past this point an old code exists, and the new one
        // decides between a change and a removal.
        if (!oldValue) {
            return `den Hauptbuchcode „${newValue}“ zur Kategorie „${categoryName}“ hinzugefügt`;
        }
        return newValue
            ? `den Kontenplan-Code der Kategorie „${categoryName}“ in „${newValue}“ geändert (zuvor „${oldValue}“)`
            : `hat den Hauptbuchcode „${oldValue}“ aus der Kategorie „${categoryName}“ entfernt`;
    },
    // Without an old value the limit type counts as newly added; there is no separate text for
    // removing it.
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `hat die Art des Ausgabenlimits der Kategorie „${categoryName}“ auf ${newValue} geändert (zuvor ${oldValue})`
            : `hat die Art des Ausgabenlimits ${newValue} zur Kategorie „${categoryName}“ hinzugefügt`,
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `hat die Belegpflicht der Kategorie „${categoryName}“ auf ${newValue} geändert (zuvor ${oldValue})`
            : `hat die Kategorie „${categoryName}“ aktualisiert und ihre Belegpflicht auf ${newValue} gesetzt`,
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}) => {
        // The two guards handle an amount on one side only. With both set, neither matches and the
        // last return names the two: from 50 € to 80 € reads "auf 80 € geändert (zuvor 50 €)".
        if (newAmount && !oldAmount) {
            return `einen maximalen Betrag von ${newAmount} zur Kategorie „${categoryName}“ hinzugefügt`;
        }
        if (oldAmount && !newAmount) {
            return `hat den Maximalbetrag von ${oldAmount} aus der Kategorie „${categoryName}“ entfernt`;
        }
        return `hat den Maximalbetrag der Kategorie „${categoryName}“ auf ${newAmount} geändert (zuvor ${oldAmount})`;
    },
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        // Follows the same order as the general ledger code: addition first, then change or
        // removal by the new value.
        if (!oldValue) {
            return `den Gehaltsabrechnungscode „${newValue}“ zur Kategorie „${categoryName}“ hinzugefügt`;
        }
        return newValue
            ? `hat den Gehaltsabrechnungscode der Kategorie „${categoryName}“ in „${newValue}“ geändert (zuvor „${oldValue}“)`
            : `hat den Lohnabrechnungscode „${oldValue}“ aus der Kategorie „${categoryName}“ entfernt`;
    },
    // A missing count is taken as 0. More than 1 selects the text about all options, while 0 or 1
    // names the single option, so optionName is needed in that case. The state comes from
    // allEnabled in both.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = nameState(allEnabled);
        return toggledOptionsCount > 1
            ? `${state} alle Optionen für das Berichtsfeld „${fieldName}“`
            : `${state} die Option "${optionName}" für das Berichtsfeld "${fieldName}", sodass alle Optionen ${state}`;
    },
    // The updated field's name is inserted as it comes, so it has to be translated before the
    // call.
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        oldValue
            ? `hat das Tag „${tagName}“ in der Liste „${tagListName}“ aktualisiert, indem ${updatedField} in „${newValue}“ geändert wurde (zuvor „${oldValue}“)`
            : `hat das Tag „${tagName}“ in der Liste „${tagListName}“ aktualisiert, indem ein(e) ${updatedField} mit dem Wert „${newValue}“ hinzugefügt wurde`,
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                // For a rename the old and new values are themselves the names, so taxName isn't
                // used here.
                return `die Steuer „${oldValue}“ in „${newValue}“ umbenannt`;
            case 'code':
                return `hat den Steuerschlüssel für „${taxName}“ von „${oldValue}“ in „${newValue}“ geändert`;
            case 'rate':
                return `Steuersatz für „${taxName}“ von „${oldValue}“ auf „${newValue}“ geändert`;
            case 'enabled':
                // The new state is derived by negating the old one, and newValue isn't read: a tax
                // that was on gives "deaktiviert".
                return `${nameState(!oldValue)} die Steuer „${taxName}“`;
            default:
                // A field without a case of its own gives an empty text, which callers have to
                // expect.
                return '';
        }
    },
    // A missing old value, or one that counts as false, selects the wording for a newly added
    // share.
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `hat den erstattungsfähigen Steueranteil am Distanzsatz „${customUnitRateName}“ auf „${newValue}“ geändert (zuvor „${oldValue}“)`
            : `hat einen steuererstattungsfähigen Anteil von „${newValue}“ zum Entfernungssatz „${customUnitRateName}“ hinzugefügt`,
    // The change wording needs both the old rate and its percentage, since it prints them
    // together. If either is missing, the entry reads as an addition.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `den Steuersatz für den Entfernungssatz „${customUnitRateName}“ zu „${newValue} (${newTaxPercentage})“ geändert (zuvor „${oldValue} (${oldTaxPercentage})“)`
            : `den Steuersatz „${newValue} (${newTaxPercentage})“ zum Kilometersatz „${customUnitRateName}“ hinzugefügt`,
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        // An empty new hint is a removal and is tested first; after that the old hint separates a
        // change from an addition.
        if (!newValue) {
            return `den Beschreibungshinweis „${oldValue}“ aus der Kategorie „${categoryName}“ entfernt`;
        }
        return oldValue
            ? `den Beschreibungshinweis der Kategorie „${categoryName}“ zu „${newValue}“ geändert (zuvor „${oldValue}“)`
            : `den Beschreibungshinweis „${newValue}“ zur Kategorie „${categoryName}“ hinzugefügt`;
    },
    // Feature names without an entry in FEATURES are shown untranslated, and the fallback adds the
    // space that the table's values otherwise bring along. For example, enabling "categories"
    // gives "aktiviert Kategorien".
    updatedFeatureEnabled: ({enabled, featureName}) => `${nameState(enabled)}${FEATURES[featureName] ?? ` ${featureName}`}`,
};
