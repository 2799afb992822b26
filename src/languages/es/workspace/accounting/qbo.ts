/*
 * Supplies the Spanish texts for the QuickBooks Online connection as one object checked against
 * its slice of TranslationTable. Many keys are not written out but computed from the export type
 * constants, so a lookup by the same constant finds its text. In accounts the bare type gives the
 * label, and the type plus Description, AccountDescription or Error gives the longer texts. The
 * later maps reuse the bare types as keys, so one export type can have a different text in each
 * map. Sentences shared with other QuickBooks texts come from the quickbooks module, and
 * accountingMethods is passed on unchanged.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * These values become object keys, so lookups must build the key from the same constants. CHECK,
 * for example, has a label and an Error text in accounts, while its description is in
 * outOfPocketDescriptions. A new type needs an entry in that map and in both exportDestination
 * maps as well as in accounts.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Card types key entries in accounts only: a label, a Description and an AccountDescription for
 * each of the two. The suffixed keys need "as const": without it the template would have the type
 * string, and the checker could not match it to a named property of the table.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Online */
export const qbo: TranslationTable['workspace']['qbo'] = {
    account: 'Cuenta',
    accountsPayable: 'Cuentas a pagar',
    bankAccount: 'Cuenta bancaria',
    creditCardAccount: 'Cuenta de tarjeta de crédito',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online no admite impuestos al exportar asientos contables. Como tienes los impuestos activados en tu espacio de trabajo, esta opción de exportación no está disponible.',
    accounts: {
        [NON_REIMBURSABLE.DEBIT_CARD]: 'Tarjeta de débito',
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Tarjeta de crédito',
        [REIMBURSABLE.VENDOR_BILL]: 'Factura de proveedor',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Asiento contable',
        [REIMBURSABLE.CHECK]: 'Cheque',
        [`${NON_REIMBURSABLE.DEBIT_CARD}Description` as const]:
            "Emparejaremos automáticamente el nombre del comerciante de la transacción de tarjeta de débito con el proveedor correspondiente en QuickBooks. Si no existe ninguno, crearemos un proveedor 'Debit Card Misc.' para asociarlo.",
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.DEBIT_CARD}AccountDescription` as const]: 'Elige dónde exportar las transacciones de tarjeta de débito.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Elige dónde exportar las transacciones de tarjeta de crédito.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    outOfPocketDescriptions: {
        [REIMBURSABLE.VENDOR_BILL]: VENDOR_BILL,
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Crearemos un asiento contable desglosado por cada informe de Ledgerra y lo registraremos en la siguiente cuenta.',
        [REIMBURSABLE.CHECK]: 'Crearemos un cheque desglosado por cada informe de Ledgerra y lo enviaremos desde la siguiente cuenta bancaria.',
    },
    exportInvoices: 'Exportar facturas a',
    exportInvoicesDescription: 'Elige la cuenta en la que se registran las facturas exportadas.',
    locationsLineItemsRestriction:
        'Los lugares solo se pueden importar como campos de informe. Para tenerlos como etiquetas, exporta los gastos de bolsillo como asientos contables y las tarjetas de empresa como movimientos de tarjeta de crédito.',
    exportDestinationAccountsMisconfigurationError: {
        [REIMBURSABLE.VENDOR_BILL]: 'Elige una cuenta válida para exportar facturas de proveedor',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Elige una cuenta válida para exportar asientos contables',
        [REIMBURSABLE.CHECK]: 'Elige una cuenta válida para exportar cheques',
    },
    exportDestinationSetupAccountsInfo: {
        [REIMBURSABLE.VENDOR_BILL]: 'Para exportar facturas de proveedor, configura una cuenta a pagar en QuickBooks Online',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Para exportar asientos contables, configura una cuenta contable en QuickBooks Online',
        [REIMBURSABLE.CHECK]: 'Para exportar cheques, configura una cuenta bancaria en QuickBooks Online',
    },
    noAccountsFound: 'No se han encontrado cuentas',
    noAccountsFoundDescription: 'Añade la cuenta en QuickBooks Online y sincroniza de nuevo la conexión.',
    accountingMethods,
};
