/*
 * Defines what the menus offer, in display order, with a rule per entry for when it applies and
 * what a press does. listOfferedEntries runs these rules against a subject and returns names,
 * which the list component turns back into entries. Rules for messages go through forMessage, so
 * they fail when the subject has no action; rules for chats and links look at the type or at the
 * flags of the chat. The helpers before the list hold conditions that are shared or too long to
 * stand inside an entry, such as those for threads, holds and deletion. Several rules read the
 * store or the network state directly, so their answer can change while the subject stays the
 * same.
 */
import {CONST} from '@/CONST';
import {MiniQuickEmojiReactions, QuickEmojiReactions} from '@/components/emoji/reactions/QuickEmojiReactions';
import type {OnReactionSelected} from '@/components/emoji/reactions/types';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {markCommentAsUnread, readNewestAction, toggleEmojiReaction, togglePinnedState} from '@/libs/actions/Report';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {
    getLinkedTransactionID,
    getOriginalMessage,
    getReportActionHtml,
    isActionableTrackExpense,
    isAddCommentAction,
    isCreatedAction,
    isCreatedTaskReportAction,
    isDeletedAction,
    isMessageDeleted,
    isMoneyRequestAction,
    isPayAction,
    isPendingRemove,
    isRefusedAction,
    isReportActionAttachment,
    isReportPreviewAction,
    isTransactionThread,
    isWhisperAction,
} from '@/libs/model/ReportActionsUtils';
import {
    canDeleteReportAction,
    canEditReportAction,
    canFlagReportAction,
    canHoldUnholdReportAction,
    getChildReportNotificationPreference,
    getHoldAction,
    type HoldRights,
    shouldDisableThread,
    shouldDisplayThreadReplies,
} from '@/libs/model/ReportUtils';
import {isActingAsDelegateSelector} from '@/libs/model/selectors';
import {isOffline} from '@/libs/network/NetworkStore';
import {getPolicy} from '@/libs/records/policies';
import {getReport} from '@/libs/records/reports';
import {getTransaction} from '@/libs/records/transactions';
import {hideContextMenu} from '@/libs/ui/ReportActionContextMenu';
import {LedgerraIcons} from '@/styles';
import type {ReportAction} from '@/types';
import {
    andClose,
    askToDelete,
    changeHold,
    copy,
    download,
    edit,
    flag,
    getCopiedMessage,
    getMessageLink,
    openDebugPage,
    replyInThread,
    toggleThreadSubscription,
} from './entryPresses';
import type {ContentEntry, MenuEntry, MenuSubject, RowEntry} from './types';

const {EMAIL, LINK, REPORT, TEXT} = CONST.CONTEXT_MENU_TYPES;

/** Only the menu of a message has an action. */
const forMessage =
    (test: (action: ReportAction, subject: MenuSubject) => boolean) =>
    (subject: MenuSubject): boolean =>
        !!subject.reportAction && test(subject.reportAction, subject);

const isRouted = (action: ReportAction) => action.actionName === CONST.REPORT.ACTIONS.TYPE.DYNAMIC_EXTERNAL_WORKFLOW_ROUTED;
/**
 * Used for editing, flagging and deleting. Replies and copying have rules of their own, so some of
 * them remain on offer in an archived room.
 */
const isOpenToChanges = ({isArchivedRoom, isHoravelReport}: MenuSubject) => !isArchivedRoom && !isHoravelReport;
/**
 * A report preview counts as money here, although it is not itself a money request action.
 */
const isMoney = (action: ReportAction): boolean => isMoneyRequestAction(action) || isReportPreviewAction(action);
/** The file of a refused message is nowhere else, perhaps: it may have been pasted. */
const isStillUploading = (action: ReportAction) =>
    !isRefusedAction(action) && getReportActionHtml(action).includes(CONST.ATTACHMENT_OPTIMISTIC_SOURCE_ATTRIBUTE);
/**
 * Anything other than hidden counts as following, and this decides between leaveThread and
 * joinThread, which therefore never appear together.
 */
const isFollowed = (action: ReportAction) => getChildReportNotificationPreference(action) !== CONST.REPORT.NOTIFICATION_PREFERENCE.HIDDEN;

/** The server doesn't have it, so nobody can answer it or follow a link to it. */
const isRefusedComment = (action: ReportAction) => isAddCommentAction(action) && isRefusedAction(action);

