/*
 * Sorts reports into kinds by two separate fields, type and chatType, and by the parent link that
 * makes a thread. The checks only read the report and answer false for null or undefined, so
 * callers need no guard of their own.
 */
import {CONST} from '@/CONST';
import type {Report} from '@/types';

type MaybeReport = Report | null | undefined;

const {TYPE, CHAT_TYPE} = CONST.REPORT;

/**
 * Typed as unknown so that a chatType of undefined can be looked up too; it matches none of them.
 */
const ROOMS: readonly unknown[] = [CHAT_TYPE.POLICY_ADMINS, CHAT_TYPE.POLICY_ANNOUNCE, CHAT_TYPE.DOMAIN_ALL, CHAT_TYPE.POLICY_ROOM];

export function isChatReport(report: MaybeReport): boolean {
    return report?.type === TYPE.CHAT;
}

export function isTaskReport(report: MaybeReport): boolean {
    return report?.type === TYPE.TASK;
}

export function isExpenseReport(report: MaybeReport): boolean {
    return report?.type === TYPE.EXPENSE;
}

export function isIOUReport(report: MaybeReport): boolean {
    return report?.type === TYPE.IOU;
}

export function isInvoiceReport(report: MaybeReport): boolean {
    return report?.type === TYPE.INVOICE;
}

/** A report that gathers expenses and is paid. */
export function isMoneyRequestReport(report: MaybeReport): boolean {
    // Invoices are left out, so a caller that means them too must also ask isInvoiceReport.
    return isExpenseReport(report) || isIOUReport(report);
}

/** A room that the system made, or one that somebody made in a workspace. */
export function isChatRoom(report: MaybeReport): boolean {
    return ROOMS.includes(report?.chatType);
}

export function isGroupChat(report: MaybeReport): boolean {
    return report?.chatType === CHAT_TYPE.GROUP;
}

export function isSelfDM(report: MaybeReport): boolean {
    return report?.chatType === CHAT_TYPE.SELF_DM;
}

export function isSystemChat(report: MaybeReport): boolean {
    return report?.chatType === CHAT_TYPE.SYSTEM;
}

export function isInvoiceRoom(report: MaybeReport): boolean {
    return report?.chatType === CHAT_TYPE.INVOICE;
}

/** Hangs from an action of another report. */
export function isThread(report: MaybeReport): boolean {
    // Both IDs are needed: a report with a parent report but no parent action is not a thread.
    return !!report?.parentReportID && !!report.parentReportActionID;
}

export function isChatThread(report: MaybeReport): boolean {
    // An expense or task report can be a thread as well, but fails here because its type isn't
    // chat.
    return isThread(report) && isChatReport(report);
}
