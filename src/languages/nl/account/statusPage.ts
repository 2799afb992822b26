/*
 * Supplies the Dutch texts for a user's status, its expiry and the vacation delegate. The expiry
 * choices sit in `timePeriods`, keyed by the shared status-type constants, while `untilTime` words
 * a concrete end time. Two entries are functions because they insert a value; the others are fixed
 * strings.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * Used as computed keys in `timePeriods`, so a label is found by the constant's value.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;

export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: 'Kies een latere tijd.',
    clearAfter: 'Wissen na',
    clearAfterText: 'Wanneer moet je status verdwijnen?',
    clearStatus: 'Status wissen',
    date: 'Datum',
    emoji: 'Kies een emoji',
    message: 'Bericht',
    status: 'Status',
    statusText: 'Vertel anderen wat je aan het doen bent. Je status staat naast je naam.',
    time: 'Tijd',
    timePeriods: {
        [NEVER]: 'Nooit',
        [THIRTY_MINUTES]: '30 minuten',
        [ONE_HOUR]: '1 uur',
        [AFTER_TODAY]: 'Vandaag',
        [AFTER_WEEK]: 'Deze week',
        [CUSTOM]: 'Aangepast',
    },
    // Puts `time` in unchanged, so it must arrive already formatted: "14:30" gives "Tot 14:30".
    untilTime: ({time}) => `Tot ${time}`,
    removeVacationDelegate: 'Vakantievervanger verwijderen',
    vacationDelegate: 'Vakantievervanger',
    vacationDelegateError: 'Er is een fout opgetreden bij het bijwerken van je vakantievervanger.',
    vacationDelegateHint: 'Iemand die rapporten voor je goedkeurt terwijl je weg bent.',
    vacationDelegateText: 'Je vervanger handelt namens jou tot je die hier verwijdert.',
    vacationDelegateTitle: 'Kies een vakantievervanger',
    // The name or email stands mid-sentence, so it needs no capital or punctuation of its own.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Je maakt ${nameOrEmail} je vakantievervanger, maar die zit nog niet in al je werkruimtes. Als je doorgaat, mailen we de beheerders van al je werkruimtes om je vervanger toe te voegen.`,
    vacationDelegateWarningTitle: 'Niet in al je werkruimtes',
};
