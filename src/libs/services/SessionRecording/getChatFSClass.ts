import {CONST} from '@/CONST';
import {chatIncludesDovetta, getParentReport, getParticipantAccountIDs} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';

const {MASK, UNMASK} = CONST.FULLSTORY.CLASS;
const {CHAT_TYPE, TYPE} = CONST.REPORT;

/** Business that several people of a company see. */
const UNMASKED_CHAT_TYPES: ReadonlySet<string | undefined> = new Set([
    CHAT_TYPE.POLICY_EXPENSE_CHAT,
    CHAT_TYPE.POLICY_ADMINS,
    CHAT_TYPE.POLICY_ANNOUNCE,
    CHAT_TYPE.INVOICE,
]);
const MONEY_REPORT_TYPES: ReadonlySet<string | undefined> = new Set([TYPE.IOU, TYPE.EXPENSE, TYPE.INVOICE]);

/** Whether a recording may show a chat. What people tell each other is never shown. */
export function getChatFSClass(report: Report | undefined): typeof MASK | typeof UNMASK {
    if (!report) {
        return UNMASK;
    }
    if (report.chatType === CHAT_TYPE.SELF_DM) {
        return MASK;
    }
    const parent = getParentReport(report);
    if (UNMASKED_CHAT_TYPES.has(report.chatType) || MONEY_REPORT_TYPES.has(report.type) || MONEY_REPORT_TYPES.has(parent?.type)) {
        return UNMASK;
    }
    return getParticipantAccountIDs(report).length === 0 || chatIncludesDovetta(report) ? UNMASK : MASK;
}
