/*
 * Supplies the French texts for the QuickBooks Online settings of a workspace as a single object,
 * built once on import and checked against the qbo part of TranslationTable. Texts that depend on
 * an export type sit under keys computed from CONST, so code that derives the same key from a
 * selected type finds its label, description or error. Wording shared within QuickBooks comes from
 * the sibling quickbooks module and is changed there. The accountingMethods object is placed here
 * by reference, and the Sage Intacct texts hold the same one.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {
    CHECK,
    CHECK_LOCATIONS_ERROR,
    CREDIT_CARD_ACCOUNT,
    CREDIT_CARD_MATCHING,
    JOURNAL_ENTRY,
    JOURNAL_ENTRY_TAX_ERROR,
    VENDOR_ACCOUNT,
    VENDOR_BILL,
    VENDOR_BILL_LOCATIONS_ERROR,
} from './quickbooks';

/**
 * Short alias for the computed keys below. The `as const` on keys with a suffix keeps their
 * literal type: for a value V the key has the type VDescription instead of plain string. Without
 * it the compiler could no longer match these entries with the properties that the table requires,
 * and a missing text would go unnoticed or the object would be refused.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Its values share the accounts object with those of REIMBURSABLE, so the two sets must not
 * overlap: with equal keys in one object literal, the later entry silently replaces the earlier
 * one. The objects for out-of-pocket exports and for destination accounts use REIMBURSABLE keys
 * alone.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Online */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: 'Compte',
    accountsPayable: 'Comptes fournisseurs',
    bankAccount: 'Compte bancaire',
    creditCardAccount: 'Compte de carte de crédit',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online ne prend pas en charge les taxes dans les écritures de journal exportées. Comme les taxes sont activées dans votre espace de travail, cette option d’exportation n’est pas disponible.',
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'Carte de débit',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Carte de crédit',
        [REIMBURSABLE.VENDOR_BILL]: 'Facture fournisseur',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Écriture de journal',
        [REIMBURSABLE.CHECK]: 'Chèque',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            'Nous associerons automatiquement le nom du commerçant de la transaction par carte de débit à un fournisseur correspondant de QuickBooks. S’il n’y en a pas, nous créerons un fournisseur « Dépenses carte de débit divers ».',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'Choisissez où exporter les transactions par carte de débit.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: CREDIT_CARD_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: JOURNAL_ENTRY,
        [REIMBURSABLE.CHECK]: CHECK,
    },
    exportInvoices: 'Exporter les factures vers',
    exportInvoicesDescription: 'Choisissez le compte sur lequel les factures exportées sont passées.',
    locationsLineItemsRestriction:
        'Les emplacements ne peuvent être importés qu’en tant que champs de rapport. Pour les avoir en tant que tags, exportez les frais avancés comme écritures de journal et les cartes d’entreprise comme opérations de carte de crédit.',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: 'Choisissez un compte valide pour exporter les factures fournisseurs',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Choisissez un compte valide pour exporter les écritures de journal',
        [REIMBURSABLE.CHECK]: 'Choisissez un compte valide pour exporter les chèques',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: 'Pour exporter des factures fournisseurs, configurez un compte fournisseurs dans QuickBooks Online',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Pour exporter des écritures de journal, configurez un compte de journal dans QuickBooks Online',
        [REIMBURSABLE.CHECK]: 'Pour exporter des chèques, configurez un compte bancaire dans QuickBooks Online',
    },
    noAccountsFound: 'Aucun compte trouvé',
    noAccountsFoundDescription: 'Ajoutez le compte dans QuickBooks Online et synchronisez de nouveau la connexion.',
    accountingMethods,
};
