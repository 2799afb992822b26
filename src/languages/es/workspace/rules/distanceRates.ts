/*
 * Spanish texts for the distance rates of a workspace: the list, the actions on one or several
 * rates, the refusals and the notice about rates that were kept. Entries that depend on a count or
 * a price are functions that build their text at each call; the others are fixed strings.
 */
import type {TranslationTable} from '../../../types';

export const distanceRates: TranslationTable['workspace']['distanceRates'] = {
    subtitle: 'Lo que reciben tus miembros por las distancias que recorren por trabajo.',
    findRate: 'Buscar tasa',
    empty: 'Todavía no hay tasas por distancia',
    addRate: 'Añadir tasa',
    enableRate: 'Habilitar tasa',
    // Exactly 1 gives the singular, so a count of 0 reads 'Habilitar tasas', just as 2 does.
    enableRates: ({count}) => (count === 1 ? 'Habilitar tasa' : 'Habilitar tasas'),
    disableRates: ({count}) => (count === 1 ? 'Deshabilitar tasa' : 'Deshabilitar tasas'),
    deleteRates: ({count}) => (count === 1 ? 'Eliminar tasa' : 'Eliminar tasas'),
    // The count picks the wording but isn't shown: 1 gives 'esta tasa', 3 gives 'estas tasas'.
    deletePrompt: ({count}) =>
        `Los gastos de informes abiertos y enviados que usen ${count === 1 ? 'esta tasa' : 'estas tasas'} quedarán fuera de las reglas hasta que alguien elija otra.`,
    oneRateNeeded: 'Tiene que quedar una tasa',
    oneRateNeededPrompt: 'Las distancias se calculan con una tasa habilitada. Para prescindir de esta, habilita o añade otra primero.',
    nameExists: 'Ya existe una tasa con este nombre',
    unit: 'Unidad',
    ratesKept: {
        title: 'Revisa tus tasas por distancia',
        // The price goes in unchanged, so a currency sign or unit has to be part of it already.
        prompt: ({price}) => `Sus números no han cambiado: ahora pagas ${price}.`,
        show: 'Ver tasas',
        later: 'Más tarde',
    },
    defaultCategory: 'Categoría predeterminada',
    trackTax: 'Seguimiento de impuestos',
    trackTaxSubtitle: 'Establece para cada tasa la parte cuyo impuesto se puede recuperar.',
    taxReclaimableOn: 'Impuesto recuperable en',
    taxReclaimableOnDescription: 'El impuesto solo se recupera de esta parte de la tasa.',
};
