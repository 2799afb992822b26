/*
 * Hosts the single popover behind showContextMenu and hideContextMenu, which reach it through
 * contextMenuRef. Opening records a new life and id at once, then waits for the position and the
 * lazily loaded list before anything is shown. Closing hides the popover first, and finish runs
 * once it has gone, calling onHide and then whatever was waiting. The id decides whether an
 * opening that was waiting is still wanted, and the life decides who has to call finish. A request
 * made before this component mounted is picked up by an effect.
 */
import {useEffect, useEffectEvent, useImperativeHandle, useRef, useState} from 'react';
import {type GestureResponderEvent, Platform} from 'react-native';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {PopoverWithMeasuredContent} from '@/components/kit/overlays/Popover';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Actions, useActionSheetState, useReportPopoverHeight} from '@/hooks/overlays/useActionSheetState';
import {getMenuPlace, type MenuPlace} from '@/libs/ui/getMenuPlace';
import {ignoreRelease} from '@/libs/ui/ignoreRelease';
import {
    type ContextMenuAnchor,
    contextMenuRef,
    type HideContextMenuOptions,
    type ShowContextMenuOptions,
    takeAwaitedMenu,
} from '@/libs/ui/ReportActionContextMenu';
import {lateMenu} from './lateMenu';
import type {MenuTarget} from './types';
import {useDeleteConfirmation} from './useDeleteConfirmation';
import {useRestoreInputFocus} from './useRestoreInputFocus';

/**
 * All that one opening needs for rendering. It is kept after the menu is hidden, so the list still
 * has its content while the popover goes away.
 */
type Opening = Pick<ShowContextMenuOptions, 'callbacks' | 'disabledOptions'> & {
    id: string;
    target: MenuTarget;
    place: MenuPlace;
    /** The button that it must not cover. */
    anchorRef?: {current: ContextMenuAnchor};
    /**
     * Not nullable, because an opening is created only after the list has been loaded.
     */
    menu: NonNullable<ReturnType<typeof lateMenu.get>>;
};

/** A menu between the call that opens it and the moment when it has gone. */
type Life = {
    /**
     * Can be cleared while the menu stays open, after which no message counts as the active one.
     */
    reportActionID?: string;
    callbacks: ShowContextMenuOptions['callbacks'];
    /**
     * Tells hide whether onModalHide will follow. Before the popover has been visible there is
     * nothing to animate away, so hide calls finish itself.
     */
    isOnScreen: boolean;
    /** What waits for it to be gone. */
    waiting: Array<() => void>;
};

const RIGHT_BUTTON = 2;
const CORNER = {horizontal: 0, vertical: 0};

/**
 * On the web the target is an element, and HTML elements report their tagName in capitals. A
 * missing event, or a target without a tagName, counts as not on an image.
 */
function isOnImage(event: GestureResponderEvent | undefined): boolean {
    const target: unknown = event?.target;
    return typeof target === 'object' && target !== null && 'tagName' in target && target.tagName === 'IMG';
}

