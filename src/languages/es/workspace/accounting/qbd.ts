/*
 * Supplies the Spanish texts for QuickBooks Desktop: setup from the computer that holds the
 * company file, import, export and advanced settings. Unlike the shared connection texts, these
 * write the system's name out, so most of them are plain strings without parameters. Texts about
 * vendor bills, card matching and tax or location errors come from the quickbooks module, and the
 * accrual and cash wording from accountingMethods, so an edit there reaches this page too. The
 * export choices are looked up in accounts by combining an account type with a suffix.
 */
import {CONST} from '@/CONST';
import {html} from '../../../html';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';
import {CHECK_LOCATIONS_ERROR, CREDIT_CARD_MATCHING, JOURNAL_ENTRY_TAX_ERROR, VENDOR_ACCOUNT, VENDOR_BILL, VENDOR_BILL_LOCATIONS_ERROR} from './quickbooks';

/**
 * In accounts, the bare value of a type gives its label, and the value followed by Description,
 * AccountDescription or Error gives the matching explanation, account hint or error. Not every
 * type has all of them: a journal entry has a label and an error here, but no description. Check
 * that a combination exists before looking it up, or the result is undefined. The "as const" on
 * the composed keys keeps their exact text in the type, so TypeScript can compare them with the
 * keys the translation type asks for; without it they would widen to plain strings.
 */
const REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_REIMBURSABLE_ACCOUNT_TYPE;
/**
 * Supplies the credit card keys of accounts, which have no reimbursable counterpart here, and the
 * key for the check description. The other check texts, meaning the label, the account hint and
 * the error, use the reimbursable constant. All four belong to one choice only as long as both
 * CHECK constants hold the same value, so change them together. The journal entry error in that
 * map is the same constant as outOfPocketTaxEnabledError, which keeps the tax message identical
 * wherever it is shown. Vendor bills and checks have location errors instead, because a different
 * setting rules them out.
 */
const NON_REIMBURSABLE = CONST.QUICKBOOKS_DESKTOP_NON_REIMBURSABLE_EXPORT_ACCOUNT_TYPE;

