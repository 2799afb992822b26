import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {LayoutChangeEvent} from 'react-native';
import {CONST} from '@/CONST';
import {Modal} from '@/components/kit/overlays/Modal';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useReportPopoverHeight} from '@/hooks/overlays/useActionSheetState';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import {placePopover, WINDOW_MARGIN} from './placePopover';
import type {PopoverWithMeasuredContentProps} from './types';

const DEFAULT_ALIGNMENT: AnchorAlignment = {
    horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.RIGHT,
    vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP,
};
const OPEN_MS = 180;
const CLOSE_MS = 120;
const UNKNOWN_SIZE = {width: 0, height: 0};

/** A panel that floats beside its anchor. Its content says how large it is, and only then it shows itself. */
export function MeasuredContentPopover({
    anchorRef,
    anchorPosition,
    anchorAlignment = DEFAULT_ALIGNMENT,
    popoverDimensions = UNKNOWN_SIZE,
    shouldSwitchPositionIfOverflow = false,
    shouldMeasureAnchorPositionFromTop = false,
    shouldSkipRemeasurement = false,
    shouldDisplayBelowModals: _shouldDisplayBelowModals,
    isVisible,
    innerContainerStyle,
    children,
    ...props
}: PopoverWithMeasuredContentProps) {
    const {windowWidth, windowHeight} = useWindowDimensions();
    const reportHeight = useReportPopoverHeight();
    const [size, setSize] = useState(popoverDimensions);
    const [isMeasured, setIsMeasured] = useState(popoverDimensions.width > 0 && popoverDimensions.height > 0);
    const [anchorHeight, setAnchorHeight] = useState(0);

    useEffect(() => {
        if (isVisible) {
            anchorRef?.current?.measureInWindow?.((_x, _y, _width, height) => setAnchorHeight(height));
        }
    }, [isVisible, anchorRef]);

    // The anchor moves with the window, and nobody says where to. A keyboard that rises only makes it lower.
    const widthWhenOpened = useRef<number>(undefined);
    const closeWhenMoved = useEffectEvent(() => props.onClose?.());
    useEffect(() => {
        if (!isVisible) {
            widthWhenOpened.current = undefined;
            return;
        }
        widthWhenOpened.current ??= windowWidth;
        if (widthWhenOpened.current !== windowWidth) {
            closeWhenMoved();
        }
    }, [isVisible, windowWidth]);

    const onLayout = ({nativeEvent}: LayoutChangeEvent) => {
        const {width, height} = nativeEvent.layout;
        if (!(shouldSkipRemeasurement && isMeasured)) {
            setSize((previous) => ({width: width || previous.width, height: height || previous.height}));
        }
        setIsMeasured(true);
        reportHeight(height);
    };

    const position = shouldMeasureAnchorPositionFromTop
        ? {...anchorPosition, vertical: anchorPosition.vertical - anchorHeight - CONST.MODAL.POPOVER_MENU_PADDING}
        : anchorPosition;
    const place = placePopover({
        position,
        alignment: anchorAlignment,
        size,
        window: {width: windowWidth, height: windowHeight},
        anchorHeight,
        shouldSwitchSides: shouldSwitchPositionIfOverflow,
    });

    // The panel grows out of the corner that stands at its anchor.
    const isAboveAnchor = place.top + size.height / 2 < position.vertical;
    const growsFrom = `${anchorAlignment.horizontal} ${isAboveAnchor ? 'bottom' : 'top'}`;

    return (
        <Modal
            {...props}
            isVisible={isVisible}
            type={CONST.MODAL.MODAL_TYPE.POPOVER}
            popoverAnchorPosition={place}
            isReadyToShow={isMeasured}
            onPanelLayout={onLayout}
            // A menu answers a press, so it must not keep people waiting.
            animationInTiming={OPEN_MS}
            animationOutTiming={CLOSE_MS}
            innerContainerStyle={[
                {transformOrigin: growsFrom, maxHeight: windowHeight - 2 * WINDOW_MARGIN, maxWidth: windowWidth - 2 * WINDOW_MARGIN},
                innerContainerStyle,
            ]}
        >
            {children}
        </Modal>
    );
}
