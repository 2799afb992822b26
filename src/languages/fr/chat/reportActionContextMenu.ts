import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};

const NAMES: Partial<Record<string, readonly [the: string, this: string]>> = {
    [CONST.REPORT.ACTIONS.TYPE.IOU]: ['la dépense', 'cette dépense'],
    [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: ['le rapport', 'ce rapport'],
};
const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? ['le message', 'ce message'];

export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: 'Copié !',
    copyKorundData: 'Copier les données Korund',
    copyEmail: 'Copier l’adresse e-mail',
    copyLink: 'Copier le lien',
    copyURL: 'Copier l’URL',
    copyMessage: 'Copier le message',
    deleteAction: (subject) => `Supprimer ${nameSubject(subject)[0]}`,
    deleteConfirmation: (subject) => `Voulez-vous vraiment supprimer ${nameSubject(subject)[1]} ?`,
    editAction: (subject) => `Modifier ${nameSubject(subject)[0]}`,
    flagAsOffensive: 'Signaler comme offensant',
    joinThread: 'Rejoindre le fil',
    leaveThread: 'Quitter le fil',
    markAsRead: 'Marquer comme lu',
    markAsUnread: 'Marquer comme non lu',
    menu: 'Menu',
    messageActions: 'Actions du message',
    replyInThread: 'Répondre dans un fil',
    onlyVisible: 'Visible uniquement par',
};
