import type {ModalProps} from '@/components/kit/overlays/Modal';
import type {AnchorAlignment, AnchorPosition, AnchorRef} from '@/hooks/overlays/usePopoverPosition';

export type PopoverWithMeasuredContentProps = Omit<ModalProps, 'popoverAnchorPosition' | 'type'> & {
    anchorRef?: AnchorRef;
    anchorPosition: AnchorPosition;
    anchorAlignment?: AnchorAlignment;
    /** The size to expect before the content has been measured. */
    popoverDimensions?: {width: number; height: number};
    /** Without room on its side of the anchor the panel goes to the other side. */
    shouldSwitchPositionIfOverflow?: boolean;
    /** The panel covers its anchor: it opens from the anchor's upper edge. */
    shouldMeasureAnchorPositionFromTop?: boolean;
    /** The first measured size stays. */
    shouldSkipRemeasurement?: boolean;
    /** The panel gives way to other modals. */
    shouldDisplayBelowModals?: boolean;
};
