/*
 * Renders a list of rows, each inside a wrapper that shows its pending action and errors. One
 * execution lock is created for the whole list, so a running action disables all rows and not just
 * its own. `ListRow` adds the link menu: a secondary interaction finds the address first and then
 * opens the context menu, anchored to the row.
 */
import {useRef} from 'react';
import type {GestureResponderEvent, PressableInstance, StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import type {Messages} from '@/components/kit/status/DotIndicatorMessage';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {useSingleExecution} from '@/hooks/react/useSingleExecution';
import {showContextMenu} from '@/libs/ui/ReportActionContextMenu';
import type {PendingAction} from '@/types';
import {MenuItem} from './MenuItem';
import type {MenuItemProps} from './types';

export type MenuItemListEntry = MenuItemProps & {
    /**
     * Falls back to the title and then to the position. Two rows with the same title need keys of
     * their own, or React cannot tell them apart.
     */
    key?: string;
    /** An address that a long press offers to copy or open. */
    link?: string | (() => Promise<string>);
    pendingAction?: PendingAction | null;
    onPendingActionDismiss?: () => void;
    error?: Messages | null;
    shouldForceOpacity?: boolean;
};

/** A row that may carry a link. */
function ListRow({link, ref, ...props}: MenuItemProps & Pick<MenuItemListEntry, 'link'>) {
    const rowRef = useRef<PressableInstance>(null);
    const joinedRef = useMergedRefs(rowRef, ref);

    const openLinkMenu = async (event: GestureResponderEvent) => {
        // A string is used at once, while a function is called anew for each opening and awaited.
        // If its promise rejects, no menu opens.
        const selection = typeof link === 'function' ? await link() : (link ?? '');
        showContextMenu({type: CONST.CONTEXT_MENU_TYPES.LINK, event, selection, contextMenuAnchor: rowRef.current});
    };
    // Without a link the handler is undefined rather than empty, so `MenuItem` does not treat a
    // row that has no `onPress` either as a control.
    return <MenuItem {...props} ref={joinedRef} shouldBlockSelection={!!link} onSecondaryInteraction={link ? openLinkMenu : undefined} />;
}

export type MenuItemListProps = {
    menuItems?: readonly MenuItemListEntry[];
    /** While the action of one row runs, none can be pressed. */
    shouldUseSingleExecution?: boolean;
    wrapperStyle?: StyleProp<ViewStyle>;
    /** For rows without an icon of their own. */
    icon?: MenuItemProps['icon'];
    iconWidth?: number;
    iconHeight?: number;
};

export function MenuItemList({menuItems = [], shouldUseSingleExecution = false, wrapperStyle, icon, iconWidth, iconHeight}: MenuItemListProps) {
    const {isExecuting, singleExecution} = useSingleExecution();
    const isFocused = useIsScreenFocused();
    const styles = useThemeStyles();

    return menuItems.map((menuItem, index) => {
        // The fields taken out here serve the wrapper, the key and the link; what remains in
        // `props` goes to the row.
        const {key, link, pendingAction, onPendingActionDismiss, error, shouldForceOpacity, ...props} = menuItem;
        // The order around the spread matters. Props before it are defaults that an entry may
        // replace, such as `icon` or the two title lines; those after it are settled by the list.
        // An entry without `disabled` still becomes disabled while `isExecuting` is true.
        return (
            <OfflineWithFeedback
                key={key ?? props.title ?? index}
                pendingAction={pendingAction}
                onClose={onPendingActionDismiss}
                errors={error}
                shouldForceOpacity={shouldForceOpacity}
                errorRowStyles={[styles.ph5, styles.mt0, styles.mb2]}
            >
                <ListRow
                    wrapperStyle={wrapperStyle}
                    icon={icon}
                    iconWidth={iconWidth}
                    iconHeight={iconHeight}
                    // What fits one line in English may take two in other languages.
                    numberOfLinesTitle={2}
                    {...props}
                    link={link}
                    disabled={!!props.disabled || isExecuting}
                    onPress={shouldUseSingleExecution ? singleExecution(props.onPress) : props.onPress}
                    isFocused={isFocused}
                />
            </OfflineWithFeedback>
        );
    });
}
