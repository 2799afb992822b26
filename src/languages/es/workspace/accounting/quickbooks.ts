/** Texts that both kinds of QuickBooks show. */
export const JOURNAL_ENTRY_TAX_ERROR = 'Los asientos contables no están disponibles cuando los impuestos están activados. Elige otra opción de exportación.';
/**
 * The vendor name in single quotes stays in English because it names the record that gets created
 * in QuickBooks.
 */
export const CREDIT_CARD_MATCHING =
    "Emparejaremos automáticamente el nombre del comerciante de la transacción de tarjeta de crédito con el proveedor correspondiente en QuickBooks. Si no existe ninguno, crearemos un proveedor 'Credit Card Misc.' para asociarlo.";
/**
 * Shown in two places by qbo, as the description in accounts and in outOfPocketDescriptions, so an
 * edit changes both.
 */
export const VENDOR_BILL =
    'Crearemos una factura de proveedor desglosada por cada informe de Ledgerra, con la fecha del último gasto, y la añadiremos a la siguiente cuenta. Si este período está cerrado, la registraremos el día 1º del siguiente período abierto.';
export const VENDOR_BILL_LOCATIONS_ERROR =
    'Las facturas de proveedor no están disponibles cuando los lugares están activados. Elige otra opción de exportación.';
/**
 * Blocked by locations, like vendor bills, whereas journal entries are blocked by taxes.
 */
export const CHECK_LOCATIONS_ERROR = 'Los cheques no están disponibles cuando los lugares están activados. Elige otra opción de exportación.';
export const VENDOR_ACCOUNT = 'Elige un proveedor que se aplicará a todas las transacciones de tarjeta de crédito.';
