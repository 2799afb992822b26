/*
 * Holds what happens when an entry of the message menu is pressed. Handlers take `closePopover`
 * and a payload: `andClose` does its work first and then hides the menu, while `afterClosing`
 * hands its work to `hideContextMenu` so that it runs once the menu is away. With `closePopover`
 * false, as in the bar, both run the work directly and hide nothing. `openDebugPage` follows the
 * second order by hand, and `copy` hides the menu whichever way it was opened.
 */
import {getAttachmentDetails} from '@/components/attachments/getAttachmentDetails';
import {downloadAttachment} from '@/libs/actions/downloadAttachment';
import {deleteReportActionDraft, navigateToAndOpenChildReport, saveReportActionDraft, toggleSubscribeToChildReport, toMarkdown} from '@/libs/actions/Report';
import {getKnownEnvironmentURL} from '@/libs/base/Environment';
import {getReportActionHtml, isAddCommentAction} from '@/libs/model/ReportActionsUtils';
import {describeReportAction, getChildReportNotificationPreference} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {Parser} from '@/libs/text/Parser';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {hideContextMenu, showDeleteModal} from '@/libs/ui/ReportActionContextMenu';
import {Clipboard} from '@/platform/clipboard';
import {ROUTES} from '@/ROUTES';
import type {ReportAction} from '@/types';
import {moneyActions} from '../lateMoney';
import type {PressPayload, RowEntry} from './types';

type Press = RowEntry['onPress'];

/** For what leaves the user where they are: it is done at once, and the menu goes. */
export function andClose(work: (payload: PressPayload) => void): Press {
    return (closePopover, payload) => {
        work(payload);
        if (closePopover) {
            hideContextMenu();
        }
    };
}

/** For what opens something else, which must not meet the menu on its way out. */
function afterClosing(work: (action: ReportAction, payload: PressPayload) => void): Press {
    return (closePopover, payload) => {
        // Without a report action the work is skipped, yet the menu still closes. Work passed to
        // `afterClosing` can therefore rely on its first argument being there.
        const run = () => payload.reportAction && work(payload.reportAction, payload);
        if (closePopover) {
            hideContextMenu(false, run);
        } else {
            run();
        }
    };
}

/** How the message or the chat is stored, for whoever looks for a fault. */
export function openDebugPage(closePopover: boolean, {reportID, originalReportID, reportActionID, reportAction}: PressPayload): void {
    // This handler is written out because `afterClosing` would do nothing for a chat row, which
    // has no report action. A message is looked up in the report that holds it, so
    // `originalReportID` goes first; a chat uses its own `reportID`.
    const route = reportAction ? ROUTES.DEBUG_REPORT_ACTION.getRoute(originalReportID ?? reportID, reportActionID) : ROUTES.DEBUG_REPORT.getRoute(reportID);
    const open = () => Navigation.navigate(route);
    if (closePopover) {
        hideContextMenu(false, open);
    } else {
        open();
    }
}

/** The menu stays for a moment, to say that it was copied. */
export function copy(getText: (payload: PressPayload) => string): Press {
    return (_closePopover, payload) => {
        Clipboard.setString(getText(payload));
        hideContextMenu(true);
    };
}

/** A comment keeps its formatting as it would be typed. */
export function getCopiedMessage({reportAction, originalReportID}: PressPayload): string {
    if (!reportAction) {
        return '';
    }
    // The description is built against the report that stores the message, which in a thread can
    // differ from the one on screen.
    const {text, html} = describeReportAction(reportAction, {report: getReport(originalReportID)});
    return isAddCommentAction(reportAction) ? toMarkdown(html) : text;
}

export const getMessageLink = ({originalReportID, reportActionID}: PressPayload): string =>
    `${getKnownEnvironmentURL()}/r/${originalReportID}/${reportActionID}`;

export const replyInThread = afterClosing(async (action, {originalReportID}) => {
    // The keyboard is gone before the thread opens, so the two movements don't overlap.
    await KeyboardUtils.dismiss();
    navigateToAndOpenChildReport(action.childReportID, action, originalReportID);
});

export const edit = afterClosing(async (action, {reportID, draftMessage, moneyRequestAction}) => {
    // An expense has no text to edit, so its own page opens instead. The money module loads on
    // first use, and the optional call does nothing if it yields nothing.
    if (moneyRequestAction) {
        (await moneyActions.load())?.openExpense(moneyRequestAction);
    } else if (draftMessage === undefined) {
        // The comparison is with `undefined` because an emptied draft is still a draft. A first
        // press stores the message as markdown; a second finds that draft, even '', and drops it,
        // which ends the editing.
        saveReportActionDraft(reportID, action, Parser.htmlToMarkdown(getReportActionHtml(action)));
    } else {
        deleteReportActionDraft(reportID, action);
    }
});

export const toggleThreadSubscription = andClose(({reportAction, originalReportID}) => {
    toggleSubscribeToChildReport(reportAction?.childReportID, reportAction, originalReportID, getChildReportNotificationPreference(reportAction));
});

export const flag = afterClosing(async ({reportActionID}, {reportID}) => {
    // Read before the wait, so it names the page where the press happened even if the route
    // changes while the keyboard goes down.
    const backTo = Navigation.getActiveRoute();
    await KeyboardUtils.dismiss();
    Navigation.navigate(ROUTES.FLAG_COMMENT.getRoute(reportID, reportActionID, backTo));
});

/**
 * If the message stands for an expense, the expense is what gets deleted, not the preview that was
 * pressed.
 */
export const askToDelete = afterClosing((action, {reportID, moneyRequestAction}) => showDeleteModal(reportID, moneyRequestAction ?? action));

export const changeHold = afterClosing(async (_action, {moneyRequestAction}) => (await moneyActions.load())?.changeMoneyRequestHoldStatus(moneyRequestAction));

export const download = andClose(({reportAction}) => {
    const {sourceURL, originalFileName} = getAttachmentDetails(getReportActionHtml(reportAction));
    if (sourceURL) {
        downloadAttachment(sourceURL, originalFileName ?? '', true);
    }
});
