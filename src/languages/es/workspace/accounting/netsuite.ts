/*
 * Supplies the Spanish texts for exporting to NetSuite, for its advanced settings and for the
 * steps that connect it with an access token; the import texts come from netsuiteImport and are
 * attached under import. Options the user can pick are stored under the values of the NetSuite
 * constants, so a saved setting finds its label directly. The connection steps run in order:
 * enable token access, install the bundle, assign the role, create the token, enter it. Later
 * steps rely on earlier ones, as the token step refers to the user and role chosen just before.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {netsuiteImport} from './netsuiteImport';

/**
 * These values become the keys of destinations, so the stored export destination looks up its own
 * label and description. They have to differ from each other: with two equal values the later
 * entry would silently replace the earlier one. Each description tells what a report turns into,
 * since that is what the choice changes for the user.
 */
const {EXPENSE_REPORT, JOURNAL_ENTRY, VENDOR_BILL} = CONST.NETSUITE_EXPORT_DESTINATION;
/**
 * Keys of invoiceItemPreferences. CREATE needs no further input, because the text promises that
 * the item is made with the first export. SELECT depends on an item picked further down, and its
 * description says "abajo", so the item row has to follow the choice on the page.
 */
const {CREATE, SELECT} = CONST.NETSUITE_INVOICE_ITEM_PREFERENCE;
/**
 * Keys of journalPostingPreferences: one line for each expense, or a single line with the report
 * total. A report with three expenses of 10, 20 and 30 is thus described as three lines or as one
 * line of 60. The labels say it all, so these entries have no description.
 */
const {JOURNALS_POSTING_INDIVIDUAL_LINE, JOURNALS_POSTING_TOTAL_LINE} = CONST.NETSUITE_JOURNAL_POSTING_PREFERENCE;
/**
 * Expense reports have four levels, because the supervisor and accounting approve separately:
 * neither, one of them, the other, or both. The first entry leaves the decision to the default
 * preference in NetSuite.
 */
const REPORTS = CONST.NETSUITE_REPORTS_APPROVAL_LEVEL;
/**
 * Vendor bills have three levels: the NetSuite default, pending, and approved for posting. The
 * label for the last one is feminine, "Aprobada", to agree with "factura".
 */
const BILLS = CONST.NETSUITE_VENDOR_BILLS_APPROVAL_LEVEL;
/**
 * Journal entries have the same three steps as vendor bills, but keep their own map. The approved
 * label has to be masculine here, "Aprobado", to agree with "asiento". Separate maps also mean
 * that equal constant values in the two groups can't overwrite each other.
 */
const JOURNALS = CONST.NETSUITE_JOURNALS_APPROVAL_LEVEL;

/**
 * The step descriptions are template literals that run over several lines, and their continuation
 * lines start at the left margin on purpose: any indentation would become part of the text. The
 * empty lines separate paragraphs. The asterisks stay in the string as markers around menu paths,
 * roles and field names, so keep them in pairs. The last token step warns that NetSuite shows the
 * ID and secret only once, which is why the page must stay open until both have been entered in
 * the next step.
 */
