/*
 * Turns changes to a workspace into Brazilian Portuguese history entries. Each function receives
 * the values of one change and returns a phrase, or in one case a pair of plural forms. Many
 * changes have an old and a new value, and a missing old value either drops the closing bracket or
 * switches the wording from changing to adding. The helpers at the top build those brackets,
 * approver names and name lists, each bringing its own leading space where it is appended to a
 * phrase.
 */
import type {TranslationTable} from '../../types';

/**
 * Both fields are optional and independent, so an approver can be known as the former default
 * without being named.
 */
type ApproverUpdate = {previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * Compares with undefined and the empty string instead of testing truthiness, so a former value of
 * 0 is still reported: previously(0) gives " (anteriormente 0)".
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : ` (anteriormente ${value})`);
/**
 * Tests the value before quoting it. An empty string wrapped in quotes is no longer empty and
 * would get past the check in previously.
 */
const previouslyQuoted = (value?: string) => (value ? previously(`"${value}"`) : '');
/**
 * Puts the email in brackets after the name, or uses the email alone when the name is missing or
 * empty.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);

/**
 * Covers the four combinations of the two fields. The default flag is tested first, because it
 * produces a bracket even without a name; with neither field the result is empty and the phrase
 * ends as it is.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    if (wasDefaultApprover) {
        return previousApprover ? ` (aprovador padrão anterior ${previousApprover})` : ' (aprovador padrão anterior)';
    }
    return previousApprover ? ` (anteriormente ${previousApprover})` : '';
};

/**
 * Joins names the Portuguese way, with no comma before "e": Ana, Bia and Caio become "Ana, Bia e
 * Caio". One name is returned unchanged and an empty list gives an empty string.
 */
