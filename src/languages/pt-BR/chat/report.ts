/*
 * Supplies the Brazilian Portuguese wording for a report's activity: members, fields, exports,
 * payments and errors. Most entries in actions.type start with a lower-case verb, so they read as
 * what somebody did once a name precedes them. Two helpers prepare wording used inside the table:
 * updateCustomField builds the text for a changed field, and nameExport turns an export label into
 * a readable name.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

/**
 * An empty string in either value means that the field was blank at that point, which is how
 * additions and removals are told apart.
 */
type FieldUpdate = {email: string; previousValue: string; newValue: string};

/**
 * Works in two steps: the outer call fixes the field's name while the table is built, and the
 * function it returns takes the change itself. The name follows "o" and "ao", so it has to be a
 * masculine noun, as "campo" is.
 */
const updateCustomField =
    (fieldName: string) =>
    ({email, previousValue, newValue}: FieldUpdate) => {
        // Tests for an empty string and not for a number, so a new value of "0" still counts as
        // filled in.
        if (newValue) {
            // With a former value "A" and a new value "B" the text reports a change and quotes
            // both; with no former value it reports "B" as added.
            return previousValue
                ? `alterou o ${fieldName} de ${email} para "${newValue}" (anteriormente "${previousValue}")`
                : `adicionou "${newValue}" ao ${fieldName} de ${email}`;
        }
        // Reached when the new value is empty, so the former value is the one left to quote.
        return `removeu o ${fieldName} de ${email} (anteriormente "${previousValue}")`;
    };

/** Exports into files are named by what they hold, all others by the system. */
const nameExport = (label: string) => {
    // Labels are matched exactly, so a different spelling or case falls through to the default.
    switch (label) {
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            // The wording is borrowed from the export texts, so the activity and the export option
            // carry the same name.
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        default:
            // The name of a connected system needs no translation and is returned unchanged.
            return label;
    }
};

/**
 * The random audit text exists twice: the Markdown one wraps its first words in a link, so it
 * suits just those places that render Markdown.
 */
export const report: TranslationTable['report'] = {
    actions: {
        error: {
            invalidCredentials: 'Credenciais inválidas, verifique a configuração da sua conexão.',
        },
        type: {
            addEmployee: (email, role) => `adicionou ${email} como ${role}`,
            addedConnection: ({connectionName}) => `conectou o workspace a ${connectionName}`,
            // Needs an old value to quote; changeFieldEmpty is the form for a field that had none.
            changeField: ({oldValue, newValue, fieldName}) => `alterou ${fieldName} para "${newValue}" (anteriormente "${oldValue}")`,
            changeFieldEmpty: ({newValue, fieldName}) => `definiu ${fieldName} como "${newValue}"`,
            // The new workspace comes first and the former one second. Without a former name the
            // whole bracket is dropped, so no empty "anteriormente" is left behind.
            changeReportPolicy: (toPolicyName, fromPolicyName) =>
                `alterou o workspace para ${toPolicyName}${fromPolicyName ? ` (anteriormente ${fromPolicyName})` : ''}`,
            exportedToCSV: 'exportou para CSV',
            exportedToIntegration: {
                // The sole entry that passes its label through nameExport, so the two file exports
                // appear here under their translated names.
                automatic: ({label}) => `exportado para ${nameExport(label)}`,
                // Ends in "pelas" because automaticActionTwo completes it: "exportou para X pelas
                // configurações de contabilidade". Change the two together.
                automaticActionOne: ({label}) => `exportou para ${label} pelas`,
                automaticActionTwo: 'configurações de contabilidade',
                automaticActionThree: 'e criou com sucesso um registro para',
                manual: ({label}) => `marcou este relatório como exportado manualmente para ${label}.`,
                nonReimbursableLink: 'despesas de cartão corporativo.',
                pending: ({label}) => `começou a exportar este relatório para ${label}...`,
                reimburseableLink: 'despesas do próprio bolso',
            },
            // The error is optional, and its brackets and quotes vanish with it. The inner
            // template is joined first, so the html tag receives that part as a single value.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`ocorreu um problema ao sincronizar com ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Corrija o problema nas <a href="${workspaceAccountingLink}">configurações do workspace</a>.`,
            /** The link text is empty when there is nothing to open. */
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`não conseguiu exportar este relatório para ${label} ("${errorMessage}" <a href="${linkURL}">${linkText}</a>)`
                    : html`não conseguiu exportar este relatório para ${label} ("${errorMessage}")`,
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} saiu do workspace`,
            managerAttachReceipt: 'adicionou um recibo',
            managerDetachReceipt: 'removeu um recibo',
            // Currency and amount are joined without a space, so "R$" and "20,00" give "pagou
            // R$20,00 pela integração".
            markedReimbursedFromIntegration: ({amount, currency}) => `pagou ${currency}${amount} pela integração`,
            outdatedBankAccount: 'não conseguiu processar o pagamento por um problema com a conta bancária do pagador',
            reimbursementACHBounce: 'não conseguiu processar o pagamento por um problema com a conta bancária',
            reimbursementACHCancelled: 'cancelou o pagamento',
            reimbursementAccountChanged: 'não conseguiu processar o pagamento, porque o pagador trocou de conta bancária',
            reimbursementDelayed: 'processou o pagamento, mas ele leva mais 1 a 2 dias úteis',
            // The role is put in brackets after the member, where addEmployee works it into the
            // sentence with "como".
            removeMember: (email, role) => `removeu ${email} (${role})`,
            removedConnection: ({connectionName}) => `desconectou o workspace de ${connectionName}`,
            selectedForRandomAudit: 'selecionado aleatoriamente para revisão',
            selectedForRandomAuditMarkdown: `[selecionado aleatoriamente](${CONST.NEWHELP_URL}) para revisão`,
            share: ({to}) => `convidou o membro ${to}`,
            takeControl: 'assumiu o controle',
            unshare: ({to}) => `removeu o membro ${to}`,
            // The new role is named first and the current one last, the reverse of the order in
            // which the parameters are listed; they are matched by name, so that does no harm.
            updateRole: ({email, currentRole, newRole}) => `atualizou a função de ${email} para ${newRole} (anteriormente ${currentRole})`,
            updatedCustomField1: updateCustomField('campo personalizado 1'),
            updatedCustomField2: updateCustomField('campo personalizado 2'),
        },
    },
    connectionSettings: 'Configurações da conexão',
    genericAddCommentFailureMessage: 'Erro inesperado ao publicar o comentário. Tente novamente mais tarde.',
    genericCreateReportFailureMessage: 'Erro inesperado ao criar este chat. Tente novamente mais tarde.',
    genericUpdateReportFieldFailureMessage: 'Erro inesperado ao atualizar o campo. Tente novamente mais tarde.',
    genericUpdateReportNameEditFailureMessage: 'Erro inesperado ao renomear o relatório. Tente novamente mais tarde.',
    newReport: {
        chooseWorkspace: 'Escolha um workspace para este relatório.',
        createExpense: 'Criar despesa',
        createReport: 'Criar relatório',
    },
    noActivityYet: 'Nenhuma atividade ainda',
};
