/*
 * Italian texts for setting a status: its message, emoji and the time when it ends, and for naming
 * a vacation delegate who approves reports meanwhile. Labels are fixed strings, while the end time
 * and the delegate's name are filled in by small functions.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

/**
 * The values serve as computed keys in timePeriods, so a period is looked up by its constant and
 * not by its Italian label.
 */
const {AFTER_TODAY, AFTER_WEEK, CUSTOM, NEVER, ONE_HOUR, THIRTY_MINUTES} = CONST.CUSTOM_STATUS_TYPES;
export const statusPage: TranslationTable['statusPage'] = {
    chooseLaterTime: 'Scegli un orario successivo.',
    clearAfter: 'Cancella dopo',
    clearAfterText: 'Quando deve finire il tuo stato?',
    clearStatus: 'Cancella stato',
    date: 'Data',
    emoji: "Scegli un'emoji",
    message: 'Messaggio',
    status: 'Stato',
    statusText: "Di' agli altri che cosa stai facendo. Compare accanto al tuo nome.",
    time: 'Ora',
    timePeriods: {
        [NEVER]: 'Mai',
        [THIRTY_MINUTES]: '30 minuti',
        [ONE_HOUR]: '1 ora',
        [AFTER_TODAY]: 'Oggi',
        [AFTER_WEEK]: 'Questa settimana',
        [CUSTOM]: 'Personalizzato',
    },
    // The time is inserted as it comes, so it must already be formatted for Italian readers.
    untilTime: ({time}) => `Termina: ${time}`,
    removeVacationDelegate: 'Rimuovi sostituto per le ferie',
    vacationDelegate: 'Sostituto per le ferie',
    vacationDelegateError: "Si è verificato un errore durante l'aggiornamento del tuo sostituto per le ferie.",
    vacationDelegateHint: 'Qualcuno che approva i report al posto tuo quando non ci sei.',
    vacationDelegateText: 'Agisce al posto tuo finché non lo rimuovi qui.',
    vacationDelegateTitle: 'Scegli un sostituto per le ferie',
    // Confirming has an effect beyond the choice itself, so the text says that admins of the
    // workspaces get an email.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Stai scegliendo ${nameOrEmail} come sostituto per le ferie, ma non fa ancora parte di tutti i tuoi workspace. Se continui, invieremo un'email agli amministratori di tutti i tuoi workspace perché lo aggiungano.`,
    vacationDelegateWarningTitle: 'Non è in tutti i tuoi workspace',
};
