import type {GestureResponderEvent} from 'react-native';
import type {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

/** The element that a menu opens from. */
export type ContextMenuAnchor = {measureInWindow?: (callback: (x: number, y: number, width: number, height: number) => void) => void} | null;

export type ShowContextMenuOptions = {
    type: ValueOf<typeof CONST.CONTEXT_MENU_TYPES>;
    event: GestureResponderEvent;
    /** The text that the menu is about. */
    selection: string;
    contextMenuAnchor: ContextMenuAnchor;
};

type ContextMenu = {
    showContextMenu: (options: ShowContextMenuOptions) => void;
    hideContextMenu: () => void;
};

/** Set by the one context menu of the app while it is mounted. */
export const contextMenuRef: {current: ContextMenu | null} = {current: null};

/** Opens the menu of a long press, in place of one that is open. */
export function showContextMenu(options: ShowContextMenuOptions): void {
    contextMenuRef.current?.hideContextMenu();
    contextMenuRef.current?.showContextMenu(options);
}
