/*
 * Finishes picker rows for drawing: second line, selection, bold text, indicator dot and workspace
 * name. prepareReportOptionsForDisplay runs each row through prepareReportOption, which completes
 * the entry first and derives the rest from the result and the config.
 */
import {CONST} from '@/CONST';
import {canSubmitPerDiemExpenseFromWorkspace} from '@/libs/model/PolicyUtils/facts/customUnits';
import {getIOUReportIDFromReportActionPreview} from '@/libs/model/ReportActionsUtils/facts/accessors';
import {isMoneyRequestAction, isReportPreviewAction} from '@/libs/model/ReportActionsUtils/facts/kinds';
import {findNewestAction} from '@/libs/model/ReportActionsUtils/facts/order';
import {isStoredReportUnread} from '@/libs/model/ReportUtils/verdicts/unread';
import {getPolicy} from '@/libs/records/policies';
import {getAllReportActions} from '@/libs/records/reportActions';
import type {Maybe, OptionData} from '@/types';
import {getAlternateText} from './createOption';
import {completeReportOption, getReportOfOption} from './entries';
import {nameAfterWorkspace} from './participantRows';
import {isReportSelected} from './selection';
import type {DisplayConfig, Option} from './types';

const {HIDDEN, MUTE} = CONST.REPORT.NOTIFICATION_PREFERENCE;

/** Unread, in a chat of which the user wants to hear. */
export function shouldUseBoldText({isUnread, notificationPreference}: Pick<OptionData, 'isUnread' | 'notificationPreference'>): boolean {
    // A missing preference counts as wanting to hear, so an unread chat without one is bold.
    return !!isUnread && notificationPreference !== MUTE && notificationPreference !== HIDDEN;
}

/** When an expense was last added to a chat's latest report. */
export function getLastIOUCreationDate(reportID: string): string | undefined {
    // Goes in two steps: the newest report preview in the chat names the money report, whose own
    // actions then give the newest expense.
    const moneyReportID = getIOUReportIDFromReportActionPreview(findNewestAction(Object.values(getAllReportActions(reportID)), isReportPreviewAction));
    const expense = findNewestAction(Object.values(getAllReportActions(moneyReportID)), isMoneyRequestAction);
    return expense?.lastModified ?? expense?.created;
}

export const isLiveWorkspaceChat = (option: OptionData): boolean => !!option.isPolicyExpenseChat && !option.private_isArchived;

function prepareReportOption(entry: Option, config: DisplayConfig): Option | undefined {
    const {shouldBoldTitleByDefault = true, showRBR = true} = config;
    const report = getReportOfOption(entry);
    const goesByWorkspace = config.shouldSeparateWorkspaceChat && isLiveWorkspaceChat(entry);
    // Stands before completeReportOption, so a workspace that can't take per diem expenses costs
    // no further work. The undefined drops the row from the list.
    if (goesByWorkspace && config.isPerDiemRequest && !canSubmitPerDiemExpenseFromWorkspace(getPolicy(entry.policyID))) {
        return undefined;
    }
    const option = completeReportOption(entry);
    // With shouldUnreadBeBold the stored report is asked afresh, and one without a last actor
    // counts as read. Otherwise the option's own flag stands.
    const isUnread = config.shouldUnreadBeBold ? !!report?.lastActorAccountID && isStoredReportUnread(report) : option.isUnread;
    // An INFO dot needs shouldShowGBR as well as showRBR, while other statuses need only showRBR.
    // Turning showRBR off hides them all.
    const isDotShown = showRBR && (option.brickRoadIndicator !== CONST.BRICK_ROAD_INDICATOR_STATUS.INFO || config.shouldShowGBR);
    // The workspace's name is spread last so that it replaces fields set above it. isBold is true
    // by default; unread state matters only when shouldBoldTitleByDefault is false.
    return {
        ...option,
        alternateText: getAlternateText(option, config, !!option.private_isArchived),
        isSelected: isReportSelected(option, config.selectedOptions),
        isUnread,
        isBold: shouldBoldTitleByDefault || shouldUseBoldText({...option, isUnread}),
        lastIOUCreationDate: config.action === CONST.IOU.ACTION.CREATE ? getLastIOUCreationDate(option.reportID) : undefined,
        brickRoadIndicator: isDotShown ? option.brickRoadIndicator : null,
        ...(goesByWorkspace && nameAfterWorkspace(report, true)),
    };
}

/** Writes rows out as a picker draws them. It is the dear step: give it only those that are shown. */
export function prepareReportOptionsForDisplay(options: ReadonlyArray<Maybe<Option>>, config: DisplayConfig): Option[] {
    // Missing entries and refused rows become empty lists, which flatMap removes. The result keeps
    // the order but may be shorter than the input, so indexes don't carry over.
    return options.flatMap((option) => (option && prepareReportOption(option, config)) ?? []);
}