function joinNames(names: readonly string[]): string {
    // at(-1) is undefined for an empty list, hence the fallback.
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} e ${last}` : last;
}

/**
 * Feature names used by updatedFeatureEnabled. The keys are matched exactly, including spaces and
 * capitals, so they must not be translated or tidied.
 */
const FEATURES: Readonly<Record<string, string>> = {
    categories: 'categorias',
    tags: 'etiquetas',
    workflows: 'fluxos de trabalho',
    'distance rates': 'tarifas de distância',
    accounting: 'contabilidade',
    'Ledgerra Cards': 'Cartões Ledgerra',
    'company cards': 'cartões corporativos',
    'per diem': 'por diem',
    'receipt partners': 'parceiros de recibos',
    rules: 'regras',
    'report fields': 'campos de relatório',
    travel: 'viagens',
};

/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions: TranslationTable['workspaceActions'] = {
    // The email comes before the name in the arguments, though nameApprover prints the name first.
    // "do(a)" stays neutral because the gender of the field is not known here.
    addApprovalRule: (approverEmail, approverName, field, name) =>
        `adicionou ${nameApprover(approverEmail, approverName)} como aprovador do(a) ${field} "${name}"`,
    addTag: ({tagListName, tagName}) => `adicionou a tag "${tagName}" à lista "${tagListName}"`,
    addTax: ({taxName}) => `adicionou o imposto "${taxName}"`,
    // The type is the first argument but is printed last, in brackets.
    addedReportField: (fieldType, fieldName) => `adicionou o campo de relatório "${fieldName}" (${fieldType})`,
    addedReportFieldOption: ({fieldName, optionName}) => `adicionou a opção "${optionName}" ao campo de relatório "${fieldName}"`,
    changedDefaultApprover: ({newApprover, previousApprover}) => `alterou o aprovador padrão para ${newApprover}${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) =>
        `removeu ${nameApprover(approverEmail, approverName)} como aprovador do(a) ${field} "${name}"`,
    // Chooses the noun here and returns a finished string: 1 gives "1 tag", while 0 and 3 give "0
    // tags" and "3 tags".
    deleteMultipleTags: ({count, tagListName}) => `removeu ${count} ${count === 1 ? 'tag' : 'tags'} da lista "${tagListName}"`,
    deleteReportField: (fieldType, fieldName) => `removeu o campo de relatório "${fieldName}" (${fieldType})`,
    deleteTag: ({tagListName, tagName}) => `removeu a tag "${tagName}" da lista "${tagListName}"`,
    deleteTax: ({taxName}) => `removeu o imposto "${taxName}"`,
    // Addresses the reader, whose own role changed, so the entry also explains which chats they
    // lost.
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `atualizou sua função em ${policyName} de ${oldRole} para membro. Você foi removido de todos os chats de despesas, exceto o seu.`,
    preventSelfApproval: ({oldValue, newValue}) => `alterou "Impedir autoaprovação" para "${newValue}"${previouslyQuoted(oldValue)}`,
    // Without a former recipient the whole phrase changes, since there is nobody to name in the
    // bracket.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        previousForwardsTo
            ? `alterou o fluxo de aprovação de ${approver} para deixar de encaminhar relatórios aprovados (anteriormente encaminhados para ${previousForwardsTo})`
            : `alterou o fluxo de aprovação de ${approver} para interromper o encaminhamento de relatórios aprovados`,
    removedReportFieldOption: ({fieldName, optionName}) => `removeu a opção "${optionName}" do campo de relatório "${fieldName}"`,
    // Prints the old name without a check, so it expects both names to be present.
    renamedWorkspaceNameAction: ({oldName, newName}) => `alterou o nome deste workspace para "${newName}" (anteriormente "${oldName}")`,
    updateApprovalMode: ({newValue, oldValue}) => `alterou o modo de aprovação para "${newValue}"${previouslyQuoted(oldValue)}`,
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `alterou ${updatedField} de ${customUnitName} para "${newValue}"${previouslyQuoted(oldValue)}`,
    updateCustomUnitTaxEnabled: ({newValue}) => `${newValue ? 'ativou' : 'desativou'} o rastreamento de impostos nas tarifas de distância`,
    updateDefaultBillable: ({oldValue, newValue}) => `alterou "Refaturar despesas aos clientes" para "${newValue}"${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `alterou "Reembolsar despesas" para "${newValue}"${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAge: ({oldValue, newValue}) => `alterou "Antiguidade máxima da despesa (dias)" para "${newValue}"${previouslyQuoted(oldValue)}`,
    // Amounts are printed without quotes and so use previously, while settings shown as quoted
    // text use previouslyQuoted.
    updateMaxExpenseAmount: ({oldValue, newValue}) => `alterou o valor máximo de despesa para ${newValue}${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => `alterou o valor acima do qual um recibo é obrigatório para ${newValue}${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) => `alterou a data do envio mensal de relatórios para "${newValue}"${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `${enabled ? 'ativou' : 'desativou'} os reembolsos`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `definiu o valor padrão do campo de relatório "${fieldName}" como "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `${optionEnabled ? 'ativou' : 'desativou'} a opção "${optionName}" do campo de relatório "${fieldName}"`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `${enabled ? 'ativou' : 'desativou'} a tag "${tagName}" na lista "${tagListName}"`,
    updateTagName: ({tagListName, newName, oldName}) => `renomeou a tag "${oldName}" para "${newName}" na lista "${tagListName}"`,
    // A missing or empty old description makes this a first setting, "definiu", instead of a
    // change, "alterou".
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription
            ? `alterou a descrição deste workspace para "${newDescription}"${previouslyQuoted(oldDescription)}`
            : `definiu a descrição deste workspace como "${newDescription}"`,
    // Rates are fractions, so 0.25 is shown as 25%. Rounding hides floating-point remainders, such
    // as 0.07 * 100 giving 7.000000000000001, and also drops real decimals.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `alterou a parcela de relatórios auditados aleatoriamente para ${Math.round(newAuditRate * 100)}% (anteriormente ${Math.round(oldAuditRate * 100)}%)`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `alterou a tarifa "${customUnitRateName}" de ${customUnitName} para ${newValue}${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) =>
        `${newValue ? 'ativou' : 'desativou'} a tarifa "${customUnitRateName}" de ${customUnitName}`,
    // A move from position 0 to 2 ends in "para a posição 2 (anteriormente 0)", which relies on
    // previously keeping zero.
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `moveu a tarifa "${customUnitRateName}" de ${customUnitName} para a posição ${newValue}${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) =>
        `alterou o valor acima do qual os relatórios são aprovados manualmente para ${newLimit}${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) => `alterou a frequência de envio para "${newFrequency}"${previouslyQuoted(oldFrequency)}`,
    // Without a former recipient, the bracket says that this approver used to give the final
    // approval.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        `alterou o fluxo de aprovação de ${approver} para encaminhar relatórios aprovados para ${forwardsTo}${
            previousForwardsTo ? ` (anteriormente encaminhava para ${previousForwardsTo})` : ' (anteriormente, relatórios com aprovação final)'
        }`,
    // The new approver is required here, unlike in changedSubmitsToDefault. The bracket about the
    // former one comes from describePreviousApprover and may be empty.
    changedSubmitsToApprover: ({members, approver, previousApprover, wasDefaultApprover}) =>
        `alterou o fluxo de aprovação para ${members} enviar relatórios para ${approver}${describePreviousApprover({previousApprover, wasDefaultApprover})}`,
    // The default approver may be unnamed. The optional part then vanishes with its leading space,
    // and the phrase ends at "aprovador padrão" before any bracket.
    changedSubmitsToDefault: ({members, approver, previousApprover, wasDefaultApprover}) =>
        `alterou o fluxo de aprovação para que ${members} enviem relatórios ao aprovador padrão${approver ? ` ${approver}` : ''}${describePreviousApprover({previousApprover, wasDefaultApprover})}`,
    // Returns both plural forms, which differ in "do fluxo" and "dos fluxos". The names and the
    // closing sentence are the same in both, so they are built once.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinNames(submittersNames);
        const closing = '. Relatórios enviados anteriormente continuarão disponíveis para aprovação na sua Caixa de entrada.';
        return {
            one: `removeu você do fluxo de aprovação e do chat de despesas de ${names}${closing}`,
            other: `removeu você dos fluxos de aprovação e chats de despesas de ${names}${closing}`,
        };
    },
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `alterou o aprovador do(a) ${field} "${name}" para ${nameApprover(newApproverEmail, newApproverName)} (anteriormente ${nameApprover(oldApproverEmail, oldApproverName)})`,
    // The old value decides first: without one the code was added. With one, an empty new value
    // means removal and anything else means a change.
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `adicionou o código GL "${newValue}" à categoria "${categoryName}"`;
        }
        return newValue
            ? `alterou o código GL da categoria “${categoryName}” para “${newValue}” (anteriormente “${oldValue}“)`
            : `removeu o código GL "${oldValue}" da categoria "${categoryName}"`;
    },
    // The new value is printed without a check, so this has wording for adding and changing but
    // none for removal.
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `alterou o tipo de limite de despesa da categoria "${categoryName}" para ${newValue} (anteriormente ${oldValue})`
            : `adicionou o tipo de limite de despesa ${newValue} à categoria "${categoryName}"`,
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `alterou a exigência de recibo da categoria "${categoryName}" para ${newValue} (anteriormente ${oldValue})`
            : `atualizou a categoria "${categoryName}" definindo a exigência de recibo como ${newValue}`,
    // Handles adding and removing before the general change. The last sentence prints both
    // amounts, so callers need to supply at least one, and the early returns keep a lone amount
    // from reaching it.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}) => {
        if (newAmount && !oldAmount) {
            return `adicionou um valor máximo de ${newAmount} à categoria "${categoryName}"`;
        }
        if (oldAmount && !newAmount) {
            return `removeu o valor máximo de ${oldAmount} da categoria "${categoryName}"`;
        }
        return `alterou o valor máximo da categoria "${categoryName}" para ${newAmount} (anteriormente ${oldAmount})`;
    },
    // Uses the same order of checks as updateCategoryGLCode, so the three cases stay parallel.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `adicionou o código de folha de pagamento "${newValue}" à categoria "${categoryName}"`;
        }
        return newValue
            ? `alterou o código de folha de pagamento da categoria "${categoryName}" para “${newValue}” (antes “${oldValue}”)`
            : `removeu o código de folha de pagamento "${oldValue}" da categoria "${categoryName}"`;
    },
    // One change can switch a single option or several. A count above 1 gives the sentence about
    // all options; 0, 1 or a missing count, which defaults to 0, names the option instead.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) => {
        const state = allEnabled ? 'ativado' : 'desativado';
        return toggledOptionsCount > 1
            ? `${state} todas as opções para o campo de relatório "${fieldName}"`
            : `${state} a opção "${optionName}" para o campo de relatório "${fieldName}", tornando todas as opções ${state}`;
    },
    // The opening is shared, and the old value picks the ending: changing a field from one value
    // to another, or adding it.
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        `atualizou a tag "${tagName}" na lista "${tagListName}"${
            oldValue ? ` alterando ${updatedField} para "${newValue}" (anteriormente "${oldValue}")` : ` adicionando um(a) ${updatedField} de "${newValue}"`
        }`,
    // Each field has its own sentence. A rename does not use taxName, as the old and new values
    // are themselves the names.
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                return `renomeou o imposto de "${oldValue}" para "${newValue}"`;
            case 'code':
                return `alterou o código de imposto de "${taxName}" de "${oldValue}" para "${newValue}"`;
            case 'rate':
                return `alterou a taxa de imposto de "${taxName}" de "${oldValue}" para "${newValue}"`;
            case 'enabled':
                // The old state decides the wording: a tax that was enabled has now been disabled.
                return `${oldValue ? 'desativado' : 'ativado'} o imposto "${taxName}"`;
            // An unknown field gives an empty string, not an error, so a new kind of field needs
            // its own case to show up.
            default:
                return '';
        }
    },
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `alterou a parcela de imposto recuperável na taxa de distância "${customUnitRateName}" para "${newValue}" (anteriormente "${oldValue}")`
            : `adicionou uma parte de imposto recuperável de "${newValue}" à taxa de distância "${customUnitRateName}"`,
    // Needs both the old rate and its percentage to describe a change, since the bracket prints
    // them as a pair. If either is missing, the entry reads as an addition.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `alterou a taxa de imposto na taxa de distância "${customUnitRateName}" para "${newValue} (${newTaxPercentage})" (anteriormente "${oldValue} (${oldTaxPercentage})")`
            : `adicionou a taxa de imposto "${newValue} (${newTaxPercentage})" à taxa de distância "${customUnitRateName}"`,
    // Checks the new value first, so an empty one means removal. After that, the old value
    // separates a change from an addition.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        if (!newValue) {
            return `removeu a dica de descrição "${oldValue}" da categoria "${categoryName}"`;
        }
        return oldValue
            ? `alterou a dica de descrição da categoria "${categoryName}" para “${newValue}” (antes “${oldValue}”)`
            : `adicionou a dica de descrição "${newValue}" à categoria "${categoryName}"`;
    },
    updatedFeatureEnabled: ({enabled, featureName}) => {
        const state = enabled ? 'ativado' : 'desativado';
        // Two features have sentences of their own. The others are looked up in FEATURES, and a
        // name without an entry is printed as received.
        switch (featureName) {
            case 'invoicing':
                return `Faturamento de ${state}`;
            case 'tax tracking':
                return `Rastreamento de impostos ${state}`;
            default:
                return `${state} ${FEATURES[featureName] ?? featureName}`;
        }
    },
};
