import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ReportActionItemMessageEdit} from '@/components/chat/composer/ReportActionItemMessageEdit';
import {MiniReportActionContextMenu} from '@/components/chat/contextMenu/MiniReportActionContextMenu';
import {ReportActionItemEmojiReactions} from '@/components/emoji/reactions/ReportActionItemEmojiReactions';
import type {ToggleReaction} from '@/components/emoji/reactions/types';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useAttachmentModalContext} from '@/hooks/attachments/AttachmentModalContext';
import {AttachmentContext} from '@/hooks/chat/AttachmentContext';
import {MentionReportContext} from '@/hooks/chat/MentionReportContext';
import {ShowContextMenuContext} from '@/hooks/chat/ShowContextMenuContext';
import {useTableReportViewActionRenderConditionals} from '@/hooks/chat/useTableReportViewActionRenderConditionals';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {toggleEmojiReaction} from '@/libs/actions/Report';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {getReportActionHtml, hasBeenFlagged, isMessageDeleted, isMoneyRequestAction, isWhisperAction} from '@/libs/model/ReportActionsUtils';
import {isClosedExpenseReportWithNoExpenses, shouldDisplayThreadReplies} from '@/libs/model/ReportUtils';
import {Permissions} from '@/libs/records/Permissions';
import {getReactions} from '@/libs/records/reportActions';
import {getReport} from '@/libs/records/reports';
import type {Errors, Report, ReportAction, ReportActionReactions} from '@/types';
import {LinkPreviewer} from './content/LinkPreviewer';
import {RowContent} from './content/RowContent';
import {ReportActionItemDraft, ReportActionItemGrouped, ReportActionItemSingle} from './frames';
import {ReportActionItemThread} from './ReportActionItemThread';
import {RowSurface} from './RowSurface';
import {getRowKind} from './rowKinds';
import {RowHighlight, SearchHeader, WhisperHeader} from './rowParts';
import {countReactions, getRowSentence} from './rowTexts';
import {UnreadActionIndicator} from './UnreadActionIndicator';
import {useCalendarTime} from './useCalendarTime';
import {useRowErrors} from './useRowErrors';
import {useRowMenu} from './useRowMenu';

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const CONTROLS = /<(?:a|img|video)\s/;

/** What a list says of a row. */
export type RowFlags = {
    /** The message goes on with the run of the sender above it. */
    displayAsGroup?: boolean;
    shouldDisplayNewMarker?: boolean;
    shouldHideThreadDividerLine?: boolean;
    shouldUseThreadDividerLine?: boolean;
    isFirstVisibleReportAction?: boolean;
    /** A link has led to it. */
    isLinked?: boolean;
    /** The one row of the list that the Tab key stops at. */
    isTabStop?: boolean;
    /** The message stands above the thread that hangs from it. */
    isThreadReportParentAction?: boolean;
    isOnSearch?: boolean;
    shouldDisplayContextMenu?: boolean;
    onPress?: () => void;
};

export type RowRecords = {
    report: Report;
    /** The report that holds the action. */
    originalReportID: string;
    isReportArchived: boolean;
    /** Defined while the message is being edited. */
    draftMessage?: string;
    emojiReactions?: ReportActionReactions;
    linkedTransactionRouteError?: Errors;
};

