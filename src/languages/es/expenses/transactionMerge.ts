/*
 * Gives the Spanish texts for merging two expenses, grouped by page: pick the other expense, pick
 * the receipt, settle the differing details, confirm. The last page warns that the merge cannot be
 * undone.
 */
import type {TranslationTable} from '../../types';

export const transactionMerge: TranslationTable['transactionMerge'] = {
    listPage: {
        header: 'Combinar gastos',
        // With an empty merchant the && yields '', so "20 €" gives "combinar con 20 €." and "Café"
        // gives "combinar con 20 € en Café."
        intro: ({amount, merchant}) => `Elige el gasto que quieres combinar con ${amount}${merchant && ` en ${merchant}`}.`,
        chooseOne: 'Elige un gasto.',
        emptyTitle: 'Nada que combinar',
        emptySubtitle: 'Ningún otro gasto se puede combinar con este.',
    },
    receiptPage: {
        header: 'Seleccionar recibo',
        intro: 'Elige el recibo que quieres conservar.',
        chooseOne: 'Elige un recibo.',
    },
    detailsPage: {
        header: 'Seleccionar detalles',
        intro: 'Los dos gastos se diferencian en esto. Elige qué conservar.',
        chooseOne: 'Elige una opción.',
        chooseAll: 'Elige una opción en cada campo.',
    },
    confirmationPage: {
        header: 'Confirmar detalles',
        intro: 'Los dos gastos se convertirán en este. Esto no se puede deshacer.',
    },
};
