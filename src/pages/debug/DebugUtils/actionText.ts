/*
 * Turns a report action into one line of plain text. Deletion is looked at first, then a created
 * action gets the welcome text of its report, and other actions give the text of their message.
 * Names and phrases depend on the language, so the caller passes the translate and compare
 * functions in.
 */
import {isRecord} from '@/common/isRecord';
import type {Translate} from '@/languages';
import {getReportActionMessage, getReportActionMessageText} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isCreatedAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {getParticipantsAccountIDsForDisplay} from '@/libs/model/ReportUtils/relations/participants';
import {formatReportLastMessageText} from '@/libs/model/ReportUtils/texts/lastMessageText';
import {getWelcomeMessage} from '@/libs/model/SidebarUtils/texts/welcome';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {Parser} from '@/libs/text/Parser';
import type {ReportAction} from '@/types';

/** Older messages name people by a pair of tags with nothing between them. */
const EMPTY_MENTION = /<mention-user\s+accountID\s*=\s*["']?(\d+)["']?\s*>\s*<\/mention-user>/gi;

type LocaleTools = {translate: Translate; localeCompare: (left: string, right: string) => number};

/** What an action says, in one line. */
export function describeAction(reportID: string, action: ReportAction, {translate, localeCompare}: LocaleTools): string {
    // Without a message the result is empty, even for an action whose original message is marked
    // as deleted.
    const fragment = getReportActionMessage(action);
    if (!fragment) {
        return '';
    }
    const original: unknown = action.originalMessage;
    // Either mark is enough, on the message or on the original, whose shape has to be tested
    // before it is read.
    if (fragment.deleted || (isRecord(original) && original.deleted)) {
        return `[${translate('parentReportAction.deletedMessage')}]`;
    }
    if (isCreatedAction(action)) {
        const report = getReport(reportID);
        // Somebody without stored details keeps a place in the list by account ID alone.
        const people = getParticipantsAccountIDsForDisplay(report, false, false, true).map((accountID) => getPersonalDetail(accountID) ?? {accountID});
        const {messageText} = getWelcomeMessage(report, getPolicy(report?.policyID), people, translate, localeCompare, isReportIDArchived(reportID));
        return formatReportLastMessageText(messageText || translate('report.noActivityYet'));
    }
    // The empty pair of tags becomes a single self-closing tag with the same number before the
    // HTML is turned into text.
    return fragment.html ? Parser.htmlToText(fragment.html.replace(EMPTY_MENTION, '<mention-user accountID="$1"/>')) : getReportActionMessageText(action);
}
