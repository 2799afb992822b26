/*
 * Gives the English labels of a menu that acts on one message or expense. The delete and edit
 * texts take the subject itself and let one shared helper pick the noun, so the wording stays the
 * same across them.
 */
import {CONST} from '@/CONST';

type Subject = {action?: {actionName?: string} | null};

/**
 * An expense is recognized by its action name alone. A null or absent action fails the comparison
 * and counts as a message.
 */
const nameSubject = ({action}: Subject) => (action?.actionName === CONST.REPORT.ACTIONS.TYPE.IOU ? 'expense' : 'message');

export const reportActionContextMenu = {
    copied: 'Copied!',
    copyKorundData: 'Copy Korund data',
    copyEmail: 'Copy email address',
    copyLink: 'Copy link',
    copyURL: 'Copy URL',
    copyMessage: 'Copy message',
    deleteAction: (subject: Subject) => `Delete ${nameSubject(subject)}`,
    deleteConfirmation: (subject: Subject) => `Are you sure you want to delete this ${nameSubject(subject)}?`,
    editAction: (subject: Subject) => `Edit ${nameSubject(subject)}`,
    flagAsOffensive: 'Flag as offensive',
    joinThread: 'Join thread',
    leaveThread: 'Leave thread',
    markAsRead: 'Mark as read',
    markAsUnread: 'Mark as unread',
    menu: 'Menu',
    messageActions: 'Message actions',
    replyInThread: 'Reply in thread',
    onlyVisible: 'Only visible to',
};
