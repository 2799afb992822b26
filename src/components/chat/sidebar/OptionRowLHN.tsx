/*
 * Draws one chat of the inbox as a pressable list item and turns touches, keys and blur into
 * callbacks for the list around it. Pressing down starts loading the chat's report actions, the
 * completed press starts the measurements and hands the option on, and a secondary interaction
 * opens the context menu. One function gives the background to both the pressable and its content,
 * so the two agree in every state. The words for the row's states are also made once and shared by
 * the label and the content.
 */
import {useRef, useState} from 'react';
import {type GestureResponderEvent, type KeyDownEvent, Platform, type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {useProductTrainingContext} from '@/components/account/ProductTraining';
import {EducationalTooltip} from '@/components/kit/overlays/EducationalTooltip';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithSecondaryInteraction} from '@/components/kit/wrappers/Pressable';
import {useSyncFocus} from '@/hooks/input/useSyncFocus';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {LHNOptionData} from '@/libs/model/SidebarUtils';
import {loadReportActionsAhead} from '@/libs/records/reportActions';
import {Performance, TelemetrySpans, Timing} from '@/libs/services/telemetry';
import {ComposerFocusController} from '@/libs/ui/ComposerFocusController';
import {showContextMenu} from '@/libs/ui/ReportActionContextMenu';
import {describeStates} from './describeStates';
import {getRowHeight, type OptionMode, OptionRowContent} from './OptionRowContent';

export type OptionRowLHNProps = {
    optionItem: LHNOptionData;
    viewMode?: OptionMode;
    /** The row's chat is the open one. */
    isActive?: boolean;
    /** The Tab key stops at one row of a list. */
    isTabStop?: boolean;
    /** The arrow keys have led here. */
    hasKeyboard?: boolean;
    /** Asked at a long press. */
    canOpenMenu?: () => boolean;
    /**
     * Gets the whole option, whereas the two callbacks below get only the report ID.
     */
    onSelectRow?: (option: LHNOptionData) => void;
    onKeyDown?: (reportID: string, event: KeyDownEvent) => void;
    onBlur?: (reportID: string) => void;
};

const {SPAN_OPEN_REPORT} = CONST.TELEMETRY;

/**
 * The ID keeps the spans of different chats apart: report 42 gets the value of SPAN_OPEN_REPORT
 * followed by "_42". Code that refers to a running span has to build its name here too.
 */
export const getOpenReportSpanName = (reportID: string) => `${SPAN_OPEN_REPORT}_${reportID}`;