/**
 * Decides whether a thread can be opened from the message. Both replyInThread and joinThread need
 * it; leaveThread does not, so a thread that is already followed can still be left.
 */
const canThread = (action: ReportAction, {isThreadReportParentAction = false, isArchivedRoom}: MenuSubject) =>
    !isRefusedComment(action) && !shouldDisableThread(action, isThreadReportParentAction, isArchivedRoom);

/**
 * Tells whether there is, or could be, a thread under the message to join or leave. Certain kinds
 * of action are ruled out first, as is the message that heads the thread being viewed.
 */
function hasThreadToFollow(action: ReportAction, {isThreadReportParentAction, isHarvestReport, isArchivedRoom}: MenuSubject): boolean {
    const isExcluded = [isWhisperAction, isActionableTrackExpense, isCreatedTaskReportAction, isMoney].some((isKind) => isKind(action));
    if (isExcluded || isRefusedComment(action) || isThreadReportParentAction || (isHarvestReport && isCreatedAction(action))) {
        return false;
    }
    // Visible replies are enough by themselves, even if the message is deleted or the room
    // archived. Without replies, the message must still exist and the room be open, since a thread
    // could then still begin. So a deleted message with 2 replies keeps leaveThread, while one
    // without replies loses it.
    return shouldDisplayThreadReplies(action, false) || (!isDeletedAction(action) && !isArchivedRoom);
}

/**
 * Gathers the records that the hold check needs, starting from the transaction linked to the
 * expense. It runs for each kind of subject, so the action may be missing, hence the optional
 * access.
 */
function findHoldRights({moneyRequestAction: action, isArchivedRoom}: MenuSubject): HoldRights {
    const transaction = getTransaction(getLinkedTransactionID(action));
    // In an archived room, or when acting as a delegate, the report is withheld, and with it the
    // policy. The answer still comes from canHoldUnholdReportAction, which then has to decide
    // without them.
    const report = isArchivedRoom || isActingAsDelegateSelector(Korund.get(KORUNDKEYS.ACCOUNT)) ? undefined : getReport(transaction?.reportID);
    return canHoldUnholdReportAction(report, action, getHoldAction(transaction, action?.childReportID), transaction, getPolicy(report?.policyID));
}

/**
 * Messages and expenses follow separate paths. A message must not be deleted already and must pass
 * the permission check against the chat in which it was pressed.
 */
function canDelete(action: ReportAction, {reportID}: MenuSubject): boolean {
    if (!isMoneyRequestAction(action)) {
        return !isMessageDeleted(action) && canDeleteReportAction(action, reportID);
    }
    const moneyReport = getReport(getOriginalMessage(action)?.IOUReportID);
    // An expense must have a transaction thread, must not be a payment and must not be deleted.
    // Permission is checked against the expense report when that is in the store, and against the
    // report of the menu otherwise.
    return isTransactionThread(action) && !isPayAction(action) && !isDeletedAction(action) && canDeleteReportAction(action, moneyReport?.reportID ?? reportID);
}

/**
 * Shared by the entries that copy something. It is spread first in each of them, so an entry can
 * replace a field, as copyLink does with its icon. Using satisfies checks the fields while keeping
 * their literal types, which the translation key needs.
 */
const COPYING = {
    icon: LedgerraIcons.Copy,
    successIcon: LedgerraIcons.Checkmark,
    successTextTranslateKey: 'reportActionContextMenu.copied',
    isAnonymousAction: true,
} satisfies Partial<RowEntry>;

const quickReactions: ContentEntry = {
    name: 'react',
    place: 'both',
    // A message that the server has refused isn't there for anybody to see the reaction.
    shouldShow: forMessage((action) => !!action.message && !isMessageDeleted(action) && !isRouted(action) && !Object.values(action.errors ?? {}).some(Boolean)),
    // closePopover is true in the full menu and false in the bar. It picks the larger or the
    // smaller set of emojis and decides whether a choice closes the menu.
    renderContent: (closePopover, {reportID, reportAction, reportActionID = '', setIsEmojiPickerActive}) => {
        const onEmojiSelected: OnReactionSelected = (emoji, existingReactions, skinTone) => {
            // The menu is closed before the reaction is handed to interceptAnonymousUser, so it
            // goes away whether or not the user may react.
            if (closePopover) {
                hideContextMenu();
            }
            interceptAnonymousUser(() => reportAction && toggleEmojiReaction(reportID, reportAction, emoji, existingReactions, skinTone));
        };
        const Reactions = closePopover ? QuickEmojiReactions : MiniQuickEmojiReactions;
        // The key is written here because both menus call renderContent inside a map, where React
        // needs one on the returned element.
        return <Reactions key="react" reportActionID={reportActionID} onEmojiSelected={onEmojiSelected} setIsEmojiPickerActive={setIsEmojiPickerActive} />;
    },
};

