import {CONST} from '@/CONST';
import {Modal, type ModalProps, type PopoverAnchorPosition} from '@/components/kit/overlays/Modal';

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export type PopoverProps = ModalProps & {
    anchorPosition?: PopoverAnchorPosition;
    /** Opens from the side bar of a window of medium width. */
    fromSidebarMediumScreen?: boolean;
};

/**
 * A sheet from the bottom of the screen or, from the side bar, a panel at a given place.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function Popover({
    anchorPosition = {},
    fromSidebarMediumScreen = false,
    animationIn: _animationIn,
    animationOut: _animationOut,
    popoverAnchorPosition: _popoverAnchorPosition,
    disableAnimation: _disableAnimation,
    ...props
}: PopoverProps) {
    return (
        <Modal
            type={fromSidebarMediumScreen ? CONST.MODAL.MODAL_TYPE.POPOVER : CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED}
            popoverAnchorPosition={fromSidebarMediumScreen ? anchorPosition : undefined}
            {...props}
            fullscreen
            animationIn="slideInUp"
            animationOut="slideOutDown"
        />
    );
}
