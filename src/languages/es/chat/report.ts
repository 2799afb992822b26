/*
 * Builds the Spanish texts for a report's history, its error messages and the creation of a new
 * report. Fixed strings sit next to functions that receive the details of an event and return the
 * finished phrase. Two helpers hold the shared wording: updateCustomField produces the handlers
 * for both custom fields, and nameExport picks the name under which an automatic export appears.
 * Texts with anchor markup go through the html tag, while the others are plain strings.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

type FieldUpdate = {email: string; previousValue: string; newValue: string};
/**
 * Runs once per field name while the table is being built; the function it returns later receives
 * the event. The wording puts "el" or "al" before fieldName, so the name has to be a masculine
 * noun phrase such as "campo personalizado 1".
 */
const updateCustomField = (fieldName: string) => {
    return ({email, previousValue, newValue}: FieldUpdate) => {
        // Testing newValue first makes an empty one a removal, whatever previousValue holds. After
        // that, an empty previousValue means an addition: going from nothing to "42" reads 'añadió
        // "42" al campo personalizado 1 de ...', and going from "7" to "42" reads 'cambió ... a
        // "42" (previamente "7")'.
        if (newValue) {
            return previousValue
                ? `cambió el ${fieldName} de ${email} a "${newValue}" (previamente "${previousValue}")`
                : `añadió "${newValue}" al ${fieldName} de ${email}`;
        }
        return `eliminó el ${fieldName} de ${email} (previamente "${previousValue}")`;
    };
};
/** Exports into files are named by what they hold, all others by the system. */
const nameExport = ({label}: {label: string}) => {
    switch (label) {
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        // A label that matches neither constant is printed as received.
        default:
            return label;
    }
};
export const report: TranslationTable['report'] = {
    actions: {
        error: {
            invalidCredentials: 'Credenciales no válidas, comprueba la configuración de tu conexión.',
        },
        type: {
            addEmployee: (email, role) => `añadió a ${email} como ${role}`,
            addedConnection: ({connectionName}) => `se conectó a ${connectionName}`,
            changeField: ({oldValue, newValue, fieldName}) => `cambió ${fieldName} a "${newValue}" (previamente "${oldValue}")`,
            changeFieldEmpty: ({newValue, fieldName}) => `estableció ${fieldName} en "${newValue}"`,
            // The previous workspace is optional and brings its own leading space: ("A", "B") ends
            // in "a A (previamente B)", while ("A") ends in "a A" with nothing trailing.
            changeReportPolicy: (toPolicyName, fromPolicyName) =>
                `cambió el espacio de trabajo a ${toPolicyName}${fromPolicyName ? ` (previamente ${fromPolicyName})` : ''}`,
            exportedToCSV: 'exportado a CSV',
            exportedToIntegration: {
                // Here label is the whole argument object, not the string inside it, so it can go
                // straight to nameExport. The sibling export texts print the label string directly
                // and don't translate the two file export labels.
                automatic: (label) => `exportado a ${nameExport(label)}`,
                automaticActionOne: ({label}) => `exportado a ${label} mediante la`,
                automaticActionTwo: 'configuración contable',
                automaticActionThree: 'y se creó un registro para',
                manual: ({label}) => `marcó este informe como exportado manualmente a ${label}.`,
                nonReimbursableLink: 'los gastos de tarjetas de empresa.',
                pending: ({label}) => `comenzó a exportar este informe a ${label}...`,
                reimburseableLink: 'los gastos de bolsillo',
            },
            // An empty errorMessage drops the quoted part together with its space and parentheses,
            // so the full stop follows the label directly. The inner template is finished first
            // and reaches the html tag as one value.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`hubo un problema al sincronizar con ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Soluciona el problema en la <a href="${workspaceAccountingLink}">configuración del espacio de trabajo</a>.`,
            // Both linkText and linkURL must be non-empty for the link to appear; with either one
            // missing, the text closes right after the quoted error.
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`no pudo exportar este informe a ${label} ("${errorMessage}" <a href="${linkURL}">${linkText}</a>)`
                    : html`no pudo exportar este informe a ${label} ("${errorMessage}")`,
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} salió del espacio de trabajo`,
            managerAttachReceipt: 'añadió un recibo',
            managerDetachReceipt: 'quitó un recibo',
            markedReimbursedFromIntegration: ({amount, currency}) => `pagó ${currency}${amount} mediante la integración`,
            outdatedBankAccount: 'no pudo procesar el pago por un problema con la cuenta bancaria de quien paga',
            reimbursementACHBounce: 'no pudo procesar el pago por un problema con la cuenta bancaria',
            reimbursementACHCancelled: 'canceló el pago',
            reimbursementAccountChanged: 'no pudo procesar el pago porque quien paga cambió de cuenta bancaria',
            reimbursementDelayed: 'procesó el pago, pero tardará entre 1 y 2 días hábiles más',
            // Takes the email first and the role second, like addEmployee, although this sentence
            // prints the role first.
            removeMember: (email, role) => `eliminó al ${role} ${email}`,
            removedConnection: ({connectionName}) => `se desconectó de ${connectionName}`,
            selectedForRandomAudit: 'seleccionado al azar para revisión',
            selectedForRandomAuditMarkdown: `[seleccionado al azar](${CONST.NEWHELP_URL}) para revisión`,
            share: ({to}) => `invitó al miembro ${to}`,
            takeControl: 'tomó el control',
            unshare: ({to}) => `eliminó al miembro ${to}`,
            updateRole: ({email, currentRole, newRole}) => `actualizó el rol de ${email} a ${newRole} (previamente ${currentRole})`,
            updatedCustomField1: updateCustomField('campo personalizado 1'),
            updatedCustomField2: updateCustomField('campo personalizado 2'),
        },
    },
    connectionSettings: 'Configuración de la conexión',
    genericAddCommentFailureMessage: 'Error inesperado al publicar el comentario. Inténtalo de nuevo más tarde.',
    genericCreateReportFailureMessage: 'Error inesperado al crear este chat. Inténtalo de nuevo más tarde.',
    genericUpdateReportFieldFailureMessage: 'Error inesperado al actualizar el campo. Inténtalo de nuevo más tarde.',
    genericUpdateReportNameEditFailureMessage: 'Error inesperado al cambiar el nombre del informe. Inténtalo de nuevo más tarde.',
    newReport: {
        chooseWorkspace: 'Elige un espacio de trabajo para este informe.',
        createExpense: 'Crear gasto',
        createReport: 'Crear informe',
    },
    noActivityYet: 'Todavía no hay actividad',
};