export const netsuite: TranslationTable['workspace']['netsuite'] = {
    import: netsuiteImport,
    subsidiaryDescription: 'Elige la filial de NetSuite de la que quieres importar datos.',
    noSubsidiariesFound: 'No se han encontrado filiales',
    noSubsidiariesFoundDescription: 'Añade una filial en NetSuite y sincroniza de nuevo la conexión.',
    export: {
        reimbursable: 'Gastos de bolsillo',
        nonReimbursable: 'Gastos de tarjetas de empresa',
        destinations: {
            [EXPENSE_REPORT]: {label: 'Informes de gastos', description: 'Cada informe se convierte en un informe de gastos de quien lo envió en NetSuite.'},
            [VENDOR_BILL]: {label: 'Facturas de proveedor', description: 'Cada informe se convierte en una factura a pagar al proveedor en NetSuite.'},
            [JOURNAL_ENTRY]: {label: 'Asientos contables', description: 'Cada informe se convierte en un asiento contable en la cuenta que elijas.'},
        },
        expenseReportsTitle: '¿Exportar las tarjetas de empresa como informes de gastos?',
        expenseReportsPrompt:
            'Los informes de gastos de NetSuite usan la cuenta de tarjeta corporativa de cada empleado. Las cuentas que hayas establecido para tarjetas de empresa individuales dejarán de contar.',
        journalPostingAccount: 'Cuenta a pagar para asientos contables',
        journalPostingAccountDescription: 'Los asientos contables se registran en esta cuenta.',
        journalPostingPreference: 'Preferencia de registro de asientos contables',
        journalPostingPreferences: {
            [JOURNALS_POSTING_INDIVIDUAL_LINE]: {label: 'Una línea por cada gasto'},
            [JOURNALS_POSTING_TOTAL_LINE]: {label: 'Una sola línea con el total del informe'},
        },
        receivableAccount: 'Cuenta a cobrar para facturas',
        receivableAccountDescription: 'Las facturas exportadas se registran en esta cuenta.',
        invoiceItem: 'Artículo de factura',
        invoiceItemMissing: 'Elige un artículo',
        invoiceItemPreferences: {
            [CREATE]: {label: 'Crear uno por mí', description: 'Ledgerra crea un artículo para las líneas de factura al exportar la primera.'},
            [SELECT]: {label: 'Seleccionar uno existente', description: 'Las líneas de factura usan el artículo que elijas abajo.'},
        },
        noItemsFound: 'No se han encontrado artículos de factura',
        noItemsFoundDescription: 'Añade el artículo en NetSuite y sincroniza de nuevo la conexión.',
        taxPostingAccount: 'Cuenta de registro de impuestos',
        taxPostingAccountDescription: 'Los impuestos de los gastos exportados se registran en esta cuenta.',
        provincialTaxPostingAccount: 'Cuenta de registro de impuestos provinciales',
        provincialTaxPostingAccountDescription: 'Los impuestos provinciales de los gastos exportados se registran en esta cuenta.',
        foreignCurrencyAmount: 'Exportar importe en moneda extranjera',
        foreignCurrencyAmountDescription: 'Los informes de gastos conservan la moneda en la que se hizo cada gasto.',
        nextOpenPeriod: 'Exportar al siguiente período abierto',
        nextOpenPeriodDescription: 'Los informes de un período cerrado pasan al siguiente abierto.',
    },
    advancedConfig: {
        defaultApprovalAccount: 'Predeterminada de NetSuite',
        reimbursementAccount: 'Cuenta de reembolsos',
        reimbursementAccountDescription: 'Elige la cuenta bancaria que usas para los reembolsos y crearemos el pago en NetSuite.',
        collectionAccount: 'Cuenta de cobros',
        collectionAccountDescription: 'Cuando se pague una factura, crearemos el pago en NetSuite con esta cuenta.',
        approvalAccount: 'Cuenta de aprobación de cuentas a pagar',
        approvalAccountDescription:
            'Elige la cuenta con la que se aprueban las transacciones en NetSuite. Si sincronizas informes reembolsados, los pagos de facturas también se crean con ella.',
        expenseReportApproval: 'Nivel de aprobación de informes de gastos',
        expenseReportApprovalDescription: 'Hasta qué punto está aprobado un informe de gastos cuando llega a NetSuite.',
        expenseReportApprovalLevels: {
            [REPORTS.REPORTS_APPROVED_NONE]: {label: 'Preferencia predeterminada de NetSuite'},
            [REPORTS.REPORTS_SUPERVISOR_APPROVED]: {label: 'Solo aprobado por el supervisor'},
            [REPORTS.REPORTS_ACCOUNTING_APPROVED]: {label: 'Solo aprobado por contabilidad'},
            [REPORTS.REPORTS_APPROVED_BOTH]: {label: 'Aprobado por el supervisor y por contabilidad'},
        },
        vendorBillApproval: 'Nivel de aprobación de facturas de proveedor',
        vendorBillApprovalDescription: 'Hasta qué punto está aprobada una factura de proveedor cuando llega a NetSuite.',
        vendorBillApprovalLevels: {
            [BILLS.VENDOR_BILLS_APPROVED_NONE]: {label: 'Preferencia predeterminada de NetSuite'},
            [BILLS.VENDOR_BILLS_APPROVAL_PENDING]: {label: 'Pendiente de aprobación'},
            [BILLS.VENDOR_BILLS_APPROVED]: {label: 'Aprobada para registrarse'},
        },
        journalEntryApproval: 'Nivel de aprobación de asientos contables',
        journalEntryApprovalDescription: 'Hasta qué punto está aprobado un asiento contable cuando llega a NetSuite.',
        journalEntryApprovalLevels: {
            [JOURNALS.JOURNALS_APPROVED_NONE]: {label: 'Preferencia predeterminada de NetSuite'},
            [JOURNALS.JOURNALS_APPROVAL_PENDING]: {label: 'Pendiente de aprobación'},
            [JOURNALS.JOURNALS_APPROVED]: {label: 'Aprobado para registrarse'},
        },
        customFormID: 'ID de formularios personalizados',
        customFormIDDescription: 'Ledgerra usa el formulario preferido de NetSuite, salvo que establezcas uno para lo que exporta.',
        // Expects the readable label of a destination, not its constant, and lowercases it because
        // it stands in the middle of the sentence. "Informes de gastos" gives "ID del formulario
        // para informes de gastos". The word "para" needs no article, so one template fits
        // masculine and feminine labels alike. Lowercasing affects the whole label, so a proper
        // name inside it would lose its capital too.
        customFormIDOf: ({destination}) => `ID del formulario para ${destination.toLowerCase()}`,
    },
    tokenInput: {
        title: 'Configuración de NetSuite',
        formSteps: {
            enableTokenAuthentication: {
                title: 'Activa la autenticación basada en tokens',
                description: `En NetSuite, ve a *Configuración > Empresa > Habilitar funciones > SuiteCloud*.

Activa *Autenticación basada en tokens* y *Servicios web SOAP*, y guarda.`,
            },
            installBundle: {
                title: 'Instala el paquete de Ledgerra',
                description: `En NetSuite, ve a *Personalización > SuiteBundler > Buscar e instalar paquetes*.

Busca "Ledgerra" e instala el paquete que aparezca.`,
            },
            assignRole: {
                title: 'Asigna el rol a un usuario',
                description: `En NetSuite, ve a *Listas > Empleados* y abre el usuario que conectará Ledgerra.

En *Acceso*, añade el rol *Ledgerra Integration*. Puede usar servicios web y tokens de acceso.`,
            },
            createAccessToken: {
                title: 'Crea un token de acceso',
                description: `En NetSuite, ve a *Configuración > Usuarios/Roles > Tokens de acceso > Nuevo*.

Elige la aplicación *Ledgerra*, el usuario y el rol del paso anterior, y guarda.

NetSuite muestra el *ID del token* y el *secreto del token* una sola vez. Mantén la página abierta hasta que hayas introducido ambos.`,
            },
            enterCredentials: {
                title: 'Introduce tu token',
                formInputs: {
                    netSuiteAccountID: 'ID de la cuenta de NetSuite',
                    netSuiteTokenID: 'ID del token',
                    netSuiteTokenSecret: 'Secreto del token',
                },
                netSuiteAccountIDDescription: 'En NetSuite, lo encuentras en *Configuración > Empresa > Información de la empresa*.',
            },
        },
    },
};
