/*
 * Holds the French texts for invoicing in a workspace: the bank accounts that receive the money,
 * the balance customers have paid, the company details printed for them, and the choice of a
 * payment method. Every entry is a fixed string, so a caller passes no values.
 */
import type {TranslationTable} from '../../../types';

export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: 'Comptes bancaires',
    bankAccountsSubtitle: 'Ce que paient vos clients va sur le compte en cours d’utilisation.',
    companyName: 'Nom de l’entreprise',
    companyWebsite: 'Site web de l’entreprise',
    inUse: 'Utilisé',
    invoiceBalance: 'Solde des factures',
    invoiceBalanceSubtitle: 'Ce que vos clients ont payé sur des factures.',
    invoicingDetails: 'Informations de facturation',
    invoicingDetailsDescription: 'Vos clients voient ces informations sur chaque facture.',
    noBankAccounts: 'Vous n’avez pas encore de compte bancaire.',
    sendFrom: 'Envoyer depuis',
    useForInvoices: 'Utiliser pour les factures',
    paymentMethods: {
        chooseInvoiceMethod: 'Choisissez un moyen de paiement ci-dessous :',
        personal: 'Personnel',
    },
};
