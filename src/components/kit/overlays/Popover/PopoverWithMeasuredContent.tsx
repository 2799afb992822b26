import {memo, startTransition, useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {Modal} from '@/components/kit/overlays/Modal';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {MeasuredContentPopover} from './MeasuredContentPopover';
import type {PopoverWithMeasuredContentProps} from './types';

function BasePopoverWithMeasuredContent(props: PopoverWithMeasuredContentProps) {
    // The narrow panel of a wide window has room beside it, so only the window counts.
    const {isSmallScreenWidth} = useResponsiveLayout();
    const [isReady, setIsReady] = useState(false);

    useEffect(() => {
        if (!isSmallScreenWidth) {
            // A screen may hold many popovers, and none of them is needed for its first picture.
            startTransition(() => setIsReady(true));
        }
    }, [isSmallScreenWidth]);

    if (isSmallScreenWidth) {
        const {anchorRef: _anchorRef, anchorPosition: _anchorPosition, anchorAlignment: _anchorAlignment, ...modalProps} = props;
        return <Modal {...modalProps} type={CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED} animationIn="slideInUp" animationOut="slideOutDown" />;
    }
    return isReady ? <MeasuredContentPopover {...props} /> : null;
}

const hasSameProps = (previous: object, next: object): boolean => {
    const previousEntries = Object.entries(previous);
    const nextValues = new Map(Object.entries(next));
    return (
        previousEntries.length === nextValues.size && previousEntries.every(([name, value]) => nextValues.has(name) && Object.is(nextValues.get(name), value))
    );
};

/** A panel beside its anchor, or a sheet at the bottom of a phone's screen. While it is closed nothing that changes around it costs anything. */
export const PopoverWithMeasuredContent = memo(
    BasePopoverWithMeasuredContent,
    (previous, next) => (previous.isVisible === false && next.isVisible === false) || hasSameProps(previous, next),
);
