/*
 * Supplies the Italian labels for a message's action menu. The delete and edit entries are
 * functions: nameSubject looks up the action's type in NAMES, and the label is built around the
 * noun it returns. The other entries are fixed strings.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};
/**
 * The demonstrative is stored with its noun because questo or questa must agree with the noun's
 * gender.
 */
type SubjectName = {name: string; demonstrative: string};
/**
 * Fallback for action types that have no entry in NAMES.
 */
const MESSAGE: SubjectName = {name: 'messaggio', demonstrative: 'questo messaggio'};
const NAMES: Partial<Record<string, SubjectName>> = {
    [CONST.REPORT.ACTIONS.TYPE.IOU]: {name: 'spesa', demonstrative: 'questa spesa'},
    [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: {name: 'report', demonstrative: 'questo report'},
};
/**
 * A missing action, a null one or one without a name matches no entry, so the labels still get a
 * noun: messaggio.
 */
const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? MESSAGE;
export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: 'Copiato!',
    copyKorundData: 'Copia dati Korund',
    copyEmail: 'Copia indirizzo email',
    copyLink: 'Copia link',
    copyURL: 'Copia URL',
    copyMessage: 'Copia messaggio',
    deleteAction: (subject) => `Elimina ${nameSubject(subject).name}`,
    deleteConfirmation: (subject) => `Vuoi davvero eliminare ${nameSubject(subject).demonstrative}?`,
    editAction: (subject) => `Modifica ${nameSubject(subject).name}`,
    flagAsOffensive: 'Segnala come offensivo',
    joinThread: 'Segui thread',
    leaveThread: 'Lascia thread',
    markAsRead: 'Segna come letto',
    markAsUnread: 'Segna come non letto',
    menu: 'Menu',
    messageActions: 'Azioni sul messaggio',
    replyInThread: 'Rispondi nel thread',
    onlyVisible: 'Visibile solo a',
};
