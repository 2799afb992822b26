/*
 * Builds the Italian sentences that describe changes to a workspace. Each entry takes the values
 * of one change and returns text, except removedFromApprovalWorkflow, which returns a singular and
 * a plural form. The small helpers above the table write the parts that recur: the earlier value
 * in brackets, an approver's name, an enabled or disabled state and a list of names. Many entries
 * choose between added, changed and removed wording by testing whether the old or new value is
 * present. Nothing is stored between calls, so the result depends only on the arguments.
 */
import type {TranslationTable} from '../../types';

/**
 * Both fields are optional and independent, so describePreviousApprover has four combinations to
 * cover.
 */
type ApproverUpdate = {previousApprover?: string; wasDefaultApprover?: boolean};
/**
 * Returns the bracketed earlier value with its own leading space, so callers append it directly
 * and get no stray space when there is nothing to show. Only undefined and the empty string count
 * as nothing. A plain truthiness test would also drop 0, which here gives " (in precedenza 0)".
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : ` (in precedenza ${value})`);
/**
 * The value is tested before the quotes are added, because an empty string in quotes is no longer
 * empty and previously would print it. A value of Mensile gives ' (in precedenza "Mensile")'.
 */
const previouslyQuoted = (value?: string) => (value ? previously(`"${value}"`) : '');
/**
 * Falls back to the bare email when the name is missing or empty, so no empty name or brackets
 * appear.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);
/**
 * The participle serves two uses: after "ha" as a verb, and by itself as a state.
 */
const nameState = (isEnabled: boolean) => (isEnabled ? 'abilitato' : 'disabilitato');
/**
 * Picks the wording for the approver that was replaced. The default approver is described as such
 * even when nobody is named, and with neither field set the result is empty.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    // Checked first, since a default approver may also have a name, and the second return would
    // lose the fact that it was the default.
    if (wasDefaultApprover) {
        return previousApprover ? `(in precedenza approvatore predefinito ${previousApprover})` : '(in precedenza approvatore predefinito)';
    }
    return previousApprover ? `(precedentemente ${previousApprover})` : '';
};
/**
 * Joins names the Italian way, with commas and a final "e": A, B and C give "A, B e C", and A and
 * B give "A e B". A single name comes back alone, and an empty list gives an empty string. slice
 * copies, so the caller's array is left unchanged.
 */
