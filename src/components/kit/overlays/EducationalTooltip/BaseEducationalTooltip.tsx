/*
 * Shows a bubble at a control once the control is laid out, the window is not being resized and
 * the tooltip is wanted. The control's layout event supplies the element to measure, and
 * `GenericTooltip` supplies the handles that move, show and hide the bubble; both are kept in
 * refs, since a change of them needs no render. One effect shows or hides after a change of state,
 * another reacts to scrolling if asked to, and later layouts only move the bubble.
 */
import {cloneElement, memo, type ReactElement, useCallback, useEffect, useEffectEvent, useRef, useState} from 'react';
import {DeviceEventEmitter, type LayoutChangeEvent} from 'react-native';
import {CONST} from '@/CONST';
import {useIsResizing} from '@/hooks/layout/useIsResizing';
import {useSafeAreaInsets} from '@/hooks/layout/useSafeAreaInsets';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import type {MeasurableElement} from '@/hooks/overlays/usePopoverPosition';
import {GenericTooltip, type GenericTooltipProps, type TooltipHandles} from './GenericTooltip';
import {isInSight} from './isInSight';
import {getTooltipCoordinates, measureTooltipCoordinate} from './measureTooltip';

export type EducationalTooltipProps = Omit<GenericTooltipProps, 'children'> & {
    /** The control. It must take `onLayout`. */
    children: ReactElement;
    shouldRender: boolean;
    shouldHideOnNavigate?: boolean;
    shouldHideOnScroll?: boolean;
    /** Two tooltips under one name are the same tooltip. */
    uniqueID?: string;
};

type LayoutHandler = (event: LayoutChangeEvent) => void;

/**
 * The order of the checks matters: `in` throws on a number or other primitive, and `typeof null`
 * is also 'object'.
 */
const isMeasurable = (target: unknown): target is MeasurableElement => typeof target === 'object' && target !== null && 'measureInWindow' in target;

/** Not every toolkit puts the element in the same place of the event. */
function getLaidOutElement(event: LayoutChangeEvent): MeasurableElement | undefined {
    const target = 'target' in event.nativeEvent ? event.nativeEvent.target : undefined;
    // Gives undefined when neither place holds something measurable; the callers then skip
    // measuring.
    return [event.target, target].find(isMeasurable);
}

function TooltipAtAnchor({children, shouldRender, shouldHideOnNavigate = true, shouldHideOnScroll = false, uniqueID, ...props}: EducationalTooltipProps) {
    const {windowWidth, windowHeight} = useWindowDimensions();
    const insets = useSafeAreaInsets();
    const isResizing = useIsResizing();
    const isScreenFocused = useIsScreenFocused();
    const [isLaidOut, setIsLaidOut] = useState(false);
    const handles = useRef<TooltipHandles>(undefined);
    const anchor = useRef<MeasurableElement>(undefined);

    // With the defaults, losing the screen's focus turns this false and hides the bubble; with
    // `shouldHideOnNavigate` off, only `shouldRender` counts.
    const isWanted = shouldRender && (isScreenFocused || !shouldHideOnNavigate);

    useEffect(() => {
        // Positions measured during a resize would soon be stale. When `isResizing` turns false
        // the effect runs again and measures anew.
        if (!isLaidOut || isResizing) {
            return;
        }
        if (!isWanted) {
            handles.current?.hideTooltip();
            return;
        }
        // The refs are read when the timer fires, not when it is set, so the element of the latest
        // layout is measured.
        const timer = setTimeout(() => {
            if (anchor.current && handles.current) {
                measureTooltipCoordinate(anchor.current, handles.current.updateTargetBounds, handles.current.showTooltip);
            }
        }, CONST.TOOLTIP_ANIMATION_DURATION);
        // Also runs when a dependency changes, so a tooltip that stops being wanted during the
        // delay is not shown by an old timer.
        return () => clearTimeout(timer);
    }, [isLaidOut, isResizing, isWanted]);

    // As an effect event it sees the window size, insets and flags of the latest render, while the
    // scroll subscription that calls it need not be renewed for them.
    const checkVisibility = useEffectEvent(() => {
        const tooltip = handles.current;
        if (!anchor.current || !tooltip || isResizing || !isWanted) {
            return;
        }
        getTooltipCoordinates(anchor.current, (bounds) => {
            // The bounds are set before showing, so the bubble comes back at the place the control
            // has scrolled to and not at its old one.
            tooltip.updateTargetBounds(bounds);
            if (isInSight(bounds, {width: windowWidth, height: windowHeight}, insets)) {
                tooltip.showTooltip();
            } else {
                tooltip.hideTooltip();
            }
        });
    });

    useEffect(() => {
        if (!shouldHideOnScroll) {
            return;
        }
        // The listener does not ask which list is scrolling: the event's `true` hides the bubble,
        // and its `false` brings it back if the control is still in sight.
        const subscription = DeviceEventEmitter.addListener(CONST.EVENTS.SCROLLING, (isScrolling: boolean) => {
            if (isScrolling) {
                handles.current?.hideTooltip();
            } else {
                checkVisibility();
            }
        });
        return () => subscription.remove();
    }, [shouldHideOnScroll]);

    // `cloneElement` replaces the control's `onLayout`, so its own handler is kept here and called
    // at the end of ours.
    const ownLayoutHandler = (children.props as {onLayout?: LayoutHandler}).onLayout;
    const onLayout = useCallback<LayoutHandler>(
        (event) => {
            anchor.current = getLaidOutElement(event);
            // Setting true again changes nothing, so only the first layout starts the showing
            // effect; later ones rely on the bounds update below.
            setIsLaidOut(true);
            if (anchor.current && handles.current) {
                // A bubble that is shown already follows its control.
                getTooltipCoordinates(anchor.current, handles.current.updateTargetBounds);
            }
            ownLayoutHandler?.(event);
        },
        [ownLayoutHandler],
    );

    const renderAnchor = useCallback(
        (tooltipHandles: TooltipHandles) => {
            // `GenericTooltip` calls this while rendering, so the handles are there before an
            // effect or a layout event needs them.
            handles.current = tooltipHandles;
            return cloneElement(children as ReactElement<{onLayout?: LayoutHandler}>, {onLayout});
        },
        [children, onLayout],
    );

    // A new `uniqueID` mounts the tooltip afresh, together with the control inside it, and so
    // starts hidden and without bounds.
    return (
        <GenericTooltip key={uniqueID} {...props}>
            {renderAnchor}
        </GenericTooltip>
    );
}

/** Ties a tooltip to its control: waits until the control has its place, and lets the tooltip go when the control leaves the screen. */
export const BaseEducationalTooltip = memo(TooltipAtAnchor);
