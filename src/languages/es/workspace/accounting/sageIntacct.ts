/*
 * Holds the Spanish texts for exporting to Sage Intacct and for its synchronisation settings. The
 * choices a user can pick from sit in values maps keyed by CONST, so the stored setting itself
 * leads to its text. Export dates map to a label with a description, while both expense maps give
 * a plain string, so code that reads them has to treat the two shapes differently. The expense
 * maps take their keys from separate constants, and for that reason the vendor bill text appears
 * once in each. The accountingMethods texts are the same object that the QuickBooks Online texts
 * use.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../../types';
import {accountingMethods} from './accountingMethods';

/** Export and advanced settings of Sage Intacct */
export const sageIntacct: TranslationTable['workspace']['sageIntacct'] = {
    preferredExporter: 'Exportador preferido',
    taxSolution: 'Solución fiscal',
    notConfigured: 'Sin configurar',
    exportDate: {
        label: 'Fecha de exportación',
        description: 'Usa esta fecha al exportar informes a Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_EXPORT_DATE.LAST_EXPENSE]: {
                label: 'Fecha del último gasto',
                description: 'Fecha del gasto más reciente del informe.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.EXPORTED]: {
                label: 'Fecha de exportación',
                description: 'Fecha en que el informe se exportó a Sage Intacct.',
            },
            [CONST.SAGE_INTACCT_EXPORT_DATE.SUBMITTED]: {
                label: 'Fecha de envío',
                description: 'Fecha en que el informe se envió para su aprobación.',
            },
        },
    },
    reimbursableExpenses: {
        description: 'Establece cómo se exportan los gastos de bolsillo a Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.EXPENSE_REPORT]: 'Informes de gastos',
            [CONST.SAGE_INTACCT_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Facturas de proveedor',
        },
    },
    nonReimbursableExpenses: {
        description: 'Establece cómo se exportan las compras con tarjetas de empresa a Sage Intacct.',
        values: {
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.CREDIT_CARD_CHARGE]: 'Tarjetas de crédito',
            [CONST.SAGE_INTACCT_NON_REIMBURSABLE_EXPENSE_TYPE.VENDOR_BILL]: 'Facturas de proveedor',
        },
    },
    creditCardAccount: 'Cuenta de tarjeta de crédito',
    defaultVendor: 'Proveedor predeterminado',
    // One sentence serves both kinds of expense by adding or leaving out the negation. With true
    // it reads "los gastos reembolsables", with false "los gastos no reembolsables". The space
    // after "no" belongs inside the inserted string: placed outside, it would leave two spaces in
    // the true case, and dropped altogether it would run the words together in the false case.
    defaultVendorDescription: (isReimbursable) =>
        `Establece un proveedor predeterminado que se aplicará a los gastos ${isReimbursable ? '' : 'no '}reembolsables que no tengan un proveedor coincidente en Sage Intacct.`,
    exportDescription: 'Configura cómo se exportan los datos de Ledgerra a Sage Intacct.',
    exportPreferredExporterNote:
        'El exportador preferido puede ser cualquier administrador del espacio de trabajo, pero también debe ser administrador del dominio si estableces cuentas de exportación distintas para tarjetas de empresa individuales en la configuración del dominio.',
    exportPreferredExporterSubNote: 'Una vez establecido, el exportador preferido verá en su cuenta los informes que hay que exportar.',
    noAccountsFound: 'No se han encontrado cuentas',
    noAccountsFoundDescription: 'Añade la cuenta en Sage Intacct y sincroniza de nuevo la conexión',
    autoSync: 'Sincronización automática',
    autoSyncDescription: 'Ledgerra se sincronizará automáticamente con Sage Intacct todos los días.',
    inviteEmployees: 'Invitar a empleados',
    inviteEmployeesDescription:
        'Importa los registros de empleados de Sage Intacct e invita a los empleados a este espacio de trabajo. De forma predeterminada, el flujo de aprobación usará la aprobación del gerente y podrás seguir configurándolo en la página Miembros.',
    syncReimbursedReports: 'Sincronizar informes reembolsados',
    syncReimbursedReportsDescription:
        'Cada vez que se pague un informe con Ledgerra ACH, se creará el pago de factura correspondiente en la siguiente cuenta de Sage Intacct.',
    paymentAccount: 'Cuenta de pago de Sage Intacct',
    accountingMethods,
};
