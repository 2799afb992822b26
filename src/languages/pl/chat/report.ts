/*
 * Produces the Polish log entries for changes to a report or workspace, together with failure
 * messages and a few labels for new reports. Most entries are functions that receive the event
 * data and return one finished phrase, adding the earlier value when there is one. Entries with
 * links are built through the html tag. The export entries partly rely on nameExport, which swaps
 * two known labels for Polish names. Texts that read CONST outside a function are built once, when
 * the module loads.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

type Label = {label: string};

/**
 * Translates the two export labels defined in CONST and returns any other label unchanged, so the
 * name of an accounting integration passes straight through. The comparison is exact.
 */
const nameExport = ({label}: Label) => {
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
            invalidCredentials: 'Nieprawidłowe dane logowania. Sprawdź konfigurację połączenia.',
        },
        type: {
            addEmployee: (email, role) => `dodano użytkownika ${email} (rola: ${role})`,
            addedConnection: ({connectionName}) => `połączono z ${connectionName}`,
            changeField: ({oldValue, newValue, fieldName}) => `zmieniono ${fieldName} na „${newValue}” (wcześniej „${oldValue}”)`,
            changeFieldEmpty: ({newValue, fieldName}) => `ustawiono ${fieldName} na „${newValue}”`,
            // The earlier workspace is optional, and its leading space sits inside the conditional
            // part, so "A" alone gives "zmieniono przestrzeń roboczą na A" with nothing trailing.
            changeReportPolicy: (toPolicyName, fromPolicyName?) =>
                `zmieniono przestrzeń roboczą na ${toPolicyName}${fromPolicyName ? ` (wcześniej ${fromPolicyName})` : ''}`,
            exportedToCSV: 'wyeksportowano do CSV',
            exportedToIntegration: {
                // The parameter is the whole argument object despite its name, since nameExport
                // takes the label out of it itself.
                automatic: (label) => `wyeksportowano do ${nameExport(label)}`,
                // Ends on a preposition, so it forms a full sentence only when the next two texts
                // follow it in order.
                automaticActionOne: ({label}) => `wyeksportowano do ${label} przez`,
                automaticActionTwo: 'ustawienia księgowości',
                automaticActionThree: 'i pomyślnie utworzono rekord dla',
                manual: ({label}) => `oznaczono ten raport jako ręcznie wyeksportowany do ${label}.`,
                nonReimbursableLink: 'wydatków z kart firmowych.',
                pending: ({label}) => `rozpoczęto eksport tego raportu do ${label}...`,
                reimburseableLink: 'wydatków z własnej kieszeni',
            },
            // The error part is an ordinary template inside the tagged one, so html receives it as
            // one ready string. Without an error message that string is empty and the sentence
            // closes directly after the label.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`wystąpił problem z synchronizacją z ${label}${errorMessage ? ` („${errorMessage}”)` : ''}. Rozwiąż go w <a href="${workspaceAccountingLink}">ustawieniach przestrzeni roboczej</a>.`,

            // The link appears only when both its text and its address are present; with one of
            // them missing, the message falls back to the error alone.
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`nie udało się wyeksportować tego raportu do ${label} („${errorMessage}” <a href="${linkURL}">${linkText}</a>)`
                    : html`nie udało się wyeksportować tego raportu do ${label} („${errorMessage}”)`,
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} nie należy już do przestrzeni roboczej`,
            managerAttachReceipt: 'dodano paragon',
            managerDetachReceipt: 'usunięto paragon',
            // Currency and amount are joined without a space, so "$" and "50" give "$50".
            markedReimbursedFromIntegration: ({amount, currency}) => `zapłacono ${currency}${amount} przez integrację`,
            outdatedBankAccount: 'nie udało się zrealizować płatności z powodu problemu z kontem bankowym płatnika',
            reimbursementACHBounce: 'nie udało się zrealizować płatności z powodu problemu z kontem bankowym',
            reimbursementACHCancelled: 'anulowano płatność',
            reimbursementAccountChanged: 'nie udało się zrealizować płatności, ponieważ płatnik zmienił konto bankowe',
            reimbursementDelayed: 'płatność jest w toku, ale potrwa jeszcze 1–2 dni robocze',
            removeMember: (email, role) => `usunięto użytkownika ${email} (rola: ${role})`,
            removedConnection: ({connectionName}) => `rozłączono z ${connectionName}`,
            selectedForRandomAudit: 'losowo wybrano do sprawdzenia',
            selectedForRandomAuditMarkdown: `[losowo wybrano](${CONST.NEWHELP_URL}) do sprawdzenia`,
            share: ({to}) => `zaproszono członka ${to}`,
            takeControl: 'przejęto kontrolę',
            unshare: ({to}) => `usunięto członka ${to}`,
            updateRole: ({email, currentRole, newRole}) => `zmieniono rolę użytkownika ${email} na ${newRole} (wcześniej ${currentRole})`,
            // Picks one of three messages from which values are filled. An empty new value means
            // removal and is tested first; after that, an earlier value separates a change from a
            // first entry. With no previous value and "A1" as the new one, the text says that "A1"
            // was added.
            updatedCustomField1: ({email, previousValue, newValue}) => {
                if (!newValue) {
                    return `usunięto pole niestandardowe 1 użytkownika ${email} (wcześniej „${previousValue}”)`;
                }
                return previousValue
                    ? `zmienił(a) własne pole 1 użytkownika ${email} na „${newValue}” (wcześniej „${previousValue}”)`
                    : `dodano „${newValue}” do niestandardowego pola 1 użytkownika ${email}`;
            },
            // Follows the same three cases as the first custom field, so a change to the case
            // logic belongs in both.
            updatedCustomField2: ({email, previousValue, newValue}) => {
                if (!newValue) {
                    return `usunięto pole niestandardowe 2 użytkownika ${email} (wcześniej „${previousValue}”)`;
                }
                return previousValue
                    ? `zmieniono pole niestandardowe 2 użytkownika ${email} na „${newValue}” (wcześniej „${previousValue}”)`
                    : `dodano „${newValue}” do pola niestandardowego 2 użytkownika ${email}`;
            },
        },
    },
    connectionSettings: 'Ustawienia połączenia',
    genericAddCommentFailureMessage: 'Nieoczekiwany błąd podczas publikowania komentarza. Spróbuj ponownie później.',
    genericCreateReportFailureMessage: 'Nieoczekiwany błąd podczas tworzenia tego czatu. Spróbuj ponownie później.',
    genericUpdateReportFieldFailureMessage: 'Nieoczekiwany błąd podczas aktualizowania pola. Spróbuj ponownie później.',
    genericUpdateReportNameEditFailureMessage: 'Nieoczekiwany błąd podczas zmiany nazwy raportu. Spróbuj ponownie później.',
    newReport: {
        chooseWorkspace: 'Wybierz przestrzeń roboczą dla tego raportu.',
        createExpense: 'Utwórz wydatek',
        createReport: 'Utwórz raport',
    },
    noActivityYet: 'Brak aktywności',
};
