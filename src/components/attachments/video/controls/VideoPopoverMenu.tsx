/*
 * Shows the items from the video menu context in a popover at a point given by the owner, who also
 * holds its visibility. Choosing an item and closing the menu both call the same hidePopover.
 */
import {CONST} from '@/CONST';
import {PopoverMenu} from '@/components/kit/menus/PopoverMenu';
import type {AnchorPosition} from '@/hooks/overlays/usePopoverPosition';
import {useVideoPopoverMenuContext} from '../contexts';

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL} = CONST.MODAL;
/**
 * The menu's bottom right corner sits on the anchor, so it opens upwards and to the left.
 */
const ABOVE_ITS_BUTTON = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: ANCHOR_ORIGIN_VERTICAL.BOTTOM};

type VideoPopoverMenuProps = {isPopoverVisible: boolean; hidePopover: () => void; anchorPosition: AnchorPosition};

export function VideoPopoverMenu({isPopoverVisible, hidePopover, anchorPosition}: VideoPopoverMenuProps) {
    const {menuItems} = useVideoPopoverMenuContext();
    return (
        <PopoverMenu
            isVisible={isPopoverVisible}
            menuItems={menuItems}
            anchorPosition={anchorPosition}
            anchorAlignment={ABOVE_ITS_BUTTON}
            shouldSwitchPositionIfOverflow
            shouldUseScrollView
            shouldShowSelectedItemCheck
            onClose={hidePopover}
            onItemSelected={hidePopover}
        />
    );
}
