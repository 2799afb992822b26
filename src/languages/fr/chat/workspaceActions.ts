/*
 * Turns changes made to a workspace into French history sentences. Small helpers at the top
 * produce the recurring pieces, such as the earlier value in parentheses, an approver's name with
 * the email, or a joined list of names, and the entries insert them into their templates. Several
 * entries choose between added, changed and removed wording by testing whether the old or new
 * value is empty, so the order of those tests decides the sentence. Nothing is stored between
 * calls: each result depends only on the arguments.
 */
import type {TranslationTable} from '../../types';

/**
 * Lists just the fields describePreviousApprover reads, which lets the two changedSubmitsTo
 * entries pass their whole argument on.
 */
type ApproverUpdate = {previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * Tests for undefined and the empty string instead of truthiness, so that a numeric 0 is still
 * reported: 0 gives " (auparavant 0)". The leading space is part of the result, so callers append
 * it directly and get no stray space when there is no earlier value.
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : ` (auparavant ${value})`);
/**
 * Any empty value drops the whole suffix. As in previously, the space before the parenthesis is
 * included, so templates must not add their own.
 */
const previouslyQuoted = (value?: string) => (value ? ` (auparavant « ${value} »)` : '');
/**
 * Puts the email in parentheses after the name, or returns the email alone when the name is
 * missing or empty.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);
const nameState = (isEnabled: boolean) => (isEnabled ? 'activé' : 'Désactivé');
/**
 * Picks the note on who approved before. A default approver with a known name yields the caller's
 * phrase, and one without a name yields a fixed phrase. Otherwise a known name yields "(auparavant
 * Ana)" and an unknown one yields an empty string.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate, previousDefaultApprover: string) => {
    if (wasDefaultApprover) {
        // Callers build previousDefaultApprover before this check, so without a previousApprover
        // their phrase would contain "undefined". The fixed text is returned in that case.
        return previousApprover ? previousDefaultApprover : '(auparavant approbateur par défaut)';
    }
    return previousApprover ? `(auparavant ${previousApprover})` : '';
};

/**
 * Joins names the French way, with commas and a final "et": Ana, Luc and Zoé give "Ana, Luc et
 * Zoé". A single name is returned unchanged.
 */
