import type {GestureResponderEvent, StyleProp, ViewStyle} from 'react-native';
import type {MenuItemProps} from '@/components/kit/menus/MenuItem';
import type {AnchorAlignment, AnchorPosition, AnchorRef} from '@/hooks/overlays/usePopoverPosition';
import type {ImageAsset, LazyLedgerraIconName} from '@/styles';
import type {PendingAction} from '@/types';

export type PopoverMenuItem = Omit<MenuItemProps, 'icon' | 'title'> & {
    text: string;
    /** An icon, or the name of one that is loaded when the menu needs it. */
    icon?: ImageAsset | LazyLedgerraIconName;
    rightIcon?: ImageAsset;
    onSelected?: () => void;
    /** Shown in place of this list when the item is chosen. */
    subMenuItems?: readonly PopoverMenuItem[];
    /** Title of the way back inside the sub-menu. */
    backButtonText?: string;
    /** The action waits until the menu has gone from the screen. */
    shouldCallAfterModalHide?: boolean;
    /** With that, every other modal is closed first too. */
    shouldCloseAllModals?: boolean;
    /** False: the menu stays open. */
    shouldCloseModalOnSelect?: boolean;
    pendingAction?: PendingAction | null;
    key?: string;
    testID?: string;
};

export type PopoverMenuProps = {
    menuItems: readonly PopoverMenuItem[];
    isVisible: boolean;
    onClose: () => void;
    /** Runs before the item's own action, and closes the menu. Without it the menu closes itself. */
    onItemSelected?: (selectedItem: PopoverMenuItem, index: number, event?: GestureResponderEvent) => void;
    onModalHide?: () => void;
    /** Stands above the items. */
    headerText?: string;
    anchorPosition: AnchorPosition;
    anchorRef?: AnchorRef;
    anchorAlignment?: AnchorAlignment;
    shouldSwitchPositionIfOverflow?: boolean;
    shouldUseScrollView?: boolean;
    /** The menu keeps the padding of its frame. */
    shouldUseModalPaddingStyle?: boolean;
    containerStyles?: StyleProp<ViewStyle>;
    innerContainerStyle?: StyleProp<ViewStyle>;
    scrollContainerStyle?: StyleProp<ViewStyle>;
    /** Actions wait for the menu in every browser alike. */
    shouldAvoidSafariException?: boolean;
    shouldShowSelectedItemCheck?: boolean;
    /** A row that gets the focus becomes the focused one. */
    shouldUpdateFocusedIndex?: boolean;
    restoreFocusType?: 'default' | 'delete' | 'preserve';
    accessibilityLabel?: string;
    testID?: string;
};
