/*
 * Turns workspace changes into Spanish history entries. Each entry receives the old and new values
 * of one change and returns a phrase, or a pair of plural forms, choosing between wordings such as
 * added, changed and removed by which values are present. Small helpers above the table supply the
 * recurring fragments: the earlier value in parentheses, an approver's name, the verb for a switch
 * and a joined list of names. They bring their own leading space where one is needed and return an
 * empty string when there is nothing to say, so entries append them directly. Nothing is stored
 * between calls.
 */
import type {TranslationTable} from '../../types';

/**
 * Shared by changedSubmitsToApprover and changedSubmitsToDefault, which pass the whole object on
 * to describePreviousApprover.
 */
type ApproverUpdate = {members: string; approver: string; previousApprover?: string; wasDefaultApprover?: boolean};

/**
 * Compares with undefined and the empty string instead of testing for truthiness, so that a
 * numeric 0 still appears as " (previamente 0)".
 */
const previously = (value?: string | number) => (value === undefined || value === '' ? '' : ` (previamente ${value})`);
/**
 * Tests the value before quoting it: once wrapped in quotes, an empty string would no longer be
 * empty and previously would print it.
 */
const previouslyQuoted = (value?: string) => (value ? previously(`"${value}"`) : '');
/**
 * Without a name the email stands alone; with one, the email follows in parentheses.
 */
const nameApprover = (email: string, name?: string) => (name ? `${name} (${email})` : email);
const nameSwitch = (isEnabled: boolean) => (isEnabled ? 'habilitó' : 'deshabilitó');
/**
 * Covers four cases. With "A" as the previous approver it gives " (aprobador predeterminado
 * anterior: A)" if A was the default and " (anteriormente A)" if not. Without a name, only the
 * default case leaves a remark.
 */
const describePreviousApprover = ({previousApprover, wasDefaultApprover}: ApproverUpdate) => {
    if (wasDefaultApprover) {
        return previousApprover ? ` (aprobador predeterminado anterior: ${previousApprover})` : ' (anteriormente aprobador predeterminado)';
    }
    return previousApprover ? ` (anteriormente ${previousApprover})` : '';
};
/**
 * Keyed by the exact feature name, including spaces and capitals. Values carry their article where
 * Spanish needs one, because updatedFeatureEnabled puts them straight after the verb.
 */
const FEATURES: Readonly<Record<string, string>> = {
    categories: 'las categorías',
    tags: 'las etiquetas',
    workflows: 'los flujos de trabajo',
    'distance rates': 'las tasas por distancia',
    accounting: 'la contabilidad',
    'Ledgerra Cards': 'las tarjetas Ledgerra',
    'company cards': 'las tarjetas de empresa',
    invoicing: 'las facturas',
    'per diem': 'per diem',
    'receipt partners': 'la importación de recibos',
    rules: 'las reglas',
    'tax tracking': 'el seguimiento de impuestos',
    'report fields': 'los campos de informe',
    travel: 'los viajes',
};
/**
 * Joins names the Spanish way, without a comma before "y": A, B and C become "A, B y C". A single
 * name comes back unchanged and an empty list gives an empty string.
 */