/** The one menu of messages, chats and links. It is opened through `showContextMenu`. */
export function ReportActionContextMenuPopover() {
    const {translate} = useLocalize();
    const {transitionActionSheetState} = useActionSheetState();
    const reportHeight = useReportPopoverHeight();
    const {showDeleteModal, hideDeleteModal, deleteModal} = useDeleteConfirmation();
    const {rememberFocus, restoreFocus} = useRestoreInputFocus();
    const [opening, setOpening] = useState<Opening>();
    const [isVisible, setIsVisible] = useState(false);
    // Only ever goes up, so each opening has an id of its own: "1", "2" and so on.
    const openings = useRef(0);
    const instanceIDRef = useRef('');
    const life = useRef<Life>(undefined);

    // Fetched ahead, so that the first press is answered at once, and also once the connection has gone.
    useEffect(() => runAfterInteractions(lateMenu.load), []);

    useEffect(() => {
        if (isVisible && life.current) {
            life.current.isOnScreen = true;
        }
    }, [isVisible]);

    // The refs are cleared before any callback runs. A callback may open the next menu, and
    // clearing afterwards would wipe out the life that it had just begun. With no life left, a
    // further call runs no callback and leaves the focus alone.
    const finish = () => {
        const ended = life.current;
        life.current = undefined;
        instanceIDRef.current = '';
        ended?.callbacks?.onHide?.();
        // What an entry goes on to do sees to the focus itself.
        if (ended?.waiting.length === 0) {
            restoreFocus();
        }
        for (const work of ended?.waiting ?? []) {
            work();
        }
    };

    const show = async ({
        type,
        event,
        selection,
        contextMenuAnchor,
        report,
        reportAction,
        callbacks,
        disabledOptions,
        isOverflowMenu,
    }: ShowContextMenuOptions) => {
        openings.current += 1;
        const id = String(openings.current);
        const {reportActionID, isThreadReportParentAction} = reportAction ?? {};
        const {reportID, originalReportID} = report ?? {};
        const target = {type, selection, reportID, originalReportID, reportActionID, isThreadReportParentAction, isOnImage: isOnImage(event)};
        instanceIDRef.current = id;
        // Set before the wait below, so that a hide during loading finds a life to end and
        // isActiveReportAction already answers for this message.
        life.current = {reportActionID, callbacks, isOnScreen: false, waiting: []};
        // The focus is noted now, before the wait gives it time to move.
        rememberFocus();
        ignoreRelease(event);

        const [place, menu] = await Promise.all([getMenuPlace(isOverflowMenu ? undefined : event, contextMenuAnchor), lateMenu.load()]);
        // Another opening or a hide may have come during the wait. If opening 1 is still loading
        // when opening 2 starts, the ref holds "2", so the first returns here and only the second
        // is shown.
        if (instanceIDRef.current !== id) {
            return;
        }
        // Without the list there is nothing to show, but the life still has to end, so that onHide
        // runs and the focus is given back.
        if (!menu) {
            finish();
            return;
        }
        setOpening({id, target, place, anchorRef: isOverflowMenu ? {current: contextMenuAnchor} : undefined, menu, callbacks, disabledOptions});
        setIsVisible(true);
        callbacks?.onShow?.();
    };

    const hide = ({callbacks}: HideContextMenuOptions = {}) => {
        // With no menu to wait for, the callback runs at once, so a caller can count on it whether
        // or not a menu was open.
        if (!life.current) {
            callbacks?.onHide?.();
            return;
        }
        if (callbacks?.onHide) {
            life.current.waiting.push(callbacks.onHide);
        }
        setIsVisible(false);
        transitionActionSheetState({type: Actions.CLOSE_POPOVER});
        if (!life.current.isOnScreen) {
            finish();
        }
    };

    // The browser's own menu stays away while this one is open, and another right click closes it.
    const onBrowserMenu = useEffectEvent((event: MouseEvent) => {
        event.preventDefault();
        // A contextmenu event from any other button is suppressed, but leaves the menu open.
        if (event.button === RIGHT_BUTTON) {
            hide();
        }
    });
    useEffect(() => {
        if (Platform.OS !== 'web' || !isVisible) {
            return;
        }
        const listener = (event: MouseEvent) => onBrowserMenu(event);
        // Listening in the capture phase gets the event before the handlers of the elements below,
        // even if one of them stops it. Removal needs the same flag to find this listener.
        document.addEventListener('contextmenu', listener, true);
        return () => document.removeEventListener('contextmenu', listener, true);
    }, [isVisible]);

    // There is no dependency list, so the handle is rebuilt after each render and carries the
    // current isVisible and the current functions.
    useImperativeHandle(contextMenuRef, () => ({
        instanceIDRef,
        isContextMenuOpening: isVisible,
        showContextMenu: show,
        hideContextMenu: hide,
        // The check for a missing id matters: with no menu open both sides would be undefined, and
        // the comparison would come out true.
        isActiveReportAction: (reportActionID) => !!reportActionID && life.current?.reportActionID === reportActionID,
        clearActiveReportAction: () => {
            if (life.current) {
                life.current.reportActionID = undefined;
            }
        },
        showDeleteModal,
        hideDeleteModal,
    }));

    const showAwaited = useEffectEvent(() => {
        const options = takeAwaitedMenu();
        if (options) {
            void show(options);
        }
    });
    // React attaches the imperative handle before it runs this effect, so contextMenuRef is
    // already filled when the waiting request is taken.
    useEffect(() => showAwaited(), []);

    const List = opening?.menu.ReportActionContextMenuList;
    // The key gives each opening a fresh list, with its own focus and its own kept entries.
    // Heights are reported only while the menu is visible, so a layout during closing does not
    // bring back the space that hide has just released.
    return (
        <>
            <PopoverWithMeasuredContent
                isVisible={isVisible}
                anchorRef={opening?.anchorRef}
                anchorPosition={opening?.place.position ?? CORNER}
                anchorAlignment={opening?.place.alignment}
                shouldSwitchPositionIfOverflow
                accessibilityLabel={translate('reportActionContextMenu.menu')}
                onPanelLayout={({nativeEvent}) => isVisible && reportHeight(nativeEvent.layout.height)}
                onClose={() => hide()}
                onModalHide={finish}
            >
                {!!opening && !!List && (
                    <List
                        key={opening.id}
                        target={opening.target}
                        disabledOptions={opening.disabledOptions}
                        isLeaving={!isVisible}
                        setIsEmojiPickerActive={opening.callbacks?.setIsEmojiPickerActive}
                    />
                )}
            </PopoverWithMeasuredContent>
            {deleteModal}
        </>
    );
}

export {/** @deprecated Nothing uses this. It stays because its name is agreed. */ ReportActionContextMenuPopover as ContextMenuPopover};
