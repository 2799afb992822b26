/*
 * Words the Brazilian Portuguese menu for a message. Fixed labels stand beside functions that take
 * a subject and name it through one shared lookup, so deleting, confirming and editing use the
 * same noun.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};

/**
 * Nouns by action type. Both the missing entry and the missing action end up as "mensagem" in
 * nameSubject.
 */
const NAMES: Partial<Record<string, string>> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: 'despesa', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'relatório'};

const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? 'mensagem';

export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: 'Copiado!',
    copyKorundData: 'Copiar dados do Korund',
    copyEmail: 'Copiar endereço de e-mail',
    copyLink: 'Copiar link',
    copyURL: 'Copiar URL',
    copyMessage: 'Copiar mensagem',
    deleteAction: (subject) => `Excluir ${nameSubject(subject)}`,
    // Portuguese needs the demonstrative to agree in gender: "este relatório", but "esta despesa"
    // and "esta mensagem". A new masculine noun in NAMES must be added to this test too.
    deleteConfirmation: (subject) =>
        `Tem certeza de que deseja excluir ${subject.action?.actionName === CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW ? 'este' : 'esta'} ${nameSubject(subject)}?`,
    editAction: (subject) => `Editar ${nameSubject(subject)}`,
    flagAsOffensive: 'Denunciar como ofensiva',
    joinThread: 'Entrar na conversa',
    leaveThread: 'Sair da conversa',
    markAsRead: 'Marcar como lida',
    markAsUnread: 'Marcar como não lida',
    menu: 'Menu',
    messageActions: 'Ações da mensagem',
    replyInThread: 'Responder na conversa',
    onlyVisible: 'Visível somente para',
};