/** All that the menus of a message, a chat's row and a link offer, in their order. */
export const ReportActionMenuEntries: readonly MenuEntry[] = [
    quickReactions,
    {
        name: 'replyInThread',
        place: 'both',
        textTranslateKey: 'reportActionContextMenu.replyInThread',
        icon: 'ChatBubbleReply',
        shouldShow: forMessage((action, subject) => canThread(action, subject) && !isRouted(action)),
        onPress: replyInThread,
    },
    {
        name: 'markAsUnread',
        textTranslateKey: 'reportActionContextMenu.markAsUnread',
        icon: 'ChatBubbleUnread',
        // For a chat's row this is the opposite of markAsRead. For a message the unread state of
        // the chat plays no part, since it marks from that message on.
        shouldShow: ({type, reportAction, isUnreadChat}) =>
            type === REPORT ? !isUnreadChat : !!reportAction && !isRouted(reportAction) && !isRefusedComment(reportAction),
        onPress: andClose(({reportID, reportAction}) => markCommentAsUnread(reportID, reportAction)),
    },
    {
        name: 'markAsRead',
        textTranslateKey: 'reportActionContextMenu.markAsRead',
        icon: 'Mail',
        // The type is not checked, so this entry follows isUnreadChat for whatever subject carries
        // it.
        shouldShow: ({isUnreadChat}) => isUnreadChat,
        onPress: andClose(({reportID}) => readNewestAction(reportID, true)),
    },
    {
        name: 'edit',
        place: 'both',
        textTranslateKey: 'reportActionContextMenu.editAction',
        icon: LedgerraIcons.Pencil,
        // An expense is edited in its thread.
        shouldShow: forMessage((action, subject) => canEditReportAction(subject.moneyRequestAction ?? action) && isOpenToChanges(subject)),
        onPress: edit,
    },
    {
        name: 'removeHold',
        textTranslateKey: 'iou.unhold',
        icon: 'Stopwatch',
        // Both hold entries share changeHold, so a press does not say which of the two was chosen.
        // Each rule works out the rights anew and reads one half of the answer.
        shouldShow: (subject) => findHoldRights(subject).canUnholdRequest,
        onPress: changeHold,
    },
    {name: 'hold', textTranslateKey: 'iou.hold', icon: 'Stopwatch', shouldShow: (subject) => findHoldRights(subject).canHoldRequest, onPress: changeHold},
    {
        name: 'joinThread',
        textTranslateKey: 'reportActionContextMenu.joinThread',
        icon: 'Bell',
        shouldShow: forMessage(
            (action, subject) => !isFollowed(action) && hasThreadToFollow(action, subject) && canThread(action, subject) && !isRouted(action),
        ),
        onPress: toggleThreadSubscription,
    },
    {
        name: 'leaveThread',
        textTranslateKey: 'reportActionContextMenu.leaveThread',
        icon: 'Exit',
        shouldShow: forMessage((action, subject) => isFollowed(action) && hasThreadToFollow(action, subject)),
        onPress: toggleThreadSubscription,
    },
    {
        ...COPYING,
        name: 'copyURL',
        textTranslateKey: 'reportActionContextMenu.copyURL',
        // The address appears under the label, so the user sees what will be copied. EntryButton
        // passes an empty string when there is no selection.
        getDescription: (selection) => selection,
        shouldShow: ({type}) => type === LINK,
        onPress: copy(({selection = ''}) => selection),
    },
    {
        ...COPYING,
        name: 'copyEmail',
        textTranslateKey: 'reportActionContextMenu.copyEmail',
        getDescription: (selection) => selection,
        // Differs from copyURL in type and label only; both copy the selection unchanged.
        shouldShow: ({type}) => type === EMAIL,
        onPress: copy(({selection = ''}) => selection),
    },
    {
        ...COPYING,
        name: 'copyText',
        textTranslateKey: 'common.copyToClipboard',
        // Selected text is copied without a description, unlike an address.
        shouldShow: ({type}) => type === TEXT,
        onPress: copy(({selection = ''}) => selection),
    },
    {
        ...COPYING,
        name: 'copyMessage',
        textTranslateKey: 'reportActionContextMenu.copyMessage',
        shouldShow: forMessage((action) => !isReportActionAttachment(action) && !isMessageDeleted(action) && !isPendingRemove(action)),
        onPress: copy(getCopiedMessage),
    },
    {
        ...COPYING,
        name: 'copyLink',
        textTranslateKey: 'reportActionContextMenu.copyLink',
        icon: LedgerraIcons.LinkCopy,
        shouldShow: forMessage(
            (action, {isOnImage}) =>
                !(isOnImage && isReportActionAttachment(action)) && !isMessageDeleted(action) && !isRouted(action) && !isRefusedComment(action),
        ),
        onPress: copy(getMessageLink),
    },
    {
        name: 'pin',
        textTranslateKey: 'common.pin',
        icon: LedgerraIcons.Pin,
        // The type has to be checked here, because isPinnedChat is also unset for subjects that
        // are not chats, and those would otherwise offer to pin. The press passes false, the state
        // the chat is in when this entry is offered, not the one that is wanted.
        shouldShow: ({type, isPinnedChat}) => type === REPORT && !isPinnedChat,
        onPress: andClose(({reportID}) => togglePinnedState(reportID, false)),
    },
    {
        name: 'unpin',
        textTranslateKey: 'common.unPin',
        icon: LedgerraIcons.Pin,
        // A set flag is enough by itself, and pin demands the reverse, so the two are never
        // offered together. The press passes true, again the state before the change.
        shouldShow: ({isPinnedChat}) => isPinnedChat,
        onPress: andClose(({reportID}) => togglePinnedState(reportID, true)),
    },
    {
        name: 'flag',
        textTranslateKey: 'reportActionContextMenu.flagAsOffensive',
        icon: 'Flag',
        shouldShow: forMessage(
            (action, subject) =>
                canFlagReportAction(action, subject.reportID) && isOpenToChanges(subject) && action.actorAccountID !== CONST.ACCOUNT_ID.DOVETTA,
        ),
        onPress: flag,
    },
    {
        name: 'download',
        textTranslateKey: 'common.download',
        icon: 'Download',
        isAnonymousAction: true,
        shouldShow: forMessage((action) => isReportActionAttachment(action) && !isStillUploading(action) && !isMessageDeleted(action) && !isOffline()),
        onPress: download,
    },
    {
        name: 'delete',
        textTranslateKey: 'reportActionContextMenu.deleteAction',
        icon: LedgerraIcons.Trashcan,
        shouldShow: forMessage((action, subject) => canDelete(subject.moneyRequestAction ?? action, subject) && isOpenToChanges(subject)),
        onPress: askToDelete,
    },
    {
        name: 'debug',
        textTranslateKey: 'debug.debug',
        icon: 'Wrench',
        // Applies to a chat's row and to messages, but not to links, addresses or selected text,
        // and only while debug mode is on in the store.
        shouldShow: ({type, reportAction}) => (type === REPORT || !!reportAction) && !!Korund.get(KORUNDKEYS.IS_DEBUG_MODE_ENABLED),
        onPress: openDebugPage,
    },
    {
        name: 'more',
        place: 'bar',
        textTranslateKey: 'reportActionContextMenu.menu',
        icon: LedgerraIcons.ThreeDots,
        isAnonymousAction: true,
        shouldShow: forMessage(() => true),
        // Opens the full menu from the bar. The anchor is the pressed button, which the new menu
        // must not cover. closePopover is ignored, and without an openOverflowMenu handler the
        // press does nothing.
        onPress: (_closePopover, {anchor = null, openOverflowMenu}) => openOverflowMenu?.(anchor),
    },
];

/** The names of the entries that the bar or the full menu offers. */
export function listOfferedEntries(subject: MenuSubject, isMini: boolean): string[] {
    // An entry without a place belongs to the full menu alone, "both" puts it in each, and "bar"
    // in the bar alone. For one's own message the bar thus gets react, replyInThread, edit and
    // more, while markAsUnread, which has no place, stays out. The place is tested first, so the
    // rule of an entry that cannot appear is not run.
    return ReportActionMenuEntries.filter(({place, shouldShow}) => (isMini ? !!place : place !== 'bar') && shouldShow(subject)).map(({name}) => name);
}
