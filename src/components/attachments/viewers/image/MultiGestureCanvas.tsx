/*
 * Wraps a picture in a zoomable view and keeps the surrounding pager informed, so that a drag
 * moves either the picture or the pages. The live scale is written to a shared value on each
 * update; only a crossing of the threshold reaches React, through `report`, which sets the local
 * state and tells the pager. Taps and keys drive the zoom view through its ref.
 */
import {type ReactNode, use, useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {useAnimatedReaction, useSharedValue} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {ResumableZoom, type ResumableZoomRefType} from 'react-native-zoom-toolkit';
import {AttachmentPagerContext} from '@/hooks/attachments/AttachmentPagerContext';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {webStyle} from '@/styles';
import {useZoomKeys} from '../useZoomKeys';

/** Far enough to read a long receipt. */
export const DEFAULT_ZOOM_RANGE = {min: 1, max: 10};
const TAP_SCALE = 3;
/** A pinch seldom ends at exactly 1. */
const LEAST_ZOOM = 1.01;
/**
 * A finger that moves farther than this is no tap, which leaves the movement to swipes and drags.
 */
const TAP_SLACK = 10;

type Point = {x: number; y: number};

/** Zooms what it holds: by a pinch, a double tap, a click, or plus and minus. */
export function MultiGestureCanvas({isFocused, children}: {isFocused: boolean; children: ReactNode}) {
    const styles = useThemeStyles();
    const pager = use(AttachmentPagerContext);
    const canvas = useRef<ResumableZoomRefType>(null);
    // Follows the zoom on the UI thread. Kept out of React state, or each frame of a pinch would
    // render again.
    const scale = useSharedValue(1);
    const [isZoomed, setIsZoomed] = useState(false);

    // The pager hears from the focused page only, and gets exactly 1 for an unzoomed picture, even
    // if the true scale is 1.005.
    const report = useStableCallback((isNowZoomed: boolean, newScale: number) => {
        setIsZoomed(isNowZoomed);
        if (isFocused) {
            pager?.onScaleChanged(isNowZoomed ? newScale : 1);
        }
    });
    // Watches a boolean and not the number, so a pinch from 2 to 5 reports nothing new.
    useAnimatedReaction(
        () => scale.get() > LEAST_ZOOM,
        (isNow, was) => {
            // On the first run `was` is null, and there is no change to report yet.
            if (was !== null && isNow !== was) {
                // The reaction runs on the UI thread, while `report` sets React state and so must
                // be scheduled on the JS thread.
                scheduleOnRN(report, isNow, scale.get());
            }
        },
    );
    useEffect(() => {
        if (!isFocused) {
            // Without animation, since the page has already been left.
            canvas.current?.reset(false);
        }
    }, [isFocused]);

    // The factor applies to the current scale: at 2, a factor of 1.5 asks for 3.
    useZoomKeys((factor) => canvas.current?.zoom(canvas.current.getState().scale * factor), isFocused);

    /** What lies under the finger stays there. Told before the picture moves, or a swipe right after it would still belong to the zoomed picture. */
    const toggleZoom = useStableCallback(({x, y}: Point) => {
        if (!canvas.current) {
            return;
        }
        report(!isZoomed, TAP_SCALE);
        // Still the value from before the report above, as state changes only with the next
        // render.
        if (isZoomed) {
            canvas.current.reset();
            return;
        }
        const {width, height} = canvas.current.getState().containerSize;
        // The shift makes up for how far the point moves away from the centre. In a container 400
        // wide, a tap at x = 100 lies 100 left of the centre; tripled that is 300, and a shift of
        // (200 - 100) * 2 = 200 brings it back to 100.
        const growth = TAP_SCALE - 1;
        canvas.current.setTransformState({scale: TAP_SCALE, translateX: (width / 2 - x) * growth, translateY: (height / 2 - y) * growth});
    });
    // The handlers touch refs and React state, hence runOnJS.
    const onTap = (count: number, handle: (point: Point) => void) => Gesture.Tap().numberOfTaps(count).maxDistance(TAP_SLACK).runOnJS(true).onStart(handle);
    // On a touch screen a single tap belongs to the pager, and Exclusive makes it wait until a
    // double tap is ruled out. With a mouse there is nothing to wait for, and one click zooms.
    const taps = canUseTouchScreen()
        ? Gesture.Exclusive(
              onTap(2, toggleZoom),
              onTap(1, () => pager?.onTap()),
          )
        : onTap(1, toggleZoom);

    return (
        <GestureDetector gesture={taps}>
            <View collapsable={false} style={[styles.flex1, styles.overflowHidden, webStyle({cursor: isZoomed ? 'zoom-out' : 'zoom-in'})]}>
                <ResumableZoom
                    ref={canvas}
                    minScale={DEFAULT_ZOOM_RANGE.min}
                    maxScale={DEFAULT_ZOOM_RANGE.max}
                    extendGestures
                    tapsEnabled={false}
                    // Until then a drag belongs to the pager.
                    panEnabled={isZoomed}
                    onUpdate={(state) => {
                        'worklet';
                        scale.set(state.scale);
                    }}
                >
                    {children}
                </ResumableZoom>
            </View>
        </GestureDetector>
    );
}
