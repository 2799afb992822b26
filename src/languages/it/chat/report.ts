/*
 * Italian texts for report activity: members, roles, field changes, exports, sync errors and
 * payments, plus errors from creating and editing. Most action texts start with a lowercase verb,
 * so they read on from the name of whoever acted. Custom field changes and automatic exports go
 * through the helpers defined first, which choose the wording from the values they get. Nothing is
 * stored between calls.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

/**
 * Wraps the label in an object, the form in which the export texts receive it.
 */
type Label = {label: string};
/**
 * An empty string stands for no value on either side of the change.
 */
type FieldUpdate = {email: string; previousValue: string; newValue: string};
/**
 * Chooses between three sentences. From "A" to "B" it reports a change, from "" to "B" an
 * addition, and from "A" to "" a removal.
 */
const updateCustomField1 = ({email, previousValue, newValue}: FieldUpdate) => {
    // Tested first, because without a new value the change is a removal, whatever came before.
    if (newValue) {
        return previousValue
            ? `ha modificato il campo personalizzato 1 di ${email} in "${newValue}" (in precedenza "${previousValue}")`
            : `ha aggiunto "${newValue}" al campo personalizzato 1 di ${email}`;
    }
    // Reached only when the new value is empty, so the old value is the one worth quoting.
    return `ha rimosso il campo personalizzato 1 di ${email} (precedentemente "${previousValue}")`;
};
/**
 * Makes the same three-way choice for the second field. The two functions have their own
 * sentences, so an edit to one doesn't reach the other.
 */
const updateCustomField2 = ({email, previousValue, newValue}: FieldUpdate) => {
    // An empty new value skips both the change and the addition.
    if (newValue) {
        return previousValue
            ? `ha modificato il campo personalizzato 2 di ${email} in "${newValue}" (precedentemente "${previousValue}")`
            : `aggiunto "${newValue}" al campo personalizzato 2 di ${email}`;
    }
    // Quotes the old value, as nothing new is left to show.
    return `rimosso il campo personalizzato 2 di ${email} (in precedenza "${previousValue}")`;
};
/** Exports into files are named by what they hold, all others by the system. */
const nameExport = ({label}: Label) => {
    // Compares with the constant labels, not with translated names, so matching doesn't depend on
    // the language.
    switch (label) {
        // This text and the next come from the expense export texts, so an export has the same
        // name in both places.
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        // A system's name needs no translation, so an unmatched label is returned unchanged.
        default:
            return label;
    }
};
/**
 * Fixed sentences and functions are mixed, so a caller must know which entries expect values.
 */