/** A chat's row in the inbox. */
export function OptionRowLHN({
    optionItem,
    viewMode = CONST.OPTION_MODE.DEFAULT,
    isActive = false,
    isTabStop = true,
    hasKeyboard = false,
    canOpenMenu,
    onSelectRow,
    onKeyDown,
    onBlur,
}: OptionRowLHNProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const row = useRef<PressableInstance>(null);
    // Set by the menu's own onShow and onHide, so that the row stays highlighted when the pointer
    // moves from it to the menu.
    const [isMenuOpen, setIsMenuOpen] = useState(false);
    useSyncFocus(row, hasKeyboard);

    const {reportID} = optionItem;
    // Both conditions have to hold: the chat has the account ID of DOVETTA and its indicator is
    // INFO. With an ERROR indicator the tooltip is not asked for.
    const {shouldShowProductTrainingTooltip, renderProductTrainingTooltip, hideProductTrainingTooltip} = useProductTrainingContext(
        CONST.PRODUCT_TRAINING_TOOLTIP_NAMES.DOVETTA_LHN_GBR,
        optionItem.accountID === CONST.ACCOUNT_ID.DOVETTA && optionItem.brickRoadIndicator === CONST.BRICK_ROAD_INDICATOR_STATUS.INFO,
    );

    // The measurements start before anything else, so that the work below and whatever onSelectRow
    // does count into them. The event is optional, as the opening itself doesn't depend on it.
    const open = (event?: GestureResponderEvent) => {
        Performance.markStart(CONST.TIMING.OPEN_REPORT);
        Timing.start(CONST.TIMING.OPEN_REPORT);
        TelemetrySpans.startSpan(getOpenReportSpanName(reportID), {name: 'OptionRowLHN', op: SPAN_OPEN_REPORT});
        event?.preventDefault();
        ComposerFocusController.focus();
        hideProductTrainingTooltip();
        onSelectRow?.(optionItem);
    };

    const openMenu = (event: GestureResponderEvent) => {
        // Only an explicit false keeps the menu shut. Without the callback the result is undefined
        // and the menu opens.
        if (canOpenMenu?.() === false) {
            return;
        }
        // The row itself is the anchor, read from the ref at the moment of the press. The option's
        // isUnread may be undefined, so it is turned into a real boolean first.
        showContextMenu({
            type: CONST.CONTEXT_MENU_TYPES.REPORT,
            event,
            selection: '',
            contextMenuAnchor: row.current,
            report: {reportID, originalReportID: reportID, isPinnedChat: optionItem.isPinned, isUnreadChat: !!optionItem.isUnread},
            reportAction: {reportActionID: '-1'},
            callbacks: {onShow: () => setIsMenuOpen(true), onHide: () => setIsMenuOpen(false)},
            withoutOverlay: false,
        });
    };

    // The open chat comes first: it keeps its active colour even when hovered or pressed. Any
    // other row has the hover colour while it is touched or its menu is open, and otherwise the
    // sidebar's own.
    const getBackground = (isTouched: boolean) => {
        if (isActive) {
            return theme.activeComponentBG;
        }
        return isTouched || isMenuOpen ? theme.hoverComponentBG : theme.sidebar;
    };

    // The toolkit's types don't know this, its web build does.
    const currentProps: object = {'aria-current': isActive ? 'page' : undefined};
    const states = describeStates(optionItem, translate);
    // A browser names the row by its texts, which a label would have to repeat down to the letter in a workspace's picture.
    const label = Platform.OS === 'web' ? undefined : [optionItem.text, states, optionItem.alternateText].filter(Boolean).join(', ');
    // Kept in a constant because it stands either inside the tooltip or by itself. Loading hangs
    // on onPressIn, which comes before onPress and so gains the time the finger is down. A
    // tabIndex of -1 takes the row out of the Tab order but still lets code focus it. The height
    // is a minimum, so the row can grow with its content.
    const content = (
        <PressableWithSecondaryInteraction
            {...currentProps}
            ref={row}
            testID="OptionRowLHN"
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={label}
            tabIndex={isTabStop ? 0 : -1}
            onPressIn={() => loadReportActionsAhead(reportID)}
            onPress={open}
            onSecondaryInteraction={openMenu}
            onKeyDown={(event) => onKeyDown?.(reportID, event)}
            onBlur={() => onBlur?.(reportID)}
            shouldUseHapticsOnLongPress
            hoverDimmingValue={1}
            style={({hovered, pressed}) => [styles.sidebarLinkInner, {minHeight: getRowHeight(viewMode), backgroundColor: getBackground(hovered || pressed)}]}
            focusStyle={styles.focusRingInset}
        >
            {({hovered, pressed}) => (
                <OptionRowContent option={optionItem} states={states} viewMode={viewMode} isActive={isActive} background={getBackground(hovered || pressed)} />
            )}
        </PressableWithSecondaryInteraction>
    );

    // The list item role needs a parent with the role of a list. When the tooltip comes or goes,
    // React mounts the pressable anew, but isMenuOpen lives in this component and survives that.
    return (
        <View role="listitem">
            <OfflineWithFeedback pendingAction={optionItem.pendingAction} needsOffscreenAlphaCompositing>
                {shouldShowProductTrainingTooltip ? (
                    <EducationalTooltip shouldRender renderTooltipContent={renderProductTrainingTooltip} shouldHideOnScroll>
                        {content}
                    </EducationalTooltip>
                ) : (
                    content
                )}
            </OfflineWithFeedback>
        </View>
    );
}
