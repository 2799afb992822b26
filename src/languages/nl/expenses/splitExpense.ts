/*
 * Dutch texts for splitting one expense into parts, by amount, percentage or day, and for waiting
 * while its receipt is read.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: 'Deel toevoegen',
    // The place tells otherwise equal fields apart: 2 gives "Bedrag van deel 2".
    amountOf: ({place}) => `Bedrag van deel ${place}`,
    datesExplanation: 'De uitgave wordt gelijk verdeeld, met één deel per dag. Deze vervangen de delen die je nu hebt.',
    edit: ({place}) => `Deel ${place} bewerken`,
    makeEven: 'Gelijk verdelen',
    percentageOf: ({place}) => `Percentage van deel ${place}`,
    remove: 'Deel verwijderen',
    scanning: 'De bon wordt gelezen. Je kunt wachten of de details zelf invoeren.',
    scanningForOthers: 'De bon wordt gelezen. Daarna worden de aandelen getoond.',
    // Without a merchant the amount stands alone, so no loose "van" is left behind.
    subtitle: ({amount, merchant}) => (merchant ? `${amount} van ${merchant}` : amount),
    waitingForPayer: 'De bon kon niet worden gelezen. De aandelen worden getoond zodra de betaler de details heeft ingevoerd.',
};