/** QuickBooks Desktop */
export const qbd: TranslationTable['workspace']['qbd'] = {
    exportOutOfPocketExpensesDescription: 'Establece cómo se exportan los gastos de bolsillo a QuickBooks Desktop.',
    exportOutOfPocketExpensesCheckToggle: 'Marcar los cheques como “imprimir más tarde”',
    exportDescription: 'Configura cómo se exportan los datos de Ledgerra a QuickBooks Desktop.',
    date: 'Fecha de exportación',
    exportInvoices: 'Exportar facturas a',
    exportLedgerraCard: 'Exportar las transacciones de la tarjeta Ledgerra como',
    account: 'Cuenta',
    accountDescription: 'Elige dónde registrar los asientos contables.',
    accountsPayable: 'Cuentas a pagar',
    accountsPayableDescription: 'Elige dónde crear las facturas de proveedor.',
    bankAccount: 'Cuenta bancaria',
    notConfigured: 'Sin configurar',
    bankAccountDescription: 'Elige desde dónde enviar los cheques.',
    creditCardAccount: 'Cuenta de tarjeta de crédito',
    exportDate: {
        label: 'Fecha de exportación',
        description: 'Usa esta fecha al exportar informes a QuickBooks Desktop.',
        values: {
            [CONST.QUICKBOOKS_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Fecha del último gasto',
                description: 'Fecha del gasto más reciente del informe.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_EXPORTED]: {
                label: 'Fecha de exportación',
                description: 'Fecha en que el informe se exportó a QuickBooks Desktop.',
            },
            [CONST.QUICKBOOKS_EXPORT_DATE.REPORT_SUBMITTED]: {
                label: 'Fecha de envío',
                description: 'Fecha en que el informe se envió para su aprobación.',
            },
        },
    },
    exportCheckDescription: 'Crearemos un cheque desglosado por cada informe de Ledgerra y lo enviaremos desde la siguiente cuenta bancaria.',
    exportJournalEntryDescription: 'Crearemos un asiento contable desglosado por cada informe de Ledgerra y lo registraremos en la siguiente cuenta.',
    exportVendorBillDescription:
        'Crearemos una factura de proveedor desglosada por cada informe de Ledgerra y la añadiremos a la siguiente cuenta. Si este período está cerrado, la registraremos el día 1º del siguiente período abierto.',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop no admite impuestos al exportar asientos contables. Como tienes los impuestos activados en tu espacio de trabajo, esta opción de exportación no está disponible.',
    outOfPocketTaxEnabledError: JOURNAL_ENTRY_TAX_ERROR,
    accounts: {
        [NON_REIMBURSABLE.CREDIT_CARD]: 'Tarjeta de crédito',
        [REIMBURSABLE.VENDOR_BILL]: 'Factura de proveedor',
        [REIMBURSABLE.JOURNAL_ENTRY]: 'Asiento contable',
        [REIMBURSABLE.CHECK]: 'Cheque',
        [`${NON_REIMBURSABLE.CHECK}Description` as const]:
            'Crearemos un cheque desglosado por cada informe de Ledgerra y lo enviaremos desde la siguiente cuenta bancaria.',
        [`${NON_REIMBURSABLE.CREDIT_CARD}Description` as const]: CREDIT_CARD_MATCHING,
        [`${REIMBURSABLE.VENDOR_BILL}Description` as const]: VENDOR_BILL,
        [`${NON_REIMBURSABLE.CREDIT_CARD}AccountDescription` as const]: 'Elige dónde exportar las transacciones de tarjeta de crédito.',
        [`${REIMBURSABLE.VENDOR_BILL}AccountDescription` as const]: VENDOR_ACCOUNT,
        [`${REIMBURSABLE.CHECK}AccountDescription` as const]: 'Elige desde dónde enviar los cheques.',
        [`${REIMBURSABLE.VENDOR_BILL}Error` as const]: VENDOR_BILL_LOCATIONS_ERROR,
        [`${REIMBURSABLE.CHECK}Error` as const]: CHECK_LOCATIONS_ERROR,
        [`${REIMBURSABLE.JOURNAL_ENTRY}Error` as const]: JOURNAL_ENTRY_TAX_ERROR,
    },
    noAccountsFound: 'No se han encontrado cuentas',
    noAccountsFoundDescription: 'Añade la cuenta en QuickBooks Desktop y sincroniza de nuevo la conexión',
    qbdSetup: 'Configuración de QuickBooks Desktop',
    requiredSetupDevice: {
        title: 'No se puede conectar desde este dispositivo',
        body1: 'Tendrás que configurar esta conexión desde la computadora que aloja el archivo de empresa de QuickBooks Desktop.',
        body2: 'Una vez conectado, podrás sincronizar y exportar desde cualquier lugar.',
    },
    showSetupLink: 'Mostrar el enlace de configuración',
    setupPage: {
        title: 'Abre este enlace para conectarte',
        body: 'Para completar la configuración, abre el siguiente enlace en la computadora donde se está ejecutando QuickBooks Desktop.',
        setupErrorTitle: 'Algo ha ido mal',
        // This is a function because the support address comes from the caller and goes straight
        // into the href. The text is built with the html tag since it contains layout tags and a
        // link, so it has to be shown by something that renders markup; as plain text the reader
        // would see the tags. The neighbouring setup texts have no markup and stay simple strings.
        // Keep the opening and closing tags in the same nesting when rewording: the link lies
        // inside the centered text, which lies inside the muted text.
        setupErrorBody: ({dovettaLink}) =>
            html`<muted-text><centered-text>La conexión con QuickBooks Desktop no funciona en este momento. Inténtalo de nuevo más tarde o <a href="${dovettaLink}">contacta con Dovetta</a> si el problema persiste.</centered-text></muted-text>`,
    },
    importDescription: 'Elige qué datos contables importar de QuickBooks Desktop a Ledgerra.',
    classes: 'Clases',
    items: 'Artículos',
    customers: 'Clientes/proyectos',
    exportCompanyCardsDescription: 'Establece cómo se exportan las compras con tarjetas de empresa a QuickBooks Desktop.',
    defaultVendorDescription: 'Establece un proveedor predeterminado que se aplicará a todas las transacciones de tarjeta de crédito al exportarlas.',
    accountsDescription: 'Tu plan de cuentas de QuickBooks Desktop se importará a Ledgerra como categorías.',
    accountsSwitchTitle: 'Elige si las cuentas nuevas se importan como categorías habilitadas o deshabilitadas.',
    accountsSwitchDescription: 'Los miembros podrán seleccionar las categorías habilitadas al crear sus gastos.',
    classesDescription: 'Elige cómo gestionar las clases de QuickBooks Desktop en Ledgerra.',
    tagsDisplayedAsDescription: 'Por cada gasto',
    reportFieldsDisplayedAsDescription: 'Por cada informe',
    customersDescription: 'Elige cómo gestionar los clientes/proyectos de QuickBooks Desktop en Ledgerra.',
    advancedConfig: {
        autoSyncDescription: 'Ledgerra se sincronizará automáticamente con QuickBooks Desktop todos los días.',
        createEntities: 'Crear entidades automáticamente',
        createEntitiesDescription: 'Ledgerra creará automáticamente los proveedores en QuickBooks Desktop si todavía no existen.',
    },
    itemsDescription: 'Elige cómo gestionar los artículos de QuickBooks Desktop en Ledgerra.',
    accountingMethods,
};
