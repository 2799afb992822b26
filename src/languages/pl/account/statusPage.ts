/*
 * Provides the Polish texts for setting a custom status, choosing when it clears, and naming a
 * vacation delegate. The labels for clearing times are keyed by CONST.CUSTOM_STATUS_TYPES, so a
 * choice's value selects its label directly.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Read before the table because timePeriods uses these values as its keys.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;

export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: 'Wybierz późniejszą godzinę.',
    clearAfter: 'Wyczyść po',
    clearAfterText: 'Kiedy Twój status ma wygasnąć?',
    clearStatus: 'Wyczyść status',
    date: 'Data',
    emoji: 'Wybierz emoji',
    message: 'Wiadomość',
    status: 'Status',
    statusText: 'Powiedz innym, co robisz. Status widać obok Twojego imienia.',
    time: 'Godzina',
    timePeriods: {
        [NEVER]: 'Nigdy',
        [THIRTY_MINUTES]: '30 minut',
        [ONE_HOUR]: '1 godzina',
        [AFTER_TODAY]: 'Dzisiaj',
        [AFTER_WEEK]: 'Ten tydzień',
        [CUSTOM]: 'Własne',
    },
    // Expects time as finished text; '15:30' gives 'Do 15:30'.
    untilTime: ({time}) => `Do ${time}`,
    removeVacationDelegate: 'Usuń zastępstwo urlopowe',
    vacationDelegate: 'Zastępstwo urlopowe',
    vacationDelegateError: 'Wystąpił błąd podczas aktualizowania zastępstwa urlopowego.',
    vacationDelegateHint: 'Osoba, która zatwierdza raporty za Ciebie podczas Twojej nieobecności.',
    vacationDelegateText: 'Działa w Twoim imieniu, dopóki jej tu nie usuniesz.',
    vacationDelegateTitle: 'Wybierz osobę na zastępstwo',
    // nameOrEmail is whichever way of naming the person the caller has. The text warns that
    // continuing sends an e-mail to all administrators of the user's workspaces, asking them to
    // add the delegate.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Przypisujesz ${nameOrEmail} jako swojego zastępcę na czas urlopu. Nie są jeszcze we wszystkich Twoich przestrzeniach roboczych. Jeśli zdecydujesz się kontynuować, do wszystkich administratorów Twoich przestrzeni roboczych zostanie wysłany e-mail z prośbą o ich dodanie.`,
    vacationDelegateWarningTitle: 'Nie we wszystkich Twoich przestrzeniach roboczych',
};