function joinNames(names: readonly string[]): string {
    // An empty list has no last element, so the fallback makes the result an empty string instead
    // of "undefined".
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} et ${last}` : last;
}

/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions: TranslationTable['workspaceActions'] = {
    // The four arguments are positional, with the email before the name. Here field is the kind of
    // thing the rule covers and name is the particular one, which is quoted.
    addApprovalRule: (approverEmail, approverName, field, name) =>
        `a ajouté ${nameApprover(approverEmail, approverName)} comme approbateur pour ${field} « ${name} »`,
    addTag: ({tagListName, tagName}) => `a ajouté le tag « ${tagName} » à la liste « ${tagListName} »`,
    addTax: ({taxName}) => `a ajouté la taxe « ${taxName} »`,
    // The type is the first argument but appears last, in parentheses after the quoted name.
    addedReportField: (fieldType, fieldName) => `a ajouté le champ de rapport « ${fieldName} » (${fieldType})`,
    addedReportFieldOption: ({fieldName, optionName}) => `a ajouté l’option « ${optionName} » au champ de rapport « ${fieldName} »`,
    changedDefaultApprover: ({newApprover, previousApprover}) => `a modifié l’approbateur par défaut en ${newApprover}${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) =>
        `a retiré ${nameApprover(approverEmail, approverName)} comme approbateur pour ${field} « ${name} »`,
    // Only a count of exactly 1 takes the singular, so 0 gives "0 tags".
    deleteMultipleTags: ({count, tagListName}) => `a supprimé ${count} ${count === 1 ? 'tag' : 'tags'} de la liste « ${tagListName} »`,
    deleteReportField: (fieldType, fieldName) => `a supprimé le champ de rapport « ${fieldName} » (${fieldType})`,
    deleteTag: ({tagListName, tagName}) => `a supprimé le tag « ${tagName} » de la liste « ${tagListName} »`,
    deleteTax: ({taxName}) => `a supprimé la taxe « ${taxName} »`,
    // Only the old role is variable; the new one is fixed as "membre", so this entry fits no other
    // role change.
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `a modifié votre rôle dans ${policyName} de ${oldRole} à membre. Vous avez été retiré(e) de toutes les discussions de dépenses, sauf de la vôtre.`,
    preventSelfApproval: ({oldValue, newValue}) => `a modifié « Empêcher l’auto-approbation » en « ${newValue} »${previouslyQuoted(oldValue)}`,
    // The earlier recipient is mentioned only when known, which keeps "undefined" out of the
    // parentheses.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        previousForwardsTo
            ? `a modifié le flux d’approbation pour ${approver} afin de ne plus transférer les rapports approuvés (auparavant transférés à ${previousForwardsTo})`
            : `a modifié le flux d'approbation pour ${approver} afin de ne plus transférer les rapports approuvés`,
    removedReportFieldOption: ({fieldName, optionName}) => `a supprimé l’option « ${optionName} » du champ de rapport « ${fieldName} »`,
    renamedWorkspaceNameAction: ({oldName, newName}) => `a renommé cet espace de travail en « ${newName} » (auparavant « ${oldName} »)`,
    updateApprovalMode: ({newValue, oldValue}) => `a modifié le mode d’approbation en « ${newValue} »${previouslyQuoted(oldValue)}`,
    // updatedField is inserted as received, with no article added here.
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `a modifié ${updatedField} de ${customUnitName} en « ${newValue} »${previouslyQuoted(oldValue)}`,
    // newValue is used only as a switch between the two verbs and is not printed.
    updateCustomUnitTaxEnabled: ({newValue}) => `a ${newValue ? 'activé' : 'désactivé'} le suivi des taxes sur les taux de distance`,
    updateDefaultBillable: ({oldValue, newValue}) => `a modifié « Refacturer les dépenses aux clients » en « ${newValue} »${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `a modifié « Rembourser les dépenses » en « ${newValue} »${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAge: ({oldValue, newValue}) => `a modifié « Ancienneté maximale des dépenses (jours) » en « ${newValue} »${previouslyQuoted(oldValue)}`,
    // Uses previously, not previouslyQuoted, so the amount appears without quotation marks and an
    // old value of 0 is still shown.
    updateMaxExpenseAmount: ({oldValue, newValue}) => `a modifié le montant maximal des dépenses en ${newValue}${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => `a modifié le montant à partir duquel un reçu est requis en ${newValue}${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) => `a modifié la date d’envoi mensuel des rapports en « ${newValue} »${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `a ${enabled ? 'activé' : 'désactivé'} les remboursements`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `a défini la valeur par défaut du champ de rapport « ${fieldName} » sur « ${defaultValue} »`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `a ${optionEnabled ? 'activé' : 'désactivé'} l’option « ${optionName} » du champ de rapport « ${fieldName} »`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `a ${enabled ? 'activé' : 'désactivé'} le tag « ${tagName} » de la liste « ${tagListName} »`,
    updateTagName: ({tagListName, newName, oldName}) => `a renommé le tag « ${oldName} » en « ${newName} » dans la liste « ${tagListName} »`,
    // An empty old description means that one is being set for the first time, which has its own
    // wording. In the other branch previouslyQuoted therefore has a value to show.
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription
            ? `a modifié la description de cet espace de travail en « ${newDescription} »${previouslyQuoted(oldDescription)}`
            : `a défini la description de cet espace de travail sur « ${newDescription} »`,
    // Rates arrive as fractions and are shown as whole percentages: 0.25 becomes 25%. Rounding
    // also hides floating-point residue, since 0.29 * 100 evaluates to slightly less than 29.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `a modifié la part des rapports vérifiés au hasard en ${Math.round(newAuditRate * 100)}% (auparavant ${Math.round(oldAuditRate * 100)}%)`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `a modifié le taux « ${customUnitRateName} » (${customUnitName}) en ${newValue}${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) =>
        `a ${newValue ? 'activé' : 'désactivé'} le taux « ${customUnitRateName} » (${customUnitName})`,
    // Positions may be 0, and previously keeps that value: a move from 0 to 2 ends with "à la
    // position 2 (auparavant 0)".
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `a déplacé le taux « ${customUnitRateName} » (${customUnitName}) à la position ${newValue}${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) =>
        `a modifié le montant à partir duquel les rapports sont approuvés à la main en ${newLimit}${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) => `a modifié la fréquence d’envoi en « ${newFrequency} »${previouslyQuoted(oldFrequency)}`,
    // Without a previous recipient, the note says that approved reports were final before, so the
    // absence carries meaning and is not simply left out.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        `a modifié le flux d’approbation pour ${approver} afin de transmettre les rapports approuvés à ${forwardsTo}${
            previousForwardsTo ? ` (auparavant transmis à ${previousForwardsTo})` : ' (auparavant, les rapports approuvés définitivement)'
        }`,
    // The phrase passed as second argument is used only when the previous approver is known and
    // was the default one.
    changedSubmitsToApprover: (update) =>
        `a modifié le processus d’approbation pour que ${update.members} soumettent des rapports à ${update.approver}${describePreviousApprover(
            update,
            `(ancien approbateur par défaut ${update.previousApprover})`,
        )}`,
    // Two independent choices are combined: whether the default approver can be named, and what
    // describePreviousApprover says about the earlier one.
    changedSubmitsToDefault: (update) => {
        const base = update.approver
            ? `a modifié le flux d’approbation pour ${update.members} afin qu’ils soumettent des rapports à l’approbateur par défaut ${update.approver}`
            : `a modifié le flux d’approbation pour que ${update.members} soumettent des rapports à l'approbateur par défaut`;
        return base + describePreviousApprover(update, `(auparavant approbateur par défaut ${update.previousApprover})`);
    },
    // The names are joined once and shared by both number forms. The singular speaks of one
    // workflow and the plural of several; the caller selects the form.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinNames(submittersNames);
        return {
            one: `vous a retiré(e) du workflow d’approbation et du chat de dépenses de ${names}. Les rapports déjà soumis resteront à approuver dans votre boîte de réception.`,
            other: `vous a retiré des workflows d’approbation et des discussions de dépenses de ${names}. Les rapports déjà soumis resteront à approuver dans votre boîte de réception.`,
        };
    },
    // The old and new approvers are formatted separately, so either may lack a name and appear as
    // an email alone.
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `a modifié le valideur du ${field} « ${name} » en ${nameApprover(newApproverEmail, newApproverName)} (auparavant ${nameApprover(oldApproverEmail, oldApproverName)})`,
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        // Tested first, so an empty old value counts as an addition whatever newValue holds. Past
        // this point oldValue is known to be present.
        if (!oldValue) {
            return `a ajouté le code GL « ${newValue} » à la catégorie « ${categoryName} »`;
        }
        // With an old code present, an empty new one means removal.
        return newValue
            ? `code de GL de la catégorie « ${categoryName} » modifié en « ${newValue} » (auparavant « ${oldValue} »)`
            : `a supprimé le code GL « ${oldValue} » de la catégorie « ${categoryName} »`;
    },
    // Only the old value is tested, so there are two outcomes, a first setting or a change, and no
    // wording for a removal.
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `a modifié le type de limite de dépense de la catégorie « ${categoryName} » en ${newValue} (auparavant ${oldValue})`
            : `a ajouté le type de limite de dépense ${newValue} à la catégorie « ${categoryName} »`,
    // Follows the same two-way choice as updateCategoryExpenseLimitType.
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `a modifié l’exigence de reçu de la catégorie « ${categoryName} » en ${newValue} (auparavant ${oldValue})`
            : `a mis à jour la catégorie « ${categoryName} » en fixant son exigence de reçu à ${newValue}`,
    // Compares the presence of both amounts: only a new one is an addition, only an old one is a
    // removal. For example, no old amount and a new "50 €" gives "a ajouté un montant maximal de
    // 50 €…".
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}) => {
        if (newAmount && !oldAmount) {
            return `a ajouté un montant maximal de ${newAmount} à la catégorie « ${categoryName} »`;
        }
        if (oldAmount && !newAmount) {
            return `a supprimé le montant maximal de ${oldAmount} de la catégorie « ${categoryName} »`;
        }
        // Meant for two amounts, since both one-sided cases have returned by now.
        return `a modifié le montant maximal de la catégorie « ${categoryName} » à ${newAmount} (auparavant ${oldAmount})`;
    },
    // Decides in the same order as updateCategoryGLCode: addition first, then change or removal.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `a ajouté le code de paie « ${newValue} » à la catégorie « ${categoryName} »`;
        }
        return newValue
            ? `a modifié le code de paie de la catégorie « ${categoryName} » en « ${newValue} » (précédemment « ${oldValue} »)`
            : `a supprimé le code de paie « ${oldValue} » de la catégorie « ${categoryName} »`;
    },
    // toggledOptionsCount defaults to 0, so callers that omit it get the sentence about a single
    // option.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = nameState(allEnabled);
        // Above 1, the options were switched together and optionName is not used. At 0 or 1 the
        // sentence names the option and adds the resulting state of all options.
        return toggledOptionsCount > 1
            ? `${state} toutes les options pour le champ de rapport « ${fieldName} »`
            : `${state} l'option "${optionName}" pour le champ de rapport "${fieldName}", rendant toutes les options ${state}`;
    },
    // Without an old value the field is described as added to the tag, otherwise as changed, with
    // both values quoted.
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        oldValue
            ? `a mis à jour l’étiquette « ${tagName} » dans la liste « ${tagListName} » en changeant ${updatedField} en « ${newValue} » (auparavant « ${oldValue} »)`
            : `a mis à jour le tag « ${tagName} » dans la liste « ${tagListName} » en ajoutant un(e) ${updatedField} de « ${newValue} »`,
    // Each field has its own sentence. A rename quotes the old and new values and does not use
    // taxName, while the other sentences identify the tax by it.
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                return `a renommé la taxe « ${oldValue} » en « ${newValue} »`;
            case 'code':
                return `a modifié le code fiscal « ${taxName} » de « ${oldValue} » à « ${newValue} »`;
            case 'rate':
                return `a modifié le taux de taxe pour « ${taxName} » de « ${oldValue} » à « ${newValue} »`;
            case 'enabled':
                // The new state is derived by negating oldValue, and newValue is not read: an old
                // value of true is reported as a deactivation.
                return `${nameState(!oldValue)} la taxe « ${taxName} »`;
            default:
                // An unknown field produces an empty string, so a new kind of tax change needs its
                // own case to be described.
                return '';
        }
    },
    // An empty old value selects the wording for a first setting.
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `a modifié la partie récupérable de la taxe sur le taux de distance « ${customUnitRateName} » en « ${newValue} » (auparavant « ${oldValue} »)`
            : `a ajouté une partie de taxe récupérable de « ${newValue} » au tarif de distance « ${customUnitRateName} »`,
    // A change is reported only if both the old rate and its percentage are known, because the
    // sentence prints them together. If either is missing, the rate is described as added.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `a modifié le taux de taxe sur le tarif de distance « ${customUnitRateName} » en « ${newValue} (${newTaxPercentage}) » (auparavant « ${oldValue} (${oldTaxPercentage}) »)`
            : `a ajouté le taux de taxe « ${newValue} (${newTaxPercentage}) » au tarif de distance « ${customUnitRateName} »`,
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        // Removal is checked first here, unlike in the category code entries, so an empty new hint
        // is a removal whatever the old value was.
        if (!newValue) {
            return `a supprimé l’indication de description « ${oldValue} » de la catégorie « ${categoryName} »`;
        }
        return oldValue
            ? `a modifié l’indication de description de la catégorie « ${categoryName} » en « ${newValue} » (auparavant « ${oldValue} »)`
            : `a ajouté l’indication de description « ${newValue} » à la catégorie « ${categoryName} »`;
    },
    // Matches featureName by exact string, including the capitals in 'Ledgerra Cards'. The
    // position of the state word varies by case, so each label has to be edited with its whole
    // phrase.
    updatedFeatureEnabled: ({enabled, featureName}) => {
        const state = nameState(enabled);
        switch (featureName) {
            case 'categories':
                return `Catégories ${state}`;
            case 'tags':
                return `Étiquettes ${state}`;
            case 'workflows':
                return `${state} flux de travail`;
            case 'distance rates':
                return `Tarifs de distance ${state}`;
            case 'accounting':
                return `${state} comptabilité`;
            case 'Ledgerra Cards':
                return `${state} Cartes Ledgerra`;
            case 'company cards':
                return `${state} cartes d’entreprise`;
            case 'invoicing':
                return `Facturation ${state}`;
            case 'per diem':
                return `${state} indemnité journalière`;
            case 'receipt partners':
                return `${state} partenaires de reçus`;
            case 'rules':
                return `${state} règles`;
            case 'tax tracking':
                return `Suivi de la taxe ${state}`;
            case 'report fields':
                return `${state} champs de rapport`;
            case 'travel':
                return `${state} voyages`;
            default:
                // A feature without a case still gets an entry, showing its key untranslated.
                return `${state} ${featureName}`;
        }
    },
};
