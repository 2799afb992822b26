/*
 * Brazilian Portuguese texts for a workspace's invoicing: the bank accounts that receive payments,
 * the balance, and the company details that customers see.
 */
import type {TranslationTable} from '../../../types';

/**
 * Holds plain strings only, so each key can be translated without arguments and may be stored to
 * be shown later.
 */
export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: 'Contas bancárias',
    bankAccountsSubtitle: 'O que seus clientes pagam vai para a conta em uso.',
    companyName: 'Nome da empresa',
    companyWebsite: 'Site da empresa',
    inUse: 'Em uso',
    invoiceBalance: 'Saldo de faturas',
    invoiceBalanceSubtitle: 'O que seus clientes pagaram em faturas.',
    invoicingDetails: 'Dados de faturamento',
    invoicingDetailsDescription: 'Seus clientes veem estes dados em cada fatura.',
    noBankAccounts: 'Você ainda não tem uma conta bancária.',
    sendFrom: 'Enviar de',
    useForInvoices: 'Usar para faturas',
    paymentMethods: {
        chooseInvoiceMethod: 'Escolha uma forma de pagamento abaixo:',
        personal: 'Pessoal',
    },
};
