/*
 * Lays the current page and its neighbours side by side and moves them with the finger. One shared
 * value holds the sideways position in pages, another the pull downwards, and two racing gestures
 * make sure that a touch changes only one of them. A completed swipe slides to its target and
 * reports the step through onTurn; the parent then passes the new page back, and swipedTo tells
 * the layout effect that no jump is needed.
 */
import {useLayoutEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {clamp, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {Attachment} from '../types';
import {CarouselItem} from './CarouselItem';

/** The direction in which a finger first goes this far decides what the whole touch does. */
const SCROLL_THRESHOLD = 10;
/** A flick counts as if the finger had gone on for so many seconds. */
const MOMENTUM = 0.15;
/**
 * The part of the width, momentum included, that a swipe has to exceed.
 */
const TURNING_SHARE = 0.25;
const CLOSING_DISTANCE = 140;
const SLIDE = {duration: 200};

type AttachmentCarouselPagerProps = {
    attachments: readonly Attachment[];
    page: number;
    isScrollEnabled: boolean;
    onTurn: (step: number) => void;
    onSwipeDown?: () => void;
};

/** Holds the page and its two neighbours, which load ahead. */
export function AttachmentCarouselPager({attachments, page, isScrollEnabled, onTurn, onSwipeDown}: AttachmentCarouselPagerProps) {
    const styles = useThemeStyles();
    const [width, setWidth] = useState(0);
    const lastPage = attachments.length - 1;
    /** In pages. */
    const position = useSharedValue(page);
    const drop = useSharedValue(0);
    const swipedTo = useSharedValue(page);

    // Only a swipe slides. After a key, or when an older message has come, the page is there at once.
    useLayoutEffect(() => {
        if (swipedTo.get() !== page) {
            swipedTo.set(page);
            position.set(page);
        }
    }, [page, position, swipedTo]);

    // Needs a measured width, because the handlers divide by it.
    const turning = Gesture.Pan()
        .enabled(isScrollEnabled && lastPage > 0 && width > 0)
        .maxPointers(1)
        .activeOffsetX([-SCROLL_THRESHOLD, SCROLL_THRESHOLD])
        .failOffsetY([-SCROLL_THRESHOLD, SCROLL_THRESHOLD])
        .onChange(({translationX}) => position.set(clamp(page - translationX / width, 0, lastPage)))
        .onEnd(({translationX, velocityX}, isFinished) => {
            // At a width of 400, a drag of -60 with a velocity of -400 gives 120 / 400 = 0.3,
            // which is enough to turn forwards.
            const share = -(translationX + velocityX * MOMENTUM) / width;
            // An interrupted touch goes back to its page. The sign limits even a hard flick to one
            // page, and the clamp holds it at the ends.
            const next = isFinished && Math.abs(share) > TURNING_SHARE ? clamp(page + Math.sign(share), 0, lastPage) : page;
            // Written before the parent hears of the turn; otherwise the layout effect would see a
            // foreign page and cut the slide short.
            swipedTo.set(next);
            position.set(withTiming(next, SLIDE));
            if (next !== page) {
                // Gesture callbacks run on the UI thread, so the parent's function has to be
                // scheduled on the other one.
                scheduleOnRN(onTurn, next - page);
            }
        });
    const closing = Gesture.Pan()
        .enabled(isScrollEnabled && !!onSwipeDown)
        .maxPointers(1)
        .activeOffsetY(SCROLL_THRESHOLD)
        .failOffsetX([-SCROLL_THRESHOLD, SCROLL_THRESHOLD])
        .onChange(({translationY}) => drop.set(Math.max(0, translationY)))
        .onEnd(({translationY, velocityY}, isFinished) => {
            // A pull of 80 with a velocity of 500 counts as 80 + 75 = 155 and closes.
            if (isFinished && onSwipeDown && translationY + velocityY * MOMENTUM > CLOSING_DISTANCE) {
                scheduleOnRN(onSwipeDown);
            } else {
                drop.set(withTiming(0, SLIDE));
            }
        });
    // Measured from the current page, so a new page does not jump in mid-slide: at position 2.4,
    // page 3 stands at 1 - 0.4 = 0.6 widths before the change and at 0 + 0.6 after it.
    const motion = useAnimatedStyle(() => ({transform: [{translateX: (page - position.get()) * width}, {translateY: drop.get()}]}));

    const first = Math.max(0, page - 1);
    return (
        <GestureDetector gesture={Gesture.Race(turning, closing)}>
            <View collapsable={false} style={[styles.flex1, styles.overflowHidden]} onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}>
                <Animated.View style={[styles.flex1, motion]}>
                    {attachments.slice(first, page + 2).map((attachment, place) => {
                        // On page 0 the slice begins with the page itself, at distance 0; on page
                        // 3 it begins with page 2, at distance -1.
                        const distance = first + place - page;
                        // Neither the Tab key nor a screen reader reaches a neighbour.
                        const reach = {inert: distance !== 0, 'aria-hidden': distance !== 0};
                        return (
                            <View
                                key={`${attachment.ownerID}-${attachment.attachmentID}-${attachment.source}`}
                                {...reach}
                                style={[StyleSheet.absoluteFill, {left: `${distance * 100}%`, right: `${distance * -100}%`}]}
                            >
                                <CarouselItem attachment={attachment} isFocused={distance === 0} />
                            </View>
                        );
                    })}
                </Animated.View>
            </View>
        </GestureDetector>
    );
}
