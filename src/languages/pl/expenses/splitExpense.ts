/*
 * Provides the Polish texts for dividing an expense into parts. Parts are told apart by their
 * place, which is printed unchanged, so callers number them as the user should see them.
 */
import type {TranslationTable} from '../../types';

export const splitExpense: TranslationTable['splitExpense'] = {
    add: 'Dodaj część',
    amountOf: ({place}) => `Kwota części ${place}`,
    datesExplanation: 'Wydatek zostanie podzielony równo, po jednej części na każdy dzień. Zastąpią one obecny podział.',
    edit: ({place}) => `Edytuj część ${place}`,
    makeEven: 'Podziel równo',
    percentageOf: ({place}) => `Procent części ${place}`,
    remove: 'Usuń część',
    scanning: 'Paragon jest odczytywany. Możesz poczekać lub wprowadzić szczegóły ręcznie.',
    scanningForOthers: 'Paragon jest odczytywany. Udziały pojawią się po zakończeniu.',
    // Without a merchant the amount stands alone, which avoids a trailing dash.
    subtitle: ({amount, merchant}) => (merchant ? `${amount} – ${merchant}` : amount),
    waitingForPayer: 'Nie udało się odczytać paragonu. Udziały pojawią się, gdy płatnik wprowadzi szczegóły.',
};
