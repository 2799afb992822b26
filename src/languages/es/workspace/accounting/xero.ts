/*
 * Provides the Spanish texts for importing from Xero and exporting to it. Unlike the Sage Intacct
 * maps, the option and status maps here have literal keys such as REPORT_FIELD or
 * AWAITING_PAYMENT, so renaming one of those values elsewhere means renaming the key here too.
 */
import type {TranslationTable} from '../../../types';

export const xero: TranslationTable['workspace']['xero'] = {
    organizationDescription: 'Elige la organización de Xero de la que quieres importar datos.',
    noOrganizationsFound: 'No se han encontrado organizaciones',
    noOrganizationsFoundDescription: 'Añade una organización en Xero y sincroniza de nuevo la conexión.',

    // Import
    trackingCategories: 'Categorías de seguimiento',
    trackingCategoriesDescription: 'Elige cómo gestionar las categorías de seguimiento de Xero en Ledgerra.',
    // The category name is inserted as it arrives, untranslated: "Region" gives "Importar Region
    // como". The description below takes the same name, so both should be given the same value.
    mapTrackingCategoryTo: (categoryName) => `Importar ${categoryName} como`,
    mapTrackingCategoryToDescription: (categoryName) => `Elige dónde encontrar ${categoryName} al clasificar gastos.`,
    trackingCategoriesOptions: {
        DEFAULT: 'Valor predeterminado del contacto en Xero',
        TAG: 'Etiquetas',
        REPORT_FIELD: 'Campos de informe',
    },
    customers: 'Refacturar a clientes',
    customersDescription: 'Elige si quieres refacturar a clientes en Ledgerra. Tus contactos de clientes de Xero se podrán etiquetar en los gastos.',

    // Export
    purchaseBillDate: 'Fecha de la factura de compra',
    purchaseBillStatus: 'Estado de la factura de compra',
    purchaseBillStatusDescription: 'Los gastos de bolsillo se exportarán como factura de compra con este estado.',
    purchaseBillStatuses: {
        DRAFT: 'Borrador',
        AWAITING_APPROVAL: 'Pendiente de aprobación',
        AWAITING_PAYMENT: 'Pendiente de pago',
    },
    bankAccount: 'Cuenta bancaria de Xero',
    bankAccountDescription: 'Los gastos de tarjetas de empresa se registrarán como transacciones bancarias en esta cuenta.',
};