function joinNames(names: readonly string[]): string {
    // at(-1) is undefined for an empty list, hence the fallback.
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} e ${last}` : last;
}
/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions: TranslationTable['workspaceActions'] = {
    // Takes positional arguments, with the email before the name. deleteApprovalRule uses the same
    // order, so keep the two in step.
    addApprovalRule: (approverEmail, approverName, field, name) =>
        `ha aggiunto ${nameApprover(approverEmail, approverName)} come approvatore per ${field} "${name}"`,
    addTag: ({tagListName, tagName}) => `ha aggiunto il tag "${tagName}" all'elenco "${tagListName}"`,
    addTax: ({taxName}) => `ha aggiunto l'imposta "${taxName}"`,
    // The type is the first argument, although the sentence prints the name first and the type in
    // brackets. deleteReportField works the same way.
    addedReportField: (fieldType, fieldName) => `ha aggiunto il campo del report "${fieldName}" (${fieldType})`,
    addedReportFieldOption: ({fieldName, optionName}) => `ha aggiunto l'opzione "${optionName}" al campo del report "${fieldName}"`,
    // Without a previous approver, the sentence ends after the new one.
    changedDefaultApprover: ({newApprover, previousApprover}) => `ha cambiato l'approvatore predefinito in ${newApprover}${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) =>
        `ha rimosso ${nameApprover(approverEmail, approverName)} come approvatore per ${field} "${name}"`,
    // "tag" has the same form in the Italian plural, so one sentence serves every count.
    deleteMultipleTags: ({count, tagListName}) => `ha rimosso ${count} tag dall'elenco "${tagListName}"`,
    deleteReportField: (fieldType, fieldName) => `ha rimosso il campo del report "${fieldName}" (${fieldType})`,
    deleteTag: ({tagListName, tagName}) => `ha rimosso il tag "${tagName}" dall'elenco "${tagListName}"`,
    deleteTax: ({taxName}) => `ha rimosso l'imposta "${taxName}"`,
    // Speaks to the person whose role changed. The new role is written into the text as membro;
    // only the old one is passed in.
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `ha cambiato il tuo ruolo in ${policyName} da ${oldRole} a membro. Non fai più parte delle chat di spesa degli altri, ma solo della tua.`,
    // The quoted setting label is part of the text. Its new value is quoted too, so the old one
    // goes through previouslyQuoted to match.
    preventSelfApproval: ({oldValue, newValue}) => `ha modificato "Impedisci l'autoapprovazione" in "${newValue}"${previouslyQuoted(oldValue)}`,
    // Names the former recipient only when there was one, since the bracketed part would otherwise
    // have nobody to name.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        previousForwardsTo
            ? `ha modificato il flusso di approvazione per ${approver} per interrompere l'inoltro dei report approvati (in precedenza inoltrati a ${previousForwardsTo})`
            : `ha modificato il flusso di approvazione per ${approver} per interrompere l'inoltro dei report approvati`,
    removedReportFieldOption: ({fieldName, optionName}) => `ha rimosso l'opzione "${optionName}" dal campo del report "${fieldName}"`,
    renamedWorkspaceNameAction: ({oldName, newName}) => `ha cambiato il nome di questo workspace in "${newName}" (in precedenza "${oldName}")`,
    updateApprovalMode: ({newValue, oldValue}) => `ha cambiato la modalità di approvazione in "${newValue}"${previouslyQuoted(oldValue)}`,
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `ha modificato ${updatedField} di ${customUnitName} in "${newValue}"${previouslyQuoted(oldValue)}`,
    // nameState turns the boolean into the verb: true gives "ha abilitato il monitoraggio", false
    // "ha disabilitato il monitoraggio".
    updateCustomUnitTaxEnabled: ({newValue}) => `ha ${nameState(newValue)} il monitoraggio delle imposte sulle tariffe distanza`,
    updateDefaultBillable: ({oldValue, newValue}) => `ha modificato "Riaddebita le spese ai clienti" in "${newValue}"${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `ha modificato "Rimborsa le spese" in "${newValue}"${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAge: ({oldValue, newValue}) => `ha modificato "Età massima della spesa (giorni)" in "${newValue}"${previouslyQuoted(oldValue)}`,
    // Amounts are printed without quotes, so this uses previously and not previouslyQuoted. An old
    // amount of 0 is therefore still shown.
    updateMaxExpenseAmount: ({oldValue, newValue}) => `ha modificato l'importo massimo della spesa in ${newValue}${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) =>
        `ha modificato l'importo oltre il quale serve una ricevuta in ${newValue}${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) => `ha modificato la data dell'invio mensile dei report in "${newValue}"${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `ha ${nameState(enabled)} i rimborsi`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `ha impostato il valore predefinito del campo del report "${fieldName}" su "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `ha ${nameState(optionEnabled)} l'opzione "${optionName}" per il campo del report "${fieldName}"`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `ha ${nameState(enabled)} il tag "${tagName}" nell'elenco "${tagListName}"`,
    updateTagName: ({tagListName, newName, oldName}) => `ha rinominato il tag "${oldName}" in "${newName}" nell'elenco "${tagListName}"`,
    // An empty old description counts as none, and the text then says the description was set, not
    // changed.
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription
            ? `ha cambiato la descrizione di questo workspace in "${newDescription}"${previouslyQuoted(oldDescription)}`
            : `ha impostato la descrizione di questo workspace su "${newDescription}"`,
    // Rates are fractions of 1, turned into whole percentages: 0.25 gives 25%. Rounding also
    // removes floating-point noise, since 0.07 * 100 is 7.000000000000001 in JavaScript. Anything
    // below 0.005 shows as 0%.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `ha modificato la quota di report controllati a campione in ${Math.round(newAuditRate * 100)}% (in precedenza ${Math.round(oldAuditRate * 100)}%)`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `ha modificato la tariffa "${customUnitRateName}" di ${customUnitName} in ${newValue}${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) =>
        `ha ${nameState(newValue)} la tariffa "${customUnitRateName}" di ${customUnitName}`,
    // Positions are printed as given, with no offset added. previously keeps a numeric 0, so a
    // move away from position 0 still shows where the rate was.
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `ha spostato la tariffa "${customUnitRateName}" di ${customUnitName} alla posizione ${newValue}${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) =>
        `ha modificato l'importo oltre il quale i report si approvano a mano in ${newLimit}${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) =>
        `ha cambiato la frequenza di invio in "${newFrequency}"${previouslyQuoted(oldFrequency)}`,
    // Unlike removedForwardsTo, the branch without a former recipient still adds a bracketed note:
    // before the change, only finally approved reports were forwarded.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        previousForwardsTo
            ? `ha modificato il flusso di approvazione per ${approver} per inoltrare i report approvati a ${forwardsTo} (in precedenza inoltrati a ${previousForwardsTo})`
            : `ha modificato il flusso di approvazione per ${approver} in modo da inoltrare i report approvati a ${forwardsTo} (in precedenza solo i report approvati finali)`,
    // The whole update is kept as one object so that it can also be handed to
    // describePreviousApprover.
    changedSubmitsToApprover: (update) =>
        `ha modificato il flusso di approvazione per ${update.members} in modo che inviino i report a ${update.approver}${describePreviousApprover(update)}`,
    // The default approver's name is optional. Its leading space sits inside the inner template,
    // so leaving the name out leaves no gap.
    changedSubmitsToDefault: (update) =>
        `ha modificato il flusso di approvazione per ${update.members} per inviare i report all'approvatore predefinito${update.approver ? ` ${update.approver}` : ''}${describePreviousApprover(update)}`,
    // Speaks to the approver who was removed. The names are joined once and used in both forms,
    // and the caller picks the form.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinNames(submittersNames);
        return {
            one: `ti ha rimosso dal workflow di approvazione e dalla chat di spesa di ${names}. I report inviati in precedenza restano disponibili per l'approvazione nella tua Inbox.`,
            other: `ti ha rimosso dai workflow di approvazione e dalle chat delle spese di ${names}. I report inviati in precedenza restano disponibili per l'approvazione nella tua Inbox.`,
        };
    },
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `ha cambiato l'approvatore per il ${field} "${name}" in ${nameApprover(newApproverEmail, newApproverName)} (in precedenza ${nameApprover(oldApproverEmail, oldApproverName)})`,
    // The presence of each value decides the wording: no old code means added, both mean changed,
    // and only an old code means removed.
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        // Tested first, so both sentences below can print oldValue.
        if (!oldValue) {
            return `aggiunto il codice GL "${newValue}" alla categoria "${categoryName}"`;
        }
        return newValue
            ? `ha modificato il codice GL della categoria “${categoryName}” in “${newValue}” (in precedenza “${oldValue}“)`
            : `ha rimosso il codice GL "${oldValue}" dalla categoria "${categoryName}"`;
    },
    // Only the old value decides between changed and added; an empty string counts as no earlier
    // type.
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `ha modificato il tipo di limite di spesa della categoria "${categoryName}" in ${newValue} (in precedenza ${oldValue})`
            : `ha aggiunto il tipo di limite di spesa ${newValue} alla categoria "${categoryName}"`,
    // Follows the same rule as updateCategoryExpenseLimitType: without an old value, the
    // requirement is described as newly set.
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `ha modificato il requisito di ricevuta della categoria "${categoryName}" in ${newValue} (in precedenza ${oldValue})`
            : `ha aggiornato la categoria "${categoryName}" impostando il requisito di ricevuta su ${newValue}`,
    // Compares which amounts are present: only a new one means added, only an old one means
    // removed, and two amounts reach the last sentence, which prints both.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}) => {
        if (newAmount && !oldAmount) {
            return `ha aggiunto un importo massimo di ${newAmount} alla categoria "${categoryName}"`;
        }
        if (oldAmount && !newAmount) {
            return `ha rimosso l’importo massimo di ${oldAmount} dalla categoria "${categoryName}"`;
        }
        return `ha modificato l’importo massimo della categoria "${categoryName}" a ${newAmount} (precedentemente ${oldAmount})`;
    },
    // Chooses between added, changed and removed in the same order as updateCategoryGLCode.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `ha aggiunto il codice paghe "${newValue}" alla categoria "${categoryName}"`;
        }
        return newValue
            ? `ha modificato il codice paghe della categoria "${categoryName}" in “${newValue}” (precedentemente “${oldValue}”)`
            : `ha rimosso il codice paghe "${oldValue}" dalla categoria "${categoryName}"`;
    },
    // Covers a switch of several options at once and a single switch that leaves all options in
    // the same state. A count of 3 gives the "tutte le opzioni" text; a count of 1 names the
    // option and adds that all are now in that state. A missing count becomes 0 and is treated
    // like a single option.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = nameState(allEnabled);
        return toggledOptionsCount > 1
            ? `${state} tutte le opzioni per il campo del report "${fieldName}"`
            : `${state} l'opzione "${optionName}" per il campo del report "${fieldName}", rendendo tutte le opzioni ${state}`;
    },
    // updatedField is inserted as it comes, so it should already be a word that fits the Italian
    // sentence.
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        oldValue
            ? `ha aggiornato il tag "${tagName}" nell'elenco "${tagListName}" cambiando ${updatedField} in "${newValue}" (precedentemente "${oldValue}")`
            : `ha aggiornato il tag "${tagName}" nell'elenco "${tagListName}" aggiungendo un ${updatedField} di "${newValue}"`,
    // updatedField selects the sentence. Only the name case leaves out taxName, because the old
    // and new values are themselves the names.
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                return `ha rinominato l’imposta da "${oldValue}" a "${newValue}"`;
            case 'code':
                return `ha modificato il codice fiscale per "${taxName}" da "${oldValue}" a "${newValue}"`;
            case 'rate':
                return `ha modificato l’aliquota fiscale per "${taxName}" da "${oldValue}" a "${newValue}"`;
            case 'enabled':
                // The new state is taken as the opposite of the old one, without reading newValue:
                // an oldValue of true gives disabilitato.
                return `${nameState(!oldValue)} l'imposta "${taxName}"`;
            default:
                // An unknown field gives an empty string, so the result is still a string but
                // describes nothing.
                return '';
        }
    },
    // Without an old percentage, the part is described as added, and no earlier value is printed.
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `ha modificato la parte recuperabile delle imposte sulla tariffa distanza "${customUnitRateName}" in "${newValue}" (in precedenza "${oldValue}")`
            : `ha aggiunto una parte rimborsabile di imposta di "${newValue}" alla tariffa per distanza "${customUnitRateName}"`,
    // Both old parts are needed for the changed wording, because it prints the rate and its
    // percentage together. If either is missing, the tax rate is described as added.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `ha modificato l’aliquota fiscale sulla tariffa distanza "${customUnitRateName}" in "${newValue} (${newTaxPercentage})" (in precedenza "${oldValue} (${oldTaxPercentage})")`
            : `aggiunta l’aliquota fiscale "${newValue} (${newTaxPercentage})" alla tariffa per distanza "${customUnitRateName}"`,
    // Tests the new value first, so an emptied hint is reported as removed. Only then does the old
    // value separate changed from added.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        if (!newValue) {
            return `ha rimosso il suggerimento di descrizione "${oldValue}" dalla categoria "${categoryName}"`;
        }
        return oldValue
            ? `ha modificato il suggerimento di descrizione della categoria "${categoryName}" in “${newValue}” (in precedenza “${oldValue}”)`
            : `aggiunta l’indicazione di descrizione "${newValue}" alla categoria "${categoryName}"`;
    },
    // Maps the English feature name to Italian and combines it with the state. The case strings
    // must match featureName exactly, including capitals, as in 'Ledgerra Cards'.
    updatedFeatureEnabled: ({enabled, featureName}) => {
        const state = nameState(enabled);
        switch (featureName) {
            case 'categories':
                return `${state} categorie`;
            case 'tags':
                return `${state} etichette`;
            case 'workflows':
                return `${state} flussi di lavoro`;
            case 'distance rates':
                return `tariffe distanza ${state}`;
            case 'accounting':
                return `${state} contabilità`;
            case 'Ledgerra Cards':
                return `${state} Carte Ledgerra`;
            case 'company cards':
                return `${state} carte aziendali`;
            case 'invoicing':
                return `${state} fatturazione`;
            case 'per diem':
                return `${state} diaria`;
            case 'receipt partners':
                return `${state} partner per le ricevute`;
            case 'rules':
                return `${state} regole`;
            case 'tax tracking':
                return `Monitoraggio imposta ${state}`;
            case 'report fields':
                return `${state} campi del resoconto`;
            case 'travel':
                return `${state} viaggi`;
            // A feature without its own case still gets a text, but its name appears untranslated.
            default:
                return `${state} ${featureName}`;
        }
    },
};