function joinNames(names: readonly string[]): string {
    const last = names.at(-1) ?? '';
    return names.length > 1 ? `${names.slice(0, -1).join(', ')} y ${last}` : last;
}
/** Entries of a workspace's history. They follow the name of the person who made the change. */
export const workspaceActions: TranslationTable['workspaceActions'] = {
    // The sentence puts "la" before field, so it reads correctly with a feminine noun such as
    // "categoría". deleteApprovalRule and updateApprovalRule rely on the same agreement.
    addApprovalRule: (approverEmail, approverName, field, name) =>
        `añadió a ${nameApprover(approverEmail, approverName)} como aprobador para la ${field} "${name}"`,
    addTag: ({tagListName, tagName}) => `añadió la etiqueta "${tagName}" a la lista "${tagListName}"`,
    addTax: ({taxName}) => `añadió el impuesto "${taxName}"`,
    // The type comes first in the arguments but last in the text; deleteReportField keeps the same
    // order.
    addedReportField: (fieldType, fieldName) => `añadió el campo de informe "${fieldName}" (${fieldType})`,
    addedReportFieldOption: ({fieldName, optionName}) => `añadió la opción "${optionName}" al campo de informe "${fieldName}"`,
    changedDefaultApprover: ({newApprover, previousApprover}) => `cambió el aprobador predeterminado a ${newApprover}${previously(previousApprover)}`,
    deleteApprovalRule: (approverEmail, approverName, field, name) =>
        `eliminó a ${nameApprover(approverEmail, approverName)} como aprobador para la ${field} "${name}"`,
    // Picks the noun inside the string instead of returning plural forms: 1 gives "1 etiqueta",
    // while 0 and 3 give "0 etiquetas" and "3 etiquetas".
    deleteMultipleTags: ({count, tagListName}) => `eliminó ${count} ${count === 1 ? 'etiqueta' : 'etiquetas'} de la lista "${tagListName}"`,
    deleteReportField: (fieldType, fieldName) => `eliminó el campo de informe "${fieldName}" (${fieldType})`,
    deleteTag: ({tagListName, tagName}) => `eliminó la etiqueta "${tagName}" de la lista "${tagListName}"`,
    deleteTax: ({taxName}) => `eliminó el impuesto "${taxName}"`,
    // Addresses the demoted member directly ("tu rol"), unlike the entries that describe a change
    // to the workspace.
    demotedFromWorkspace: ({policyName, oldRole}) =>
        `actualizó tu rol en ${policyName} de ${oldRole} a miembro. Has salido de los chats de gastos de los demás miembros; solo conservas el tuyo.`,
    // The old value is quoted to match the new one. Entries for amounts, rates and positions use
    // previously instead, which leaves both values bare.
    preventSelfApproval: ({oldValue, newValue}) => `cambió "Evitar la autoaprobación" a "${newValue}"${previouslyQuoted(oldValue)}`,
    // The earlier recipient is mentioned only when it is known; the rest of the sentence is the
    // same in both branches.
    removedForwardsTo: ({approver, previousForwardsTo}) =>
        previousForwardsTo
            ? `cambió el flujo de aprobación para ${approver} para dejar de reenviar informes aprobados (anteriormente reenviados a ${previousForwardsTo})`
            : `cambió el flujo de aprobación para ${approver} para dejar de reenviar informes aprobados`,
    removedReportFieldOption: ({fieldName, optionName}) => `eliminó la opción "${optionName}" del campo de informe "${fieldName}"`,
    renamedWorkspaceNameAction: ({oldName, newName}) => `cambió el nombre de este espacio de trabajo a "${newName}" (previamente "${oldName}")`,
    updateApprovalMode: ({newValue, oldValue}) => `cambió el modo de aprobación a "${newValue}"${previouslyQuoted(oldValue)}`,
    updateCustomUnit: ({customUnitName, newValue, oldValue, updatedField}) =>
        `cambió ${updatedField} de ${customUnitName} a "${newValue}"${previouslyQuoted(oldValue)}`,
    updateCustomUnitTaxEnabled: ({newValue}) => `${newValue ? 'activó' : 'desactivó'} el seguimiento de impuestos en las tasas por distancia`,
    updateDefaultBillable: ({oldValue, newValue}) => `cambió "Refacturar gastos a clientes" a "${newValue}"${previouslyQuoted(oldValue)}`,
    updateDefaultReimbursable: ({oldValue, newValue}) => `cambió "Reembolsar gastos" a "${newValue}"${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAge: ({oldValue, newValue}) => `cambió "Antigüedad máxima de los gastos (días)" a "${newValue}"${previouslyQuoted(oldValue)}`,
    updateMaxExpenseAmount: ({oldValue, newValue}) => `cambió el importe máximo de los gastos a ${newValue}${previously(oldValue)}`,
    updateMaxExpenseAmountNoReceipt: ({oldValue, newValue}) => `cambió el importe a partir del cual se exige un recibo a ${newValue}${previously(oldValue)}`,
    updateMonthlyOffset: ({oldValue, newValue}) => `cambió la fecha del envío mensual de informes a "${newValue}"${previouslyQuoted(oldValue)}`,
    updateReimbursementEnabled: ({enabled}) => `${enabled ? 'activó' : 'desactivó'} los reembolsos`,
    updateReportFieldDefaultValue: ({fieldName, defaultValue}) => `estableció el valor predeterminado del campo de informe "${fieldName}" en "${defaultValue}"`,
    updateReportFieldOptionDisabled: ({fieldName, optionName, optionEnabled}) =>
        `${nameSwitch(optionEnabled)} la opción "${optionName}" para el campo de informe "${fieldName}"`,
    updateTagEnabled: ({tagListName, tagName, enabled}) => `${nameSwitch(enabled)} la etiqueta "${tagName}" en la lista "${tagListName}"`,
    updateTagName: ({tagListName, newName, oldName}) => `cambió el nombre de la etiqueta "${oldName}" a "${newName}" en la lista "${tagListName}"`,
    // An empty old description means there was none before, so the text says it was set rather
    // than changed.
    updateWorkspaceDescription: ({newDescription, oldDescription}) =>
        oldDescription
            ? `cambió la descripción de este espacio de trabajo a "${newDescription}"${previouslyQuoted(oldDescription)}`
            : `estableció la descripción de este espacio de trabajo en "${newDescription}"`,
    // Rates are fractions and are shown as whole percentages. Rounding also hides floating-point
    // noise: 0.29 * 100 yields 28.999999999999996 and is printed as 29%.
    updatedAuditRate: ({oldAuditRate, newAuditRate}) =>
        `cambió la proporción de informes que se auditan al azar al ${Math.round(newAuditRate * 100)}% (previamente ${Math.round(oldAuditRate * 100)}%)`,
    updatedCustomUnitRate: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `cambió la tasa de ${customUnitName} "${customUnitRateName}" a ${newValue}${previously(oldValue)}`,
    updatedCustomUnitRateEnabled: ({customUnitName, customUnitRateName, newValue}) =>
        `${nameSwitch(newValue)} la tasa de ${customUnitName} "${customUnitRateName}"`,
    // Positions are printed as received, with no offset added, and an earlier position of 0 is
    // still shown because previously accepts it.
    updatedCustomUnitRateIndex: ({customUnitName, customUnitRateName, oldValue, newValue}) =>
        `movió la tasa de ${customUnitName} "${customUnitRateName}" a la posición ${newValue}${previously(oldValue)}`,
    updatedManualApprovalThreshold: ({oldLimit, newLimit}) =>
        `cambió el importe a partir del cual los informes se aprueban manualmente a ${newLimit}${previously(oldLimit)}`,
    updatedWorkspaceFrequencyAction: ({oldFrequency, newFrequency}) => `cambió la frecuencia de envío a "${newFrequency}"${previouslyQuoted(oldFrequency)}`,
    // Without an earlier recipient, the remark says instead that the reports this approver
    // approved used to be final.
    changedForwardsTo: ({approver, forwardsTo, previousForwardsTo}) =>
        `cambió el flujo de aprobación para ${approver} para reenviar informes aprobados a ${forwardsTo}${
            previousForwardsTo ? ` (anteriormente reenviados a ${previousForwardsTo})` : ' (anteriormente informes aprobados finales)'
        }`,
    changedSubmitsToApprover: (update) =>
        `cambió el flujo de aprobación para ${update.members} para enviar informes a ${update.approver}${describePreviousApprover(update)}`,
    // An empty approver leaves just "al aprobador predeterminado"; otherwise the name follows it
    // after a space.
    changedSubmitsToDefault: (update) =>
        `cambió el flujo de aprobación para ${update.members} para enviar informes al aprobador predeterminado${update.approver ? ` ${update.approver}` : ''}${describePreviousApprover(update)}`,
    // Both plural forms contain the full list of names and the same closing sentence; they differ
    // in whether the workflow and the expense chat are singular or plural. Choosing a form is left
    // to the caller.
    removedFromApprovalWorkflow: ({submittersNames}) => {
        const names = joinNames(submittersNames);
        const closing = '. Los informes enviados anteriormente seguirán disponibles para su aprobación en Recibidos.';
        return {
            one: `te eliminó del flujo de trabajo de aprobaciones y del chat de gastos de ${names}${closing}`,
            other: `te eliminó de los flujos de trabajo de aprobaciones y de los chats de gastos de ${names}${closing}`,
        };
    },
    updateApprovalRule: ({field, name, newApproverEmail, newApproverName, oldApproverEmail, oldApproverName}) =>
        `cambió el aprobador para la ${field} "${name}" a ${nameApprover(newApproverEmail, newApproverName)} (previamente ${nameApprover(oldApproverEmail, oldApproverName)})`,
    // The presence of the two codes decides the wording: only a new one is an addition, both are a
    // change, and only an old one is a removal.
    updateCategoryGLCode: ({categoryName, oldValue, newValue}) => {
        // Handled first, so the two texts below can rely on having an old code to print.
        if (!oldValue) {
            return `añadió el código GL "${newValue}" a la categoría "${categoryName}"`;
        }
        return newValue
            ? `cambió el código GL de la categoría “${categoryName}” a “${newValue}” (previamente “${oldValue}”)`
            : `eliminó el código GL "${oldValue}" de la categoría "${categoryName}"`;
    },
    // Knows two cases only, change and first setting; the new value is printed in both.
    // updateCategoryMaxAmountNoReceipt works the same way.
    updateCategoryExpenseLimitType: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `cambió el tipo de límite de gastos de la categoría "${categoryName}" a ${newValue} (previamente ${oldValue})`
            : `añadió el tipo de límite de gastos ${newValue} a la categoría "${categoryName}"`,
    updateCategoryMaxAmountNoReceipt: ({categoryName, oldValue, newValue}) =>
        oldValue
            ? `cambió el requisito de recibo de la categoría "${categoryName}" a ${newValue} (previamente ${oldValue})`
            : `actualizó la categoría "${categoryName}" estableciendo su requisito de recibo en ${newValue}`,
    // Presence is tested by truthiness, so an empty string, a missing amount and a numeric 0 all
    // count as no limit. From nothing to "50" is an addition, from "50" to nothing a removal, and
    // from "50" to "80" a change.
    updateCategoryMaxExpenseAmount: ({categoryName, oldAmount, newAmount}) => {
        if (newAmount && !oldAmount) {
            return `añadió un importe máximo de ${newAmount} a la categoría "${categoryName}"`;
        }
        if (oldAmount && !newAmount) {
            return `eliminó el importe máximo de ${oldAmount} de la categoría "${categoryName}"`;
        }
        // With both amounts present, neither test above matches and the change text is used.
        return `cambió el importe máximo de la categoría "${categoryName}" a ${newAmount} (previamente ${oldAmount})`;
    },
    // Follows the same three cases as updateCategoryGLCode, so a change to one set of conditions
    // probably belongs in the other too.
    updateCategoryPayrollCode: ({categoryName, oldValue, newValue}) => {
        if (!oldValue) {
            return `añadió el código de nómina "${newValue}" a la categoría "${categoryName}"`;
        }
        return newValue
            ? `cambió el código de nómina de la categoría "${categoryName}" a “${newValue}” (previamente “${oldValue}”)`
            : `eliminó el código de nómina "${oldValue}" de la categoría "${categoryName}"`;
    },
    // A count above 1 gives the text about all options; 1, or a missing count that defaults to 0,
    // names the single option whose switch left every option in the same state. allEnabled picks
    // the verb and, in the single case, the closing participle as well, so the two agree.
    updateReportFieldAllOptionsDisabled: ({fieldName, optionName, allEnabled, toggledOptionsCount = 0}) =>
        toggledOptionsCount > 1
            ? `${nameSwitch(allEnabled)} todas las opciones para el campo de informe "${fieldName}"`
            : `${nameSwitch(allEnabled)} la opción "${optionName}" para el campo de informe "${fieldName}", haciendo que todas las opciones queden ${allEnabled ? 'habilitadas' : 'deshabilitadas'}`,
    // An old value leads to "cambiando el ..." with both values; without one the text says
    // "añadiendo un ..." and shows just the new value.
    updateTag: ({tagListName, tagName, updatedField, oldValue, newValue}) =>
        `actualizó la etiqueta "${tagName}" en la lista "${tagListName}"${
            oldValue ? ` cambiando el ${updatedField} a "${newValue}" (previamente "${oldValue}")` : ` añadiendo un ${updatedField} de "${newValue}"`
        }`,
    // updatedField decides which values are used: a rename prints the old and new names and
    // ignores taxName, while the other cases identify the tax by taxName.
    updateTax: ({taxName, updatedField, oldValue, newValue}) => {
        switch (updatedField) {
            case 'name':
                return `cambió el nombre del impuesto de "${oldValue}" a "${newValue}"`;
            case 'code':
                return `cambió el código del impuesto "${taxName}" de "${oldValue}" a "${newValue}"`;
            case 'rate':
                return `cambió la tasa del impuesto "${taxName}" de "${oldValue}" a "${newValue}"`;
            // Derives the new state by negating the old one and does not read newValue: an
            // oldValue of true gives "deshabilitó".
            case 'enabled':
                return `${nameSwitch(!oldValue)} el impuesto "${taxName}"`;
            // Any other field yields an empty string, so callers get no text for it.
            default:
                return '';
        }
    },
    updatedCustomUnitTaxClaimablePercentage: ({customUnitRateName, newValue, oldValue}) =>
        oldValue
            ? `cambió la parte recuperable de impuestos en la tasa por distancia "${customUnitRateName}" a "${newValue}" (previamente "${oldValue}")`
            : `añadió una parte recuperable de impuestos de "${newValue}" a la tasa por distancia "${customUnitRateName}"`,
    // The change text needs both the old rate and its percentage, since it prints them together;
    // if either is missing, the entry reads as an addition.
    updatedCustomUnitTaxRateExternalID: ({customUnitRateName, newValue, newTaxPercentage, oldValue, oldTaxPercentage}) =>
        oldTaxPercentage && oldValue
            ? `cambió la tasa de impuesto en la tasa por distancia "${customUnitRateName}" a "${newValue} (${newTaxPercentage})" (previamente "${oldValue} (${oldTaxPercentage})")`
            : `añadió la tasa de impuesto "${newValue} (${newTaxPercentage})" a la tasa de distancia "${customUnitRateName}"`,
    // Checks for removal first, unlike the code entries above, which check for an addition first.
    // After that, newValue is known to be non-empty and oldValue separates a change from an
    // addition.
    updatedDescriptionHint: ({categoryName, oldValue, newValue}) => {
        if (!newValue) {
            return `eliminó la sugerencia de descripción "${oldValue}" de la categoría "${categoryName}"`;
        }
        return oldValue
            ? `cambió la sugerencia de descripción de la categoría "${categoryName}" a “${newValue}” (anteriormente “${oldValue}”)`
            : `añadió la sugerencia de descripción "${newValue}" a la categoría "${categoryName}"`;
    },
    // A feature without an entry in FEATURES is shown under the name received. For example, "tax
    // tracking" switched on gives "activó el seguimiento de impuestos".
    updatedFeatureEnabled: ({enabled, featureName}) => `${enabled ? 'activó' : 'desactivó'} ${FEATURES[featureName] ?? featureName}`,
};
