/*
 * Supplies the Japanese entries of a message's context menu. Deleting and editing go through
 * nameSubject, which names the thing acted on, so that one sentence serves expenses, reports and
 * messages.
 */
import {CONST} from '@/CONST';
import type {TranslationTable} from '../../types';

type Subject = {action?: {actionName?: string} | null};
/**
 * Partial makes a lookup possibly undefined, which forces the fallback in nameSubject.
 */
const NAMES: Partial<Record<string, string>> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: '経費', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'レポート'};
/**
 * A missing action, a missing name and an unlisted name all end as メッセージ; a report preview gives
 * レポート, and so レポートを削除.
 */
const nameSubject = ({action}: Subject) => NAMES[action?.actionName ?? ''] ?? 'メッセージ';
export const reportActionContextMenu: TranslationTable['reportActionContextMenu'] = {
    copied: 'コピーしました！',
    copyKorundData: 'Korund データをコピー',
    copyEmail: 'メールアドレスをコピー',
    copyLink: 'リンクをコピー',
    copyURL: 'URL をコピー',
    copyMessage: 'メッセージをコピー',
    deleteAction: (subject) => `${nameSubject(subject)}を削除`,
    deleteConfirmation: (subject) => `この${nameSubject(subject)}を削除してもよろしいですか？`,
    editAction: (subject) => `${nameSubject(subject)}を編集`,
    flagAsOffensive: '不適切として報告',
    joinThread: 'スレッドに参加',
    leaveThread: 'スレッドを退出',
    markAsRead: '既読にする',
    markAsUnread: '未読にする',
    menu: 'メニュー',
    messageActions: 'メッセージの操作',
    replyInThread: 'スレッドで返信',
    onlyVisible: '次の人にのみ表示：',
};
