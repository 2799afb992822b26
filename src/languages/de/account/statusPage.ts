/*
 * Supplies the German texts for setting a status, deciding when it ends, and naming a vacation
 * delegate. The time periods are keyed by constants from CONST, so a stored choice can be turned
 * directly into its label.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * These constants serve as computed keys for timePeriods.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;

/**
 * CUSTOM labels the option for a self-chosen end, which date, time and chooseLaterTime then
 * support.
 */
export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: 'Wähle eine spätere Zeit.',
    clearAfter: 'Löschen nach',
    clearAfterText: 'Wann soll dein Status enden?',
    clearStatus: 'Status löschen',
    date: 'Datum',
    emoji: 'Emoji auswählen',
    message: 'Nachricht',
    status: 'Status',
    statusText: 'Sag anderen, was du gerade machst. Es steht neben deinem Namen.',
    time: 'Uhrzeit',
    timePeriods: {
        [NEVER]: 'Nie',
        [THIRTY_MINUTES]: '30 Minuten',
        [ONE_HOUR]: '1 Stunde',
        [AFTER_TODAY]: 'Heute',
        [AFTER_WEEK]: 'Diese Woche',
        [CUSTOM]: 'Eigene Zeit',
    },
    // The time arrives formatted: "18:00" gives "Bis 18:00".
    untilTime: ({time}) => `Bis ${time}`,
    removeVacationDelegate: 'Urlaubsvertretung entfernen',
    vacationDelegate: 'Urlaubsvertretung',
    vacationDelegateError: 'Beim Aktualisieren deiner Urlaubsvertretung ist ein Fehler aufgetreten.',
    vacationDelegateHint: 'Jemand, der für dich Berichte genehmigt, während du weg bist.',
    vacationDelegateText: 'Diese Person vertritt dich, bis du sie hier entfernst.',
    vacationDelegateTitle: 'Urlaubsvertretung auswählen',
    // Warns before continuing, because going on sends emails to workspace admins; nameOrEmail
    // accepts either form.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Du machst ${nameOrEmail} zu deiner Urlaubsvertretung, aber diese Person ist noch nicht in allen deinen Workspaces. Wenn du fortfährst, bitten wir die Admins aller deiner Workspaces per E-Mail, sie hinzuzufügen.`,
    vacationDelegateWarningTitle: 'Nicht in allen deinen Workspaces',
};