export function PureReportActionItem({
    action,
    report,
    originalReportID,
    isReportArchived,
    draftMessage,
    emojiReactions,
    linkedTransactionRouteError,
    displayAsGroup = false,
    shouldDisplayNewMarker = false,
    shouldUseThreadDividerLine = false,
    isFirstVisibleReportAction = false,
    isLinked = false,
    isTabStop = false,
    isThreadReportParentAction = false,
    isOnSearch = false,
    shouldDisplayContextMenu = true,
    onPress,
}: RowFlags & RowRecords & {action: ReportAction}) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {isOffline} = useNetwork();
    const [isHovered, setIsHovered] = useState(false);
    const [isFocused, setIsFocused] = useState(false);
    const [isRevealed, setIsRowRevealed] = useState(false);
    const {updateHiddenAttachments} = useAttachmentModalContext();
    const setIsRevealed = (isNowRevealed: boolean) => {
        updateHiddenAttachments(action.reportActionID, !isNowRevealed);
        setIsRowRevealed(isNowRevealed);
    };

    const {reportID} = report;
    const {reportActionID} = action;
    const kind = getRowKind(action);
    const isWhisper = isWhisperAction(action);
    const isHidden = kind === 'removed' || (hasBeenFlagged(action) && !isRevealed);
    const isEditing = draftMessage !== undefined && kind === 'comment' && !isOnSearch;
    const hasThread = !isOnSearch && shouldDisplayThreadReplies(action, isThreadReportParentAction);
    const reactionCount = isOnSearch || isMessageDeleted(action) ? 0 : countReactions(emojiReactions);

    const {errors, hasErrors, onClose, dismissError} = useRowErrors(action, originalReportID, linkedTransactionRouteError, isOnSearch);
    // The server has never seen a message that it refused.
    const shouldBlockReactions = hasErrors;
    const hasMenu = shouldDisplayContextMenu && !isEditing;
    const {rowRef, contextValue, showMenu, isMenuActive, isEmojiPickerActive, setIsEmojiPickerActive, checkIfContextMenuActive} = useRowMenu({
        action,
        report,
        originalReportID,
        isReportArchived,
        isThreadReportParentAction,
        isDisabled: !hasMenu,
    });

    const time = useCalendarTime(action.created);
    const isPreviewKept = useTableReportViewActionRenderConditionals(action);
    const {label, isEmptied} = useComputed(
        () => ({
            label: getRowSentence(action, originalReportID, {time, reactionCount, isRevealed, isOffline, isThreadReportParentAction}),
            isEmptied: !isPreviewKept && !isClosedExpenseReportWithNoExpenses(getReport(action.childReportID)),
        }),
        [action, originalReportID, time, reactionCount, isRevealed, isOffline, isThreadReportParentAction, isPreviewKept],
    );

    const isKeptWhenDeleted = !!action.childVisibleActionCount || isThreadReportParentAction;
    const isDeletion = action.pendingAction === DELETE;
    const isGone = (isDeletion ? !isOffline : kind === 'deleted') && !isKeptWhenDeleted && !hasErrors;
    if (isGone || isEmptied) {
        return null;
    }

    const toggleReaction: ToggleReaction = (emoji, skinTone, ignoreSkinToneOnCompare) =>
        interceptAnonymousUser(() => toggleEmojiReaction(reportID, action, emoji, getReactions(reportActionID), skinTone, ignoreSkinToneOnCompare));

    const isActive = isHovered || isFocused || isMenuActive || isEmojiPickerActive;
    const pendingAction = action.pendingAction ?? (action.isOptimisticAction ? ADD : undefined);
    const hasButtons = kind === 'question' || hasBeenFlagged(action);
    const hasControls = isEditing || hasErrors || hasButtons || (kind !== 'comment' && kind !== 'event') || CONTROLS.test(getReportActionHtml(action));
    const hasLinkPreviews = Permissions.canUseLinkPreviews() && !isHidden && !!action.linkMetadata?.length;
    const footers = (hasLinkPreviews || reactionCount > 0 || hasThread) && (
        <View style={isEditing && styles.chatItemReactionsDraftRight}>
            {hasLinkPreviews && <LinkPreviewer linkMetadata={action.linkMetadata} />}
            {reactionCount > 0 && !!emojiReactions && (
                <ReportActionItemEmojiReactions
                    reportAction={action}
                    emojiReactions={emojiReactions}
                    shouldBlockReactions={shouldBlockReactions}
                    toggleReaction={toggleReaction}
                    setIsEmojiPickerActive={setIsEmojiPickerActive}
                />
            )}
            {hasThread && <ReportActionItemThread reportAction={action} reportID={originalReportID} />}
        </View>
    );

    const renderReportActionItem = (): ReactNode => {
        if (isEditing) {
            return (
                <ReportActionItemDraft>
                    <ReportActionItemMessageEdit action={action} draftMessage={draftMessage} reportID={reportID} originalReportID={originalReportID} />
                    {footers}
                </ReportActionItemDraft>
            );
        }
        const content = <RowContent action={action} reportID={originalReportID} isOffline={isOffline} isRevealed={isRevealed} setIsRevealed={setIsRevealed} />;
        const wrapperStyle = [isOnSearch && [styles.pl0, styles.pr0, styles.pt0, styles.pb0], isWhisper && styles.pt1];
        return displayAsGroup ? (
            <ReportActionItemGrouped created={action.created} isTimeShown={isHovered || isFocused} wrapperStyle={wrapperStyle}>
                {content}
                {footers}
            </ReportActionItemGrouped>
        ) : (
            <ReportActionItemSingle
                action={action}
                reportID={originalReportID}
                isHovered={isHovered}
                isFaded={!!pendingAction && (isOffline || hasErrors)}
                wrapperStyle={wrapperStyle}
            >
                {content}
                {footers}
            </ReportActionItemSingle>
        );
    };
    const item = (
        <>
            {isWhisper && <WhisperHeader action={action} />}
            {renderReportActionItem()}
        </>
    );

    return (
        <ShowContextMenuContext value={contextValue}>
            <AttachmentContext value={{type: isOnSearch ? CONST.ATTACHMENT_TYPE.SEARCH : CONST.ATTACHMENT_TYPE.REPORT, reportID}}>
                <MentionReportContext value={{currentReportID: reportID}}>
                    <RowSurface
                        ref={rowRef}
                        label={label}
                        hasControls={hasControls}
                        isTabStop={isTabStop}
                        isFocused={isFocused}
                        style={[
                            StyleUtils.getReportActionItemStyle(isActive || isEditing, !isEditing && !!onPress),
                            !onPress && styles.cursorAuto,
                            // Buttons have the colour of a row under the pointer.
                            (isWhisper || (isActive && hasButtons)) && styles.chatItemWhisper,
                            isFocused && !isEditing && styles.focusRingInset,
                        ]}
                        onPress={isEditing ? undefined : onPress}
                        onMenu={hasMenu ? showMenu : undefined}
                        onHoverChange={setIsHovered}
                        onFocusChange={setIsFocused}
                    >
                        {isLinked && <RowHighlight />}
                        {shouldDisplayNewMarker && !(shouldUseThreadDividerLine && isFirstVisibleReportAction) && (
                            <UnreadActionIndicator reportActionID={reportActionID} isAboveText={displayAsGroup} />
                        )}
                        <OfflineWithFeedback
                            pendingAction={isEditing ? undefined : pendingAction}
                            errors={errors}
                            errorRowStyles={[styles.chatItemError]}
                            onClose={onClose}
                            dismissError={dismissError}
                            shouldHideOnDelete={false}
                            shouldDisableStrikeThrough
                            needsOffscreenAlphaCompositing={isMoneyRequestAction(action)}
                        >
                            {isOnSearch ? (
                                <SearchHeader action={action} reportID={reportID} onPress={onPress}>
                                    {item}
                                </SearchHeader>
                            ) : (
                                item
                            )}
                        </OfflineWithFeedback>
                        {hasMenu && isActive && !shouldBlockReactions && (
                            <MiniReportActionContextMenu
                                reportID={reportID}
                                originalReportID={originalReportID}
                                reportActionID={reportActionID}
                                isThreadReportParentAction={isThreadReportParentAction}
                                checkIfContextMenuActive={checkIfContextMenuActive}
                                setIsEmojiPickerActive={setIsEmojiPickerActive}
                            />
                        )}
                    </RowSurface>
                </MentionReportContext>
            </AttachmentContext>
        </ShowContextMenuContext>
    );
}
