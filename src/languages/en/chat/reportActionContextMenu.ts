/*
 * Supplies the English texts for the menu of a message. The delete and edit entries adapt to what
 * was chosen: they pass their subject to one helper, which finds the noun by the action's name.
 */
import {CONST} from '@/CONST';

type Subject = {action?: {actionName?: string} | null};

/**
 * Partial makes a lookup possibly undefined for the compiler, which is why nameSubject needs a
 * fallback.
 */
const NAMES: Partial<Record<string, string>> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: 'expense', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'report'};

/**
 * A subject with a missing or null action doesn't throw. Without a matching entry the noun is
 * "message".
 */
const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? 'message';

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
