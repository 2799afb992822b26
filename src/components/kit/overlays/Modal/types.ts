import type {ReactNode} from 'react';
import type {LayoutChangeEvent, StyleProp, ViewStyle} from 'react-native';
import type {CONST} from '@/CONST';
import type {ValueOf} from '@/types';

export type ModalType = ValueOf<typeof CONST.MODAL.MODAL_TYPE>;

export type ModalAnimation = 'fadeIn' | 'fadeOut' | 'slideInUp' | 'slideOutDown' | 'slideInRight' | 'slideOutRight' | 'popIn' | 'popOut';

/** How far a popover's edges are from those of the window. */
export type PopoverAnchorPosition = {
    top?: number;
    right?: number;
    bottom?: number;
    left?: number;
};

export type ModalProps = {
    children?: ReactNode;
    /** Shown while true; when it turns false the modal leaves with its animation. */
    isVisible: boolean;
    type?: ModalType;
    /** The user wants the modal gone: backdrop, Escape or the way back. */
    onClose?: () => void;
    /** The modal has gone from the screen. Not called when the component that holds it is removed. */
    onModalHide?: () => void;
    /** In place of `onClose` for a press beside the modal. */
    onBackdropPress?: () => void;

    /** The way back (gesture, key or the browser's arrow) closes the modal and leaves the page as it is. Always so on phones. */
    shouldHandleNavigationBack?: boolean;
    /** A page change under the modal closes it. */
    shouldCloseWhenBrowserNavigationChanged?: boolean;
    shouldUseCustomBackdrop?: boolean;
    customBackdrop?: ReactNode;
    hasBackdrop?: boolean;

    animationIn?: ModalAnimation;
    animationOut?: ModalAnimation;
    animationInTiming?: number;
    animationOutTiming?: number;
    disableAnimation?: boolean;

    /** The layer of a modal always covers the whole window. */
    fullscreen?: boolean;
    popoverAnchorPosition?: PopoverAnchorPosition;
    /** For a panel of full height whose content does not keep clear of the device's lower bar itself. */
    enableEdgeToEdgeBottomSafeAreaPadding?: boolean;
    /** False: the modal is laid out but not shown yet, because it must be measured first. */
    isReadyToShow?: boolean;
    onPanelLayout?: (event: LayoutChangeEvent) => void;
    outerStyle?: StyleProp<ViewStyle>;
    innerContainerStyle?: StyleProp<ViewStyle>;

    /** A value of `CONST.MODAL.RESTORE_FOCUS_TYPE`. */
    restoreFocusType?: ValueOf<typeof CONST.MODAL.RESTORE_FOCUS_TYPE>;
    shouldEnableNewFocusManagement?: boolean;
    /** False: other parts of the app are not told that a modal is on screen. */
    shouldSetModalVisibility?: boolean;

    /** What a screen reader says when the modal opens. */
    accessibilityLabel?: string;
    role?: 'dialog' | 'alertdialog';
    testID?: string;
    forwardedFSClass?: string;
};
