/*
 * Spanish texts for the invoices of a workspace: the bank account that receives what clients pay,
 * the balance, the company details that clients see and the choice of payment method. All are
 * fixed strings, so none depends on arguments from a caller.
 */
import type {TranslationTable} from '../../../types';

export const invoices: TranslationTable['workspace']['invoices'] = {
    bankAccountsTitle: 'Cuentas bancarias',
    bankAccountsSubtitle: 'Lo que pagan tus clientes va a la cuenta que está en uso.',
    companyName: 'Nombre de la empresa',
    companyWebsite: 'Sitio web de la empresa',
    inUse: 'En uso',
    invoiceBalance: 'Saldo de facturas',
    invoiceBalanceSubtitle: 'Lo que tus clientes han pagado por facturas.',
    invoicingDetails: 'Datos de facturación',
    invoicingDetailsDescription: 'Tus clientes ven estos datos en cada factura.',
    noBankAccounts: 'Todavía no tienes ninguna cuenta bancaria.',
    sendFrom: 'Enviar desde',
    useForInvoices: 'Usar para facturas',
    paymentMethods: {
        chooseInvoiceMethod: 'Elige un método de pago:',
        personal: 'Personales',
    },
};
