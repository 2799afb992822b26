/*
 * Supplies the Simplified Chinese menu for a message. Editing and deleting name their object
 * through nameSubject.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};

const NAMES: Partial<Record<string, string>> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: '费用', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: '报表'};

/**
 * Both a missing action and a type outside NAMES fall back to 消息. The optional chaining covers a
 * null action too, but the subject itself must be an object.
 */
const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? '消息';

export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: '已复制！',
    copyKorundData: '复制 Korund 数据',
    copyEmail: '复制电子邮箱地址',
    copyLink: '复制链接',
    copyURL: '复制网址',
    copyMessage: '复制消息',
    deleteAction: (subject) => `删除${nameSubject(subject)}`,
    // For an expense this asks "您确定要删除此费用吗？".
    deleteConfirmation: (subject) => `您确定要删除此${nameSubject(subject)}吗？`,
    editAction: (subject) => `编辑${nameSubject(subject)}`,
    flagAsOffensive: '举报为冒犯性内容',
    joinThread: '加入消息串',
    leaveThread: '离开消息串',
    markAsRead: '标记为已读',
    markAsUnread: '标记为未读',
    menu: '菜单',
    messageActions: '消息操作',
    replyInThread: '在消息串中回复',
    onlyVisible: '仅对以下人员可见：',
};
