/*
 * Builds the menu texts for a chat item. Editing and deleting are worded after the kind of item:
 * `findSubject` looks up its action name in `SUBJECTS` and falls back to `MESSAGE`, and the three
 * functions below insert the result.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};

/**
 * Two forms are stored because Dutch picks "dit" or "deze" by the noun; `name` opens a label with
 * a capital and `this` sits mid-sentence.
 */
const MESSAGE = {name: 'Bericht', this: 'dit bericht'};
/**
 * `Partial` makes a lookup possibly undefined, so the type checker demands a fallback.
 */
const SUBJECTS: Partial<Record<string, typeof MESSAGE>> = {
    [CONST.REPORT.ACTIONS.TYPE.IOU]: {name: 'Uitgave', this: 'deze uitgave'},
    [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: {name: 'Rapport', this: 'dit rapport'},
};

/**
 * A missing action, a missing name and an unlisted name all end at `MESSAGE`.
 */
const findSubject = ({action}: Subject) => SUBJECTS[action?.actionName ?? ''] ?? MESSAGE;

export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: 'Gekopieerd!',
    copyKorundData: 'Korund-gegevens kopiëren',
    copyEmail: 'E-mailadres kopiëren',
    copyLink: 'Link kopiëren',
    copyURL: 'URL kopiëren',
    copyMessage: 'Bericht kopiëren',
    deleteAction: (subject) => `${findSubject(subject).name} verwijderen`,
    // For an IOU action this asks "Weet je zeker dat je deze uitgave wilt verwijderen?"; without
    // an action it says "dit bericht".
    deleteConfirmation: (subject) => `Weet je zeker dat je ${findSubject(subject).this} wilt verwijderen?`,
    editAction: (subject) => `${findSubject(subject).name} bewerken`,
    flagAsOffensive: 'Melden als aanstootgevend',
    joinThread: 'Thread volgen',
    leaveThread: 'Thread verlaten',
    markAsRead: 'Markeren als gelezen',
    markAsUnread: 'Markeren als ongelezen',
    menu: 'Menu',
    messageActions: 'Berichtacties',
    replyInThread: 'Antwoorden in thread',
    onlyVisible: 'Alleen zichtbaar voor',
};
