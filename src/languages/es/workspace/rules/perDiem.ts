/*
 * Spanish texts for per diem rates, which belong to a destination and share its currency. The two
 * texts about deleting are functions, the others fixed strings.
 */
import type {TranslationTable} from '../../../types';

export const perDiem: TranslationTable['workspace']['perDiem'] = {
    subtitle: 'Lo que reciben tus miembros por cada día de viaje, según su destino.',
    amount: 'Importe',
    currencyOfDestination: 'Esta es la moneda de todas las tasas del destino.',
    defaultCategory: 'Categoría predeterminada',
    // Takes no count: both forms come back, and choosing between one and other is left to the
    // caller.
    deletePrompt: () => ({one: '¿Seguro que quieres eliminar esta tasa?', other: '¿Seguro que quieres eliminar estas tasas?'}),
    deleteRates: () => ({one: 'Eliminar tasa', other: 'Eliminar tasas'}),
    destination: 'Destino',
    empty: 'Todavía no hay tasas de per diem',
    emptySubtitle: 'Importa una hoja de cálculo con los destinos e importes de tu empresa.',
    findRate: 'Buscar destino',
    nameOfDestination: 'Todas las tasas del destino reciben el nombre nuevo.',
    subrate: 'Tasa',
};
