import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {ModalState} from '@/types';
import {Tooltip, type TooltipProps} from './Tooltip';

const HAS_POPOVER = {selector: (state: ModalState | undefined) => !!state?.isVisible && !!state.isPopover};

/**
 * The name of a button that opens a popover. It keeps out of the popover's way.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function PopoverAnchorTooltip({shouldRender = true, ...props}: TooltipProps) {
    const [isPopoverOpen = false] = useKorundWithSnapshot(KORUNDKEYS.MODAL, HAS_POPOVER);
    return <Tooltip {...props} shouldRender={shouldRender && !isPopoverOpen} />;
}
