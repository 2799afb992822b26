/*
 * Words what happens in a report's history, along with its general errors and creation labels.
 * Most entries under `actions.type` are predicates such as "heeft ... toegevoegd", meant to follow
 * the name of whoever acted, so a capital or an added subject would break the sentence. Values are
 * inserted as received, and optional ones are tested first so that no empty quotes or parentheses
 * appear. `nameExport` translates the export labels that are not system names.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

/** Exports into files are named by what they hold, all others by the system. */
const nameExport = ({label}: {label: string}) => {
    // Compares against the stored label constants, not the displayed text, so changing a
    // translation in `exportTexts` does not affect the match.
    switch (label) {
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        // An unlisted label is taken as the system's own name and returned untranslated.
        default:
            return label;
    }
};

/**
 * Functions here mix positional arguments and single objects, so check the signature before adding
 * a call.
 */
export const report: TranslationTable['report'] = {
    actions: {
        error: {
            invalidCredentials: 'Ongeldige inloggegevens. Controleer de instellingen van je verbinding.',
        },
        type: {
            addEmployee: (email, role) => `heeft ${email} toegevoegd als ${role}`,
            addedConnection: ({connectionName}) => `heeft verbinding gemaakt met ${connectionName}`,
            // Needs both values, since it quotes the old one; `changeFieldEmpty` is the variant
            // for a field that had none.
            changeField: ({oldValue, newValue, fieldName}) => `heeft ${fieldName} gewijzigd naar "${newValue}" (voorheen "${oldValue}")`,
            changeFieldEmpty: ({newValue, fieldName}) => `heeft ${fieldName} ingesteld op "${newValue}"`,
            // An empty or absent `fromPolicyName` drops the whole parenthesis. "B" and "A" give
            // "gewijzigd naar B (voorheen A)", while "B" alone ends after the name.
            changeReportPolicy: (toPolicyName, fromPolicyName) =>
                `heeft de werkruimte gewijzigd naar ${toPolicyName}${fromPolicyName ? ` (voorheen ${fromPolicyName})` : ''}`,
            exportedToCSV: 'heeft geëxporteerd naar CSV',
            exportedToIntegration: {
                // Despite its name, `label` is the whole argument object, which is why it can go
                // straight to `nameExport`, where the string is taken out.
                automatic: (label) => `geëxporteerd naar ${nameExport(label)}`,
                // The first piece of a sentence in parts: it ends in "via", `automaticActionTwo`
                // supplies the noun after it, and `automaticActionThree` leads up to the kind of
                // expense. Changing the word order in one piece affects the others.
                automaticActionOne: ({label}) => `heeft geëxporteerd naar ${label} via`,
                automaticActionTwo: 'boekhoudinstellingen',
                automaticActionThree: 'en heeft een record gemaakt voor',
                // Says the report was marked as exported by hand, not that this action sent it.
                manual: ({label}) => `heeft dit rapport gemarkeerd als handmatig geëxporteerd naar ${label}.`,
                nonReimbursableLink: 'uitgaven met de bedrijfskaart.',
                pending: ({label}) => `is begonnen dit rapport te exporteren naar ${label}...`,
                reimburseableLink: 'uitgaven uit eigen zak',
            },
            // The error appears as a quoted aside only when there is one: with "Timeout" the text
            // gains ("Timeout") before the full stop, and otherwise the sentence closes directly
            // after the label.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`er was een probleem met de synchronisatie met ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Los het probleem op in de <a href="${workspaceAccountingLink}">werkruimte-instellingen</a>.`,
            // The anchor needs both `linkText` and `linkURL`. If either is missing or empty the
            // second form is used, which keeps the error but shows no link that is empty or leads
            // nowhere.
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`kon dit rapport niet exporteren naar ${label} ("${errorMessage}" <a href="${linkURL}">${linkText}</a>)`
                    : html`kon dit rapport niet exporteren naar ${label} ("${errorMessage}")`,
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} heeft de werkruimte verlaten`,
            managerAttachReceipt: 'heeft een bon toegevoegd',
            managerDetachReceipt: 'heeft een bon verwijderd',
            // No space is put between the two, so `currency` works best as a symbol: "€" and "25"
            // give "€25".
            markedReimbursedFromIntegration: ({amount, currency}) => `heeft ${currency}${amount} betaald via de integratie`,
            outdatedBankAccount: 'kon de betaling niet verwerken door een probleem met de bankrekening van de betaler',
            reimbursementACHBounce: 'kon de betaling niet verwerken door een probleem met de bankrekening',
            reimbursementACHCancelled: 'heeft de betaling geannuleerd',
            reimbursementAccountChanged: 'kon de betaling niet verwerken, omdat de betaler van bankrekening is veranderd',
            reimbursementDelayed: 'heeft de betaling verwerkt, maar die duurt nog 1 à 2 werkdagen',
            // The sentence puts the role before the email, the reverse of the argument order, so
            // swapped arguments would still compile if both are strings.
            removeMember: (email, role) => `heeft ${role} ${email} verwijderd`,
            removedConnection: ({connectionName}) => `heeft de verbinding met ${connectionName} verbroken`,
            selectedForRandomAudit: 'willekeurig gekozen voor controle',
            selectedForRandomAuditMarkdown: `[willekeurig gekozen](${CONST.NEWHELP_URL}) voor controle`,
            share: ({to}) => `heeft lid ${to} uitgenodigd`,
            takeControl: 'heeft de controle overgenomen',
            unshare: ({to}) => `heeft lid ${to} verwijderd`,
            // The new role comes before the current one in the sentence, with the old role in
            // parentheses.
            updateRole: ({email, currentRole, newRole}) => `heeft de rol van ${email} gewijzigd naar ${newRole} (voorheen ${currentRole})`,
            // Picks one of three wordings from which values are filled: removed, changed or added.
            updatedCustomField1: ({email, previousValue, newValue}) => {
                // Removal is tested first, because the wordings below all quote `newValue` and
                // would show empty quotes without it.
                if (!newValue) {
                    return `aangepaste veld 1 van ${email} verwijderd (voorheen „${previousValue}”)`;
                }
                // A previous value makes this a change: from "10" to "12" it names both. Without
                // one the field was empty, so only the added value is mentioned.
                return previousValue
                    ? `heeft aangepaste veld 1 van ${email} gewijzigd naar "${newValue}" (voorheen "${previousValue}")`
                    : `“${newValue}” toegevoegd aan aangepaste veld 1 van ${email}`;
            },
            // Follows the same order of tests as field 1, so a change to those cases should be
            // made in both.
            updatedCustomField2: ({email, previousValue, newValue}) => {
                if (!newValue) {
                    return `aangepaste veld 2 van ${email} verwijderd (voorheen "${previousValue}")`;
                }
                // Only reached with a filled `newValue`; the previous value then decides between
                // changed and added.
                return previousValue
                    ? `heeft de aangepaste veld 2 van ${email} gewijzigd in "${newValue}" (voorheen "${previousValue}")`
                    : `"${newValue}" toegevoegd aan aangepaste veld 2 van ${email}`;
            },
        },
    },
    connectionSettings: 'Verbindingsinstellingen',
    genericAddCommentFailureMessage: 'Er ging onverwacht iets mis bij het plaatsen van het bericht. Probeer het later opnieuw.',
    genericCreateReportFailureMessage: 'Er ging onverwacht iets mis bij het maken van deze chat. Probeer het later opnieuw.',
    genericUpdateReportFieldFailureMessage: 'Er ging onverwacht iets mis bij het bijwerken van het veld. Probeer het later opnieuw.',
    genericUpdateReportNameEditFailureMessage: 'Er ging onverwacht iets mis bij het hernoemen van het rapport. Probeer het later opnieuw.',
    newReport: {
        chooseWorkspace: 'Kies een werkruimte voor dit rapport.',
        createExpense: 'Uitgave maken',
        createReport: 'Rapport maken',
    },
    noActivityYet: 'Nog geen activiteit',
};
