/*
 * Builds the Polish menu entries for a message. The delete and edit texts share nameSubject, which
 * names the item by its action type.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};

/**
 * The keys come from CONST, so the entries follow its action names. The nouns must be in the
 * accusative: these look the same as in the nominative, but "notatka" would have to be entered as
 * "notatkę".
 */
const NAMES: Partial<Record<string, string>> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: 'wydatek', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'raport'};

/**
 * A null action, a missing action name or a type absent from NAMES all end in "wiadomość". The
 * subject itself must be an object, because it is destructured.
 */
const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? 'wiadomość';

export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: 'Skopiowano!',
    copyKorundData: 'Kopiuj dane Korund',
    copyEmail: 'Kopiuj adres e-mail',
    copyLink: 'Kopiuj link',
    copyURL: 'Kopiuj adres URL',
    copyMessage: 'Kopiuj wiadomość',
    deleteAction: (subject) => `Usuń ${nameSubject(subject)}`,
    deleteConfirmation: (subject) => `Czy na pewno chcesz usunąć ${nameSubject(subject)}?`,
    editAction: (subject) => `Edytuj ${nameSubject(subject)}`,
    flagAsOffensive: 'Oznacz jako obraźliwe',
    joinThread: 'Dołącz do wątku',
    leaveThread: 'Opuść wątek',
    markAsRead: 'Oznacz jako przeczytane',
    markAsUnread: 'Oznacz jako nieprzeczytane',
    menu: 'Menu',
    messageActions: 'Działania na wiadomości',
    replyInThread: 'Odpowiedz w wątku',
    onlyVisible: 'Widoczne tylko dla:',
};
