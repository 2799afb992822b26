/*
 * Holds the German texts of a report's history, along with a few errors and labels around reports.
 * Most history entries start with a verb, so they read on from the name of whoever acted.
 * Functions put values into the sentence and drop a bracket or link when its value is missing.
 * Automatic exports first pass through nameExport, which swaps two known labels for German ones
 * from the expense texts. The address in the random audit text is read once, when the module
 * loads.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

/** Exports into files are named by what they hold, all others by the system. */
const nameExport = ({label}: {label: string}) => {
    // The comparison is on the exact label, so a changed constant or a differently written label
    // falls through to the default and is shown as it came.
    switch (label) {
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        default:
            return label;
    }
};

export const report: TranslationTable['report'] = {
    actions: {
        error: {
            invalidCredentials: 'Ungültige Zugangsdaten. Bitte überprüfe die Konfiguration deiner Verbindung.',
        },
        type: {
            // The arguments are positional, email before role, and the text prints them in that
            // order.
            addEmployee: (email, role) => `hat ${email} als ${role} hinzugefügt`,
            addedConnection: ({connectionName}) => `hat die Verbindung zu ${connectionName} hergestellt`,
            // This wording quotes both values; changeFieldEmpty below is the counterpart for a
            // field that had no value before and so names just the new one.
            changeField: ({oldValue, newValue, fieldName}) => `hat ${fieldName} in „${newValue}“ geändert (zuvor „${oldValue}“)`,
            changeFieldEmpty: ({newValue, fieldName}) => `hat ${fieldName} auf „${newValue}“ gesetzt`,
            // The bracket with the old workspace is added only when its name is given: a move from
            // Nord to Süd reads "hat den Workspace in Süd geändert (zuvor Nord)", and without the
            // old name the text ends at "geändert".
            changeReportPolicy: (toPolicyName, fromPolicyName) =>
                `hat den Workspace in ${toPolicyName} geändert${fromPolicyName ? ` (zuvor ${fromPolicyName})` : ''}`,
            exportedToCSV: 'hat als CSV exportiert',
            exportedToIntegration: {
                // Despite its name, the parameter is the whole argument object; nameExport takes
                // label out of it. Passing the bare string would leave nameExport without a label.
                automatic: (label) => `exportiert nach ${nameExport(label)}`,
                // The sentence stops at "über die" and is carried on by automaticActionTwo and
                // automaticActionThree, so a change to one part must still fit the other two.
                automaticActionOne: ({label}) => `hat nach ${label} exportiert, über die`,
                automaticActionTwo: 'Buchhaltungseinstellungen',
                automaticActionThree: 'und erfolgreich einen Datensatz erstellt für',
                manual: ({label}) => `hat diesen Bericht als manuell nach ${label} exportiert markiert.`,
                nonReimbursableLink: 'Firmenkartenausgaben.',
                pending: ({label}) => `hat begonnen, diesen Bericht nach ${label} zu exportieren …`,
                reimburseableLink: 'Auslagen',
            },
            // The error in brackets is put together by an inner plain template and reaches html as
            // a single value. Without an error message that value is the empty string and the
            // sentence goes on directly with the full stop.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`Bei der Synchronisierung mit ${label} ist ein Problem aufgetreten${errorMessage ? ` ("${errorMessage}")` : ''}. Bitte behebe das Problem in den <a href="${workspaceAccountingLink}">Workspace-Einstellungen</a>.`,
            // The link needs both its text and its address. If one is missing or empty, the second
            // form is used, which still gives the error message but contains no anchor.
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`konnte diesen Bericht nicht nach ${label} exportieren („${errorMessage}“ <a href="${linkURL}">${linkText}</a>)`
                    : html`konnte diesen Bericht nicht nach ${label} exportieren („${errorMessage}“)`,
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} hat den Workspace verlassen`,
            managerAttachReceipt: 'hat einen Beleg hinzugefügt',
            managerDetachReceipt: 'hat einen Beleg entfernt',
            // Currency and amount are joined without a space, so "€" and "25,00" give "€25,00".
            markedReimbursedFromIntegration: ({amount, currency}) => `hat ${currency}${amount} über die Integration bezahlt`,
            outdatedBankAccount: 'konnte die Zahlung wegen eines Problems mit dem Bankkonto der zahlenden Person nicht verarbeiten',
            reimbursementACHBounce: 'konnte die Zahlung wegen eines Problems mit dem Bankkonto nicht verarbeiten',
            reimbursementACHCancelled: 'hat die Zahlung storniert',
            reimbursementAccountChanged: 'konnte die Zahlung nicht verarbeiten, weil die zahlende Person das Bankkonto gewechselt hat',
            reimbursementDelayed: 'hat die Zahlung verarbeitet, sie dauert aber noch 1–2 Werktage',
            // The arguments come as email, role, but the text prints the role first.
            removeMember: (email, role) => `hat ${role} ${email} entfernt`,
            removedConnection: ({connectionName}) => `hat die Verbindung zu ${connectionName} getrennt`,
            selectedForRandomAudit: 'zufällig zur Prüfung ausgewählt',
            selectedForRandomAuditMarkdown: `[zufällig ausgewählt](${CONST.NEWHELP_URL}) zur Prüfung`,
            share: ({to}) => `hat Mitglied ${to} eingeladen`,
            takeControl: 'hat die Kontrolle übernommen',
            unshare: ({to}) => `hat Mitglied ${to} entfernt`,
            updateRole: ({email, currentRole, newRole}) => `hat die Rolle von ${email} auf ${newRole} geändert (zuvor ${currentRole})`,
            updatedCustomField1: ({email, previousValue, newValue}) => {
                // An empty or missing new value counts as a removal and is tested first, so the
                // two texts below can rely on having a new value.
                if (!newValue) {
                    return `Benutzerdefiniertes Feld 1 von ${email} entfernt (zuvor „${previousValue}“)`;
                }
                // With a previous value this is a change and shows both; without one it is an
                // addition and shows the new value alone.
                return previousValue
                    ? `benutzerdefiniertes Feld 1 von ${email} in „${newValue}“ geändert (zuvor „${previousValue}“)`
                    : `„${newValue}“ zu benutzerdefiniertem Feld 1 von ${email} hinzugefügt`;
            },
            updatedCustomField2: ({email, previousValue, newValue}) => {
                // The order of tests is the same as for the first custom field: removal, then
                // change, then addition.
                if (!newValue) {
                    return `Benutzerdefiniertes Feld 2 von ${email} entfernt (zuvor „${previousValue}“)`;
                }
                return previousValue
                    ? `Benutzerdefiniertes Feld 2 von ${email} wurde in „${newValue}“ geändert (zuvor „${previousValue}“)`
                    : `„${newValue}“ zu benutzerdefiniertem Feld 2 von ${email} hinzugefügt`;
            },
        },
    },
    connectionSettings: 'Verbindungseinstellungen',
    genericAddCommentFailureMessage: 'Unerwarteter Fehler beim Veröffentlichen des Kommentars. Bitte versuche es später erneut.',
    genericCreateReportFailureMessage: 'Unerwarteter Fehler beim Erstellen dieses Chats. Bitte versuche es später erneut.',
    genericUpdateReportFieldFailureMessage: 'Unerwarteter Fehler beim Aktualisieren des Felds. Bitte versuche es später erneut.',
    genericUpdateReportNameEditFailureMessage: 'Unerwarteter Fehler beim Umbenennen des Berichts. Bitte versuche es später erneut.',
    newReport: {
        chooseWorkspace: 'Wähle einen Workspace für diesen Bericht aus.',
        createExpense: 'Ausgabe erstellen',
        createReport: 'Bericht erstellen',
    },
    noActivityYet: 'Noch keine Aktivität',
};
