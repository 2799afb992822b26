/*
 * Supplies the French wording for events in a report or chat, such as exports, payments, member
 * changes and failed syncs, plus general errors. The texts under type mostly begin with a
 * lower-case verb, because they continue the name of whoever acted. Several are functions that
 * drop a part of the sentence when its value is empty.
 */
import {CONST} from '@/CONST';
import {html} from '../../html';
import type {TranslationTable} from '../../types';
import {exportTexts} from '../expenses/export';

/** Exports into files are named by what they hold, all others by the system. */
const nameExport = ({label}: {label: string}) => {
    // Compares the label with the constants, not with French text, so it must arrive untranslated.
    switch (label) {
        // The wording comes from exportTexts, so a change there shows up here too.
        case CONST.REPORT.EXPORT_OPTION_LABELS.EXPENSE_LEVEL_EXPORT:
            return exportTexts.expenseLevelExport;
        case CONST.REPORT.EXPORT_OPTION_LABELS.REPORT_LEVEL_EXPORT:
            return exportTexts.reportLevelExport;
        // A label that matches neither file export, such as the name of an accounting system, is
        // shown as it is.
        default:
            return label;
    }
};

/**
 * Some entries take plain arguments and others a single object, so check the form of each before
 * calling it.
 */
export const report: TranslationTable['report'] = {
    actions: {
        error: {
            invalidCredentials: 'Identifiants non valides : vérifiez la configuration de votre connexion.',
        },
        type: {
            // Takes the e-mail address first and the role second; both are strings, so swapping
            // them could go unnoticed.
            addEmployee: (email, role) => `a ajouté ${email} en tant que ${role}`,
            addedConnection: ({connectionName}) => `a connecté ${connectionName}`,
            // The arguments are named, as the text puts the new value before the old one.
            changeField: ({oldValue, newValue, fieldName}) => `a modifié ${fieldName} en « ${newValue} » (auparavant « ${oldValue} »)`,
            // For a field that had no value before, so no old value is mentioned.
            changeFieldEmpty: ({newValue, fieldName}) => `a défini ${fieldName} sur « ${newValue} »`,
            // The new workspace comes first. 'B' and 'A' give "a changé l’espace de travail pour B
            // (auparavant A)"; without the second argument the text ends after B.
            changeReportPolicy: (toPolicyName, fromPolicyName) =>
                `a changé l’espace de travail pour ${toPolicyName}${fromPolicyName ? ` (auparavant ${fromPolicyName})` : ''}`,
            exportedToCSV: 'a exporté en CSV',
            exportedToIntegration: {
                // Despite its name, label is the whole object here, which is what nameExport
                // expects.
                automatic: (label) => `exporté vers ${nameExport(label)}`,
                // Starts a sentence made of pieces: this one, automaticActionTwo,
                // automaticActionThree and then one of the two link texts. The pieces have no
                // spaces at their edges, so whoever joins them must add these.
                automaticActionOne: ({label}) => `a exporté vers ${label} selon les`,
                automaticActionTwo: 'paramètres de comptabilité',
                automaticActionThree: 'et a créé un enregistrement pour les',
                // Prints the label directly, without passing it through nameExport.
                manual: ({label}) => `a marqué ce rapport comme exporté manuellement vers ${label}.`,
                nonReimbursableLink: 'dépenses par carte d’entreprise.',
                pending: ({label}) => `a lancé l’exportation de ce rapport vers ${label}...`,
                reimburseableLink: 'frais avancés',
            },
            // The error message is optional: when it is empty, its brackets and quotes disappear
            // as well.
            integrationSyncFailed: ({label, errorMessage, workspaceAccountingLink}) =>
                html`un problème est survenu lors de la synchronisation avec ${label}${errorMessage ? ` ("${errorMessage}")` : ''}. Veuillez corriger le problème dans les <a href="${workspaceAccountingLink}">paramètres de l’espace de travail</a>.`,
            // A link needs both its text and its address. If either is empty, the second form
            // gives the error alone, so no empty or dead link appears.
            integrationsMessage: ({errorMessage, label, linkText, linkURL}) =>
                linkText && linkURL
                    ? html`n’a pas pu exporter ce rapport vers ${label} (« ${errorMessage} » <a href="${linkURL}">${linkText}</a>)`
                    : html`n’a pas pu exporter ce rapport vers ${label} (« ${errorMessage} »)`,
            leftWorkspace: ({nameOrEmail}) => `${nameOrEmail} a quitté l’espace de travail`,
            managerAttachReceipt: 'a ajouté un reçu',
            managerDetachReceipt: 'a retiré un reçu',
            // Currency and amount are joined without a space, so '€' and '25' give "€25".
            markedReimbursedFromIntegration: ({amount, currency}) => `a payé ${currency}${amount} par l’intégration`,
            outdatedBankAccount: 'n’a pas pu traiter le paiement en raison d’un problème avec le compte bancaire du payeur',
            reimbursementACHBounce: 'n’a pas pu traiter le paiement en raison d’un problème avec le compte bancaire',
            reimbursementACHCancelled: 'a annulé le paiement',
            reimbursementAccountChanged: 'n’a pas pu traiter le paiement, car le payeur a changé de compte bancaire',
            reimbursementDelayed: 'a traité le paiement, mais il prendra 1 à 2 jours ouvrés de plus',
            // Takes its arguments in the same order as addEmployee.
            removeMember: (email, role) => `a retiré ${email} (${role})`,
            removedConnection: ({connectionName}) => `a déconnecté ${connectionName}`,
            selectedForRandomAudit: 'choisi au hasard pour vérification',
            selectedForRandomAuditMarkdown: `[choisi au hasard](${CONST.NEWHELP_URL}) pour vérification`,
            share: ({to}) => `a invité ${to}`,
            takeControl: 'a pris le contrôle',
            unshare: ({to}) => `a retiré ${to}`,
            // Shows the new role before the current one, which by then is the former role.
            updateRole: ({email, currentRole, newRole}) => `a modifié le rôle de ${email} en ${newRole} (auparavant ${currentRole})`,
            // Chooses between three sentences: value removed, changed or added.
            updatedCustomField1: ({email, previousValue, newValue}) => {
                // Must come first, as the sentences below would otherwise quote an empty new
                // value.
                if (!newValue) {
                    return `Champ personnalisé 1 de ${email} supprimé (précédemment « ${previousValue} »)`;
                }
                // 'A' then 'B' reads as a change from A to B; with no previous value, B is
                // reported as added.
                return previousValue
                    ? `a modifié le champ personnalisé 1 de ${email} en « ${newValue} » (auparavant « ${previousValue} »)`
                    : `a ajouté « ${newValue} » au champ personnalisé 1 de ${email}`;
            },
            // Follows the same three cases for the second custom field, so keep both functions in
            // step.
            updatedCustomField2: ({email, previousValue, newValue}) => {
                if (!newValue) {
                    return `champ personnalisé 2 de ${email} supprimé (précédemment « ${previousValue} »)`;
                }
                // Reached only with a new value, so just the previous one decides between changed
                // and added.
                return previousValue
                    ? `a modifié le champ personnalisé 2 de ${email} en « ${newValue} » (auparavant « ${previousValue} »)`
                    : `a ajouté « ${newValue} » au champ personnalisé 2 de ${email}`;
            },
        },
    },
    connectionSettings: 'Paramètres de connexion',
    genericAddCommentFailureMessage: 'Une erreur inattendue a empêché l’envoi du commentaire. Réessayez plus tard.',
    genericCreateReportFailureMessage: 'Une erreur inattendue a empêché la création de cette discussion. Réessayez plus tard.',
    genericUpdateReportFieldFailureMessage: 'Une erreur inattendue a empêché la mise à jour du champ. Réessayez plus tard.',
    genericUpdateReportNameEditFailureMessage: 'Une erreur inattendue a empêché de renommer le rapport. Réessayez plus tard.',
    newReport: {
        chooseWorkspace: 'Choisissez un espace de travail pour ce rapport.',
        createExpense: 'Créer une dépense',
        createReport: 'Créer un rapport',
    },
    noActivityYet: 'Aucune activité pour l’instant',
};