export const report: TranslationTable['report'] = {
    actions: {
        error: {
            invalidCredentials: 'Credenziali non valide, controlla la configurazione della connessione.',
        },
        type: {
            // The role is inserted as given and has to be translated beforehand.
            addEmployee: (email, role) => `ha aggiunto ${email} come ${role}`,
            addedConnection: ({connectionName}) => `ha collegato ${connectionName}`,
            // For a field that already had a value; changeFieldEmpty covers one that was empty and
            // has no old value to quote.
            changeField: ({oldValue, newValue, fieldName}) => `ha modificato ${fieldName} in "${newValue}" (in precedenza "${oldValue}")`,
            changeFieldEmpty: ({newValue, fieldName}) => `ha impostato ${fieldName} su "${newValue}"`,
            // The old workspace is mentioned only when its name is known. "B" and "A" give "ha
            // cambiato il workspace in B (in precedenza A)", while "B" alone ends after the new
            // name.
            changeReportPolicy: (toPolicyName, fromPolicyName) =>
                `ha cambiato il workspace in ${toPolicyName}${fromPolicyName ? ` (in precedenza ${fromPolicyName})` : ''}`,
            exportedToCSV: 'ha esportato in CSV',
            exportedToIntegration: {
                // The parameter called label is the whole object, handed on to nameExport, which
                // takes the label out of it.
                automatic: (label) => `esportato in ${nameExport(label)}`,
                // First piece of a sentence cut up so that links can stand inside it. The closing
                // "le" agrees with "impostazioni contabili" in automaticActionTwo, so the pieces
                // must be changed together.
                automaticActionOne: ({label}) => `ha esportato in ${label} tramite le`,
                automaticActionTwo: 'impostazioni contabili',
                automaticActionThree: 'e ha creato correttamente un record per',
                // Records that someone marked the export by hand, so it doesn't claim that the
                // system sent anything.
                manual: ({label}) => `ha segnato questo report come esportato a mano in ${label}.`,
                nonReimbursableLink: 'spese con carta aziendale.',
                // Says that the export has begun, not that it succeeded.
                pending: ({label}) => `ha iniziato a esportare questo report in ${label}...`,
                reimburseableLink: 'spese anticipate',
            },
            // The error message appears in brackets and quotes only when there is one, so an empty
            // message leaves no empty pair behind. The link leads to the settings where the
            // problem can be solved.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`si è verificato un problema durante la sincronizzazione con ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Risolvi il problema nelle <a href="${workspaceAccountingLink}">impostazioni dello spazio di lavoro</a>.`,
            /** The link text is empty when there is nothing to open. */
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`non è riuscito a esportare questo report in ${label} ("${errorMessage}" <a href="${linkURL}">${linkText}</a>)`
                    : html`non è riuscito a esportare questo report in ${label} ("${errorMessage}")`,
            // Names the person itself, unlike the neighbouring texts that start with a verb.
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} ha lasciato il workspace`,
            managerAttachReceipt: 'ha aggiunto una ricevuta',
            managerDetachReceipt: 'ha rimosso una ricevuta',
            // Currency and amount are joined without a space, so "€" and "20" give "€20".
            markedReimbursedFromIntegration: ({amount, currency}) => `ha pagato ${currency}${amount} tramite integrazione`,
            outdatedBankAccount: 'non ha potuto elaborare il pagamento a causa di un problema con il conto bancario di chi paga',
            reimbursementACHBounce: 'non ha potuto elaborare il pagamento a causa di un problema con il conto bancario',
            reimbursementACHCancelled: 'ha annullato il pagamento',
            reimbursementAccountChanged: 'non ha potuto elaborare il pagamento, perché chi paga ha cambiato conto bancario',
            reimbursementDelayed: 'ha elaborato il pagamento, ma servono altri 1-2 giorni lavorativi',
            // Puts the role in brackets, as the role held until the removal.
            removeMember: (email, role) => `ha rimosso ${email} (${role})`,
            removedConnection: ({connectionName}) => `ha disconnesso ${connectionName}`,
            selectedForRandomAudit: 'selezionato per un controllo a campione',
            selectedForRandomAuditMarkdown: `[selezionato](${CONST.NEWHELP_URL}) per un controllo a campione`,
            share: ({to}) => `ha invitato ${to}`,
            takeControl: 'ha preso il controllo',
            unshare: ({to}) => `ha rimosso ${to}`,
            // The new role comes before the old one in the sentence, although the old one is
            // listed first in the parameters.
            updateRole: ({email, currentRole, newRole}) => `ha cambiato il ruolo di ${email} in ${newRole} (in precedenza ${currentRole})`,
            updatedCustomField1: updateCustomField1,
            updatedCustomField2: updateCustomField2,
        },
    },
    connectionSettings: 'Impostazioni della connessione',
    genericAddCommentFailureMessage: "Errore imprevisto durante l'invio del commento. Riprova più tardi.",
    genericCreateReportFailureMessage: 'Errore imprevisto durante la creazione di questa chat. Riprova più tardi.',
    genericUpdateReportFieldFailureMessage: "Errore imprevisto durante l'aggiornamento del campo. Riprova più tardi.",
    genericUpdateReportNameEditFailureMessage: 'Errore imprevisto durante la modifica del nome del report. Riprova più tardi.',
    newReport: {
        chooseWorkspace: 'Scegli un workspace per questo report.',
        createExpense: 'Crea spesa',
        createReport: 'Crea report',
    },
    noActivityYet: 'Ancora nessuna attività',
};
