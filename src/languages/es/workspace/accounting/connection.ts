/*
 * Supplies the Spanish texts that the connection pages share across accounting systems, from
 * connecting and syncing to import, export, advanced settings and card reconciliation. Sentences
 * that mention the system are functions: they take connectionName and pass it through
 * nameConnection, so one text serves each system. Texts that don't depend on the system are plain
 * strings. The sync stages are looked up by stage constant, and the accrual and cash wording is
 * the shared accountingMethods object, so an edit there also changes these pages.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {nameConnection} from '../overview/common';
import {accountingMethods} from './accountingMethods';

/**
 * The computed keys tie each progress text to the value of its stage constant. Connecting has one
 * stage per system because its text names the system, while importing accounts, tags or vendors
 * reads the same for all of them. A stage without an entry here has no text when it is looked up.
 */
const {SYNC_STAGE_NAME} = CONST.POLICY.CONNECTIONS;

/** What the pages of every accounting system say, with the name of theirs. */
export const connection: TranslationTable['workspace']['connection'] = {
    // The accounting page
    connectTitle: 'Conecta tu software contable',
    connectDescription:
        'Las categorías, etiquetas e impuestos llegan solos a tu espacio de trabajo, y los informes aprobados van directamente a tu contabilidad. Puedes conectar un sistema a la vez.',
    otherSystems: 'Otras integraciones',
    // The date is inserted as it comes, so the caller has to format it for the reader first. A
    // connection that has no sync yet needs neverSynced instead, because this sentence has no
    // wording for a missing date.
    lastSynced: ({date}) => `Última sincronización: ${date}`,
    neverSynced: 'Todavía sin sincronizar',
    syncing: 'Sincronizando...',
    stages: {
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBO]: 'Conectando con QuickBooks Online...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_QBD]: 'Conectando con QuickBooks Desktop...',
        [SYNC_STAGE_NAME.STARTING_IMPORT_XERO]: 'Conectando con Xero...',
        [SYNC_STAGE_NAME.NETSUITE_SYNC_CONNECTION]: 'Conectando con NetSuite...',
        [SYNC_STAGE_NAME.SAGE_INTACCT_SYNC_CHECK_CONNECTION]: 'Conectando con Sage Intacct...',
        [SYNC_STAGE_NAME.IMPORT_ACCOUNTS]: 'Importando cuentas...',
        [SYNC_STAGE_NAME.IMPORT_CATEGORIES]: 'Importando categorías...',
        [SYNC_STAGE_NAME.IMPORT_CUSTOMERS]: 'Importando clientes...',
        [SYNC_STAGE_NAME.IMPORT_EMPLOYEES]: 'Importando empleados...',
        [SYNC_STAGE_NAME.IMPORT_TAGS]: 'Importando etiquetas...',
        [SYNC_STAGE_NAME.IMPORT_TAX_RATES]: 'Importando impuestos...',
        [SYNC_STAGE_NAME.IMPORT_VENDORS]: 'Importando proveedores...',
        [SYNC_STAGE_NAME.SYNC_REIMBURSED_REPORTS]: 'Sincronizando informes reembolsados...',
        [SYNC_STAGE_NAME.UPDATE_CONNECTION_DATA]: 'Guardando lo importado...',
        [SYNC_STAGE_NAME.JOB_DONE]: 'Terminando...',
    },
    // The name stands right before the full stop, so it must be a bare name without punctuation of
    // its own.
    signInBlocked: ({connectionName}) => `Tu navegador ha bloqueado la ventana en la que inicias sesión en ${nameConnection(connectionName)}.`,
    openSignIn: 'Abrir la ventana de inicio de sesión',
    twoFactorTitle: 'Autenticación de dos factores',
    // The name opens the sentence here, unlike in most of the other texts, so whatever
    // nameConnection returns also decides how the sentence is capitalized.
    twoFactorPrompt: ({connectionName}) => `${nameConnection(connectionName)} exige la autenticación de dos factores. Configúrala primero y después conéctate.`,
    twoFactorEnable: 'Activar',
    notNow: 'Ahora no',

    // Rows and values that all have
    advanced: 'Avanzado',
    organization: 'Organización',
    subsidiary: 'Filial',
    entity: 'Entidad',
    cardReconciliation: 'Conciliación de tarjetas',
    export: 'Exportar',
    import: 'Importar',
    imported: 'Importado',
    // The name follows "de" without an article. A name that needed one would have to bring it
    // along, as the template adds nothing between the two.
    importedFrom: ({connectionName}) => `Procede de ${nameConnection(connectionName)}`,
    notConfigured: 'Sin configurar',
    off: 'Desactivado',
    on: 'Activado',

    // Import
    importDescription: ({connectionName}) => `Elige qué datos contables importar de ${nameConnection(connectionName)} a Ledgerra.`,
    // Accounts have no choice of display: the text promises that they arrive as categories. The
    // four descriptions for classes, customers, locations and taxes ask the user to choose
    // instead, so they can't share this wording.
    accountsDescription: ({connectionName}) => `Tu plan de cuentas de ${nameConnection(connectionName)} se importará a Ledgerra como categorías.`,
    accountsSwitchTitle: 'Importar las cuentas nuevas como categorías habilitadas',
    accountsSwitchDescription: 'Los miembros podrán seleccionar las categorías habilitadas al crear sus gastos.',
    classes: 'Clases',
    customers: 'Clientes/proyectos',
    items: 'Artículos',
    locations: 'Lugares',
    taxes: 'Impuestos',
    // Classes, customers, locations and taxes each have a whole sentence rather than one template
    // with the noun filled in, because the article depends on the noun: "las clases" but "los
    // clientes/proyectos", "los lugares" and "los impuestos".
    classesDescription: ({connectionName}) => `Elige cómo gestionar las clases de ${nameConnection(connectionName)} en Ledgerra.`,
    customersDescription: ({connectionName}) => `Elige cómo gestionar los clientes/proyectos de ${nameConnection(connectionName)} en Ledgerra.`,
    locationsDescription: ({connectionName}) => `Elige cómo gestionar los lugares de ${nameConnection(connectionName)} en Ledgerra.`,
    taxesDescription: ({connectionName}) => `Elige cómo gestionar los impuestos de ${nameConnection(connectionName)} en Ledgerra.`,
    displayedAs: 'Se muestra como',
    displayedAsValues: {
        TAG: {label: 'Etiquetas', description: 'Por cada gasto'},
        REPORT_FIELD: {label: 'Campos de informe', description: 'Por cada informe'},
    },

    // Export
    exportDescription: ({connectionName}) => `Configura cómo se exportan los datos de Ledgerra a ${nameConnection(connectionName)}.`,
    preferredExporter: 'Exportador preferido',
    preferredExporterNote:
        'El exportador preferido puede ser cualquier administrador del espacio de trabajo, pero también debe ser administrador del dominio si estableces cuentas de exportación distintas para tarjetas de empresa individuales en la configuración del dominio.',
    preferredExporterSubNote: 'Una vez establecido, el exportador preferido verá en su cuenta los informes que hay que exportar.',
    exportDate: 'Fecha de exportación',
    // Says what the date is for, while the entries of exportDateValues say which date each choice
    // means.
    exportDateDescription: ({connectionName}) => `Usa esta fecha al exportar informes a ${nameConnection(connectionName)}.`,
    exportDateValues: {
        LAST_EXPENSE: {label: 'Fecha del último gasto', description: () => 'Fecha del gasto más reciente del informe.'},
        EXPORTED: {
            label: 'Fecha de exportación',
            // Only this choice mentions the system. The other two descriptions are functions
            // without parameters all the same, so a caller can call description with the
            // connection name for any of the three without checking which one it holds.
            description: ({connectionName}) => `Fecha en que el informe se exportó a ${nameConnection(connectionName)}.`,
        },
        SUBMITTED: {label: 'Fecha de envío', description: () => 'Fecha en que el informe se envió para su aprobación.'},
    },
    outOfPocketExpenses: 'Gastos de bolsillo',
    // Covers expenses that members paid themselves. Purchases with company cards have their own
    // text below, because the two kinds are set up separately.
    outOfPocketExpensesDescription: ({connectionName}) => `Establece cómo se exportan los gastos de bolsillo a ${nameConnection(connectionName)}.`,
    companyCards: 'Gastos de tarjetas de empresa',
    companyCardsDescription: ({connectionName}) => `Establece cómo se exportan las compras con tarjetas de empresa a ${nameConnection(connectionName)}.`,
    exportAs: 'Exportar como',
    cardAccountsNote: 'Las tarjetas de empresa pueden tener cada una su propia cuenta de exportación.',
    cardAccountsLink: 'Ir a tarjetas de empresa',
    defaultVendor: 'Proveedor predeterminado',
    defaultVendorDescription: 'Establece un proveedor predeterminado que se aplicará a todas las transacciones de tarjeta de crédito al exportarlas.',
    chooseExportFirst: 'Primero elige cómo exportar',
    chooseExportFirstDescription: 'De ello depende qué cuentas puedes elegir.',
    noAccountsFound: 'No se han encontrado cuentas',
    // The remedy has two steps in a fixed order: the account has to exist in the accounting system
    // before the sync, otherwise the sync has nothing new to bring and the list stays empty.
    noAccountsFoundDescription: ({connectionName}) => `Añade la cuenta en ${nameConnection(connectionName)} y sincroniza de nuevo la conexión.`,
    noVendorsFound: 'No se han encontrado proveedores',
    noVendorsFoundDescription: ({connectionName}) => `Añade el proveedor en ${nameConnection(connectionName)} y sincroniza de nuevo la conexión.`,

    // Advanced
    accountingMethods,
    inviteEmployees: 'Invitar a empleados',
    // Announces two effects of one switch: employee records are imported, and the employees are
    // also invited to the workspace. Keep both in the text, since the second one reaches people
    // outside the settings page.
    inviteEmployeesDescription: ({connectionName}) =>
        `Importa los registros de empleados de ${nameConnection(connectionName)} e invita a los empleados a este espacio de trabajo.`,
    createEntities: 'Crear entidades automáticamente',
    createEntitiesDescription: ({connectionName}) =>
        `Ledgerra creará automáticamente los proveedores en ${nameConnection(connectionName)} si todavía no existen.`,
    syncReimbursedReports: 'Sincronizar informes reembolsados',
    // Ends by pointing to "la siguiente cuenta", so it has to be shown directly before the account
    // it refers to. Moved elsewhere, the sentence would point at nothing.
    syncReimbursedReportsDescription: ({connectionName}) =>
        `Cada vez que se pague un informe con Ledgerra ACH, se creará el pago de factura correspondiente en la siguiente cuenta de ${nameConnection(connectionName)}.`,
    billPaymentAccount: 'Cuenta para pagar facturas',
    // This is the paying side: money leaves the chosen account. The text for invoice collections
    // below is its counterpart for money coming in, so the two must not be swapped.
    billPaymentAccountDescription: ({connectionName}) => `Elige desde dónde pagar las facturas y crearemos el pago en ${nameConnection(connectionName)}.`,
    invoiceCollectionsAccount: 'Cuenta para cobrar facturas',
    invoiceCollectionsAccountDescription: ({connectionName}) =>
        `Elige dónde recibir los pagos de facturas y crearemos el pago en ${nameConnection(connectionName)}.`,

    // Card reconciliation
    reconciliation: {
        // Speaks of each card settlement as it happens, which fits switchDescription below: daily
        // settlement is what lets each payment match the exported expenses.
        description: ({connectionName}) => `Concilia cada liquidación de tus tarjetas Ledgerra con ${nameConnection(connectionName)} en cuanto se produce.`,
        switchTitle: 'Conciliación continua',
        switchDescription: 'Liquida tus tarjetas todos los días, para que cada pago coincida con lo exportado.',
        account: 'Cuenta de conciliación',
        accountNote: 'La misma cuenta paga la factura de tus tarjetas Ledgerra.',
        noAccounts: 'No se han encontrado cuentas bancarias',
        noAccountsDescription: 'Añade primero una cuenta bancaria de empresa a tu espacio de trabajo.',
    },
};
