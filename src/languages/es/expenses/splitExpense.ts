/*
 * Gives the Spanish texts for dividing an expense into parts, by amount, percentage or day. Texts
 * about one part take its place, so that each control's label can be told apart.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: 'Añadir parte',
    amountOf: ({place}) => `Importe de la parte ${place}`,
    datesExplanation: 'El gasto se divide a partes iguales, con una parte por día. Estas reemplazan las partes que tienes ahora.',
    edit: ({place}) => `Editar parte ${place}`,
    makeEven: 'Dividir a partes iguales',
    percentageOf: ({place}) => `Porcentaje de la parte ${place}`,
    remove: 'Quitar parte',
    scanning: 'Estamos leyendo el recibo. Puedes esperar o introducir los detalles manualmente.',
    scanningForOthers: 'Estamos leyendo el recibo. Las partes aparecerán cuando terminemos.',
    // An empty or absent merchant leaves the amount alone: "20 €" with "Café" gives "20 € de
    // Café", without it just "20 €".
    subtitle: ({amount, merchant}) => (merchant ? `${amount} de ${merchant}` : amount),
    waitingForPayer: 'No se ha podido leer el recibo. Las partes aparecerán cuando quien pagó introduzca los detalles.',
};
