/*
 * Supplies the French texts for exporting to Sage Intacct and for its advanced settings, again as
 * one object checked against the translation table. Settings with a fixed set of choices hold a
 * description and a values map keyed by CONST entries; the choices for the export date carry a
 * label and a description, while the expense types are plain labels. The two notes on the
 * preferred exporter are read from the connection texts on import, so their wording is maintained
 * there. Apart from the text on the default vendor, the entries written here are fixed strings or
 * objects of them.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {connection} from './connection';

/** Export and advanced settings of Sage Intacct */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: 'Exportateur privilégié',
    taxSolution: 'Solution fiscale',
    notConfigured: 'Non configuré',
    exportDate: {
        label: 'Date d’exportation',
        description: 'Utiliser cette date pour exporter les rapports vers Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Date de la dernière dépense',
                description: 'Date de la dépense la plus récente du rapport.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'Date d’exportation',
                description: 'Date à laquelle le rapport a été exporté vers Sage Intacct.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: 'Date d’envoi',
                description: 'Date à laquelle le rapport a été soumis pour approbation.',
            },
        },
    },
    reimbursableExpenses: {
        description: 'Définissez comment les frais avancés par les employés sont exportés vers Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: 'Notes de frais',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Factures fournisseurs',
        },
    },
    nonReimbursableExpenses: {
        description: 'Définissez comment les achats par carte d’entreprise sont exportés vers Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'Cartes de crédit',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Factures fournisseurs',
        },
    },
    creditCardAccount: 'Compte de carte de crédit',
    defaultVendor: 'Fournisseur par défaut',
    // One sentence serves both kinds of expenses, with the prefix as the sole difference. For
    // false it reads "les dépenses non-remboursables qui n’ont pas de fournisseur correspondant".
    // The hyphen belongs to the prefix, so no space may be put between the placeholder and the
    // adjective. The test is for truthiness, which means that undefined would select the
    // non-reimbursable wording too.
    defaultVendorDescription: (isReimbursable) =>
        `Définissez un fournisseur par défaut pour les dépenses ${isReimbursable ? '' : 'non-'}remboursables qui n’ont pas de fournisseur correspondant dans Sage Intacct.`,
    exportDescription: 'Configurez l’exportation des données de Ledgerra vers Sage Intacct.',
    exportPreferredExporterNote: connection.preferredExporterNote,
    exportPreferredExporterSubNote: connection.preferredExporterSubNote,
    noAccountsFound: 'Aucun compte trouvé',
    noAccountsFoundDescription: 'Ajoutez le compte dans Sage Intacct et synchronisez de nouveau la connexion',
    autoSync: 'Synchronisation automatique',
    autoSyncDescription: 'Ledgerra se synchronisera automatiquement chaque jour avec Sage Intacct.',
    inviteEmployees: 'Inviter les employés',
    inviteEmployeesDescription:
        'Importer les fiches d’employés de Sage Intacct et inviter les employés dans cet espace de travail. Par défaut, votre workflow d’approbation passera par les responsables ; vous pourrez l’affiner dans la page Membres.',
    syncReimbursedReports: 'Synchroniser les rapports remboursés',
    syncReimbursedReportsDescription:
        'Chaque fois qu’un rapport est payé par Ledgerra ACH, le règlement de facture correspondant est créé dans le compte Sage Intacct ci-dessous.',
    paymentAccount: 'Compte de paiement Sage Intacct',
    accountingMethods,
};
