/*
 * Spanish labels for the actions offered on a chat message. The delete and edit texts pass their
 * subject to nameSubject, which looks its action name up in NAMES, so the same noun appears in all
 * three.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};
/**
 * Nouns added here must be masculine, because deleteConfirmation puts "este" before them.
 */
const NAMES: Partial<Record<string, string>> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: 'gasto', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'informe'};
/**
 * A null or absent action, or a name without an entry, ends up as "mensaje"; an IOU action gives
 * "Eliminar gasto".
 */
const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? 'mensaje';
export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: '¡Copiado!',
    copyKorundData: 'Copiar datos de Korund',
    copyEmail: 'Copiar correo electrónico',
    copyLink: 'Copiar enlace',
    copyURL: 'Copiar URL',
    copyMessage: 'Copiar mensaje',
    deleteAction: (subject) => `Eliminar ${nameSubject(subject)}`,
    deleteConfirmation: (subject) => `¿Seguro que quieres eliminar este ${nameSubject(subject)}?`,
    editAction: (subject) => `Editar ${nameSubject(subject)}`,
    flagAsOffensive: 'Marcar como ofensivo',
    joinThread: 'Unirse al hilo',
    leaveThread: 'Salir del hilo',
    markAsRead: 'Marcar como leído',
    markAsUnread: 'Marcar como no leído',
    menu: 'Menú',
    messageActions: 'Acciones del mensaje',
    replyInThread: 'Responder en el hilo',
    onlyVisible: 'Solo visible para',
};
