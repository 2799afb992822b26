/*
 * Holds the German texts for the menu on a chat entry. Edit and delete texts name what they act
 * on: they pass the entry to nameSubject, which picks a noun by the action's name and falls back
 * to the word for a message.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};

const {IOU, REPORT_PREVIEW} = CONST.REPORT.ACTIONS.TYPE;
/**
 * Each pair holds the bare noun for a label and the noun with its article word in the accusative
 * for a question: "Bericht löschen", but "Möchtest du diesen Bericht wirklich löschen?".
 */
const NAMES: Partial<Record<string, readonly [name: string, thisOne: string]>> = {
    [IOU]: ['Ausgabe', 'diese Ausgabe'],
    [REPORT_PREVIEW]: ['Bericht', 'diesen Bericht'],
};
/**
 * A null or missing action, a missing action name and an unlisted one all end at the message pair,
 * so callers get two strings in each case.
 */
const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? ['Nachricht', 'diese Nachricht'];

export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: 'Kopiert!',
    copyKorundData: 'Korund-Daten kopieren',
    copyEmail: 'E-Mail-Adresse kopieren',
    copyLink: 'Link kopieren',
    copyURL: 'URL kopieren',
    copyMessage: 'Nachricht kopieren',
    deleteAction: (subject) => `${nameSubject(subject)[0]} löschen`,
    deleteConfirmation: (subject) => `Möchtest du ${nameSubject(subject)[1]} wirklich löschen?`,
    editAction: (subject) => `${nameSubject(subject)[0]} bearbeiten`,
    flagAsOffensive: 'Als anstößig melden',
    joinThread: 'Thread beitreten',
    leaveThread: 'Thread verlassen',
    markAsRead: 'Als gelesen markieren',
    markAsUnread: 'Als ungelesen markieren',
    menu: 'Menü',
    messageActions: 'Nachrichtenaktionen',
    replyInThread: 'Im Thread antworten',
    onlyVisible: 'Nur sichtbar für',
};
