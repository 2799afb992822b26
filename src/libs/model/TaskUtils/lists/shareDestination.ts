/*
 * Answers where a new task may go and how that place is shown. canShareTaskTo is the check on a
 * chat, while getShareDestination first resolves an ID through getShareDestinationReport and then
 * collects icons, names and subtitle from that one report. The lookup matters because a chat with
 * a new assignee may exist in the task draft alone.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getPersonalDetailsForAccountIDs} from '@/libs/model/OptionsListUtils/lists/createOption';
import {shouldUseFullTitleToDisplay} from '@/libs/model/ReportUtils/facts/kinds';
import {isCanceledTaskReport} from '@/libs/model/ReportUtils/facts/tasks';
import {isOneOnOneChat} from '@/libs/model/ReportUtils/relations/chatKinds';
import {isReportIDArchived} from '@/libs/model/ReportUtils/relations/lookups';
import {getParticipantsAccountIDsForDisplay} from '@/libs/model/ReportUtils/relations/participants';
import {canCreateTaskInReport, canUserPerformWriteAction} from '@/libs/model/ReportUtils/rights/chats';
import {getDisplayNamesWithTooltips} from '@/libs/model/ReportUtils/texts/displayNames';
import {getIcons} from '@/libs/model/ReportUtils/texts/icons';
import {getReportName} from '@/libs/model/ReportUtils/texts/reportName';
import {getChatRoomSubtitle} from '@/libs/model/ReportUtils/texts/subtitles';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {formatPhoneNumber} from '@/libs/text/LocalePhoneNumber';
import type {Maybe, Report} from '@/types';

export function canShareTaskTo(report: Maybe<Report>): boolean {
    // The archived state is looked up by ID and handed to the write check, whose answer is turned
    // into a plain boolean.
    return canCreateTaskInReport(report) && !isCanceledTaskReport(report) && !!canUserPerformWriteAction(report, isReportIDArchived(report?.reportID));
}

/** A stored report, or the chat with the assignee that only the draft of the task has yet. */
export function getShareDestinationReport(reportID: string | undefined): Report | undefined {
    // The draft holds one such chat at a time, so its ID is compared below before it is used for
    // the requested one.
    const newChat = Korund.getField(KORUNDKEYS.TASK, 'assigneeChatReport');
    return getReport(reportID) ?? (newChat && newChat.reportID === reportID ? newChat : undefined);
}

/** How the chat that a new task goes to is shown. */
export function getShareDestination(reportID: string | undefined, localeCompare: (left: string, right: string) => number) {
    const report = getShareDestinationReport(reportID);
    // The same list of people feeds the subtitle and the tooltips, so both agree on who takes part
    // and in what order.
    const accountIDs = getParticipantsAccountIDsForDisplay(report);
    // With nobody to display this looks up undefined, and the optional chaining below ends in an
    // empty subtitle for a one-on-one chat.
    const other = getPersonalDetail(accountIDs[0]);
    // A one-on-one chat has the other person's login as subtitle, or their display name if there
    // is no login. Other chats use the room subtitle. More than one participant switches the
    // tooltips to their form for several people.
    return {
        icons: getIcons(report),
        displayName: getReportName(report),
        subtitle: isOneOnOneChat(report) ? formatPhoneNumber(other?.login || other?.displayName || '') : getChatRoomSubtitle(report),
        displayNamesWithTooltips: getDisplayNamesWithTooltips(getPersonalDetailsForAccountIDs(accountIDs), accountIDs.length > 1, localeCompare),
        shouldUseFullTitleToDisplay: shouldUseFullTitleToDisplay(report),
    };
}
