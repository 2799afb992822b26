export {BaseMiniContextMenuItem, type BaseMiniContextMenuItemProps} from './BaseMiniContextMenuItem';
export {ContextMenuItem, type ContextMenuItemHandle, type ContextMenuItemProps} from './ContextMenuItem';
