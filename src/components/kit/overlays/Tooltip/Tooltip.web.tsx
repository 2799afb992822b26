import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {OutsideText, Text} from '@/components/kit/basics/Text';
import {Portal} from '@/components/kit/wrappers/Portal';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {canUseTouchScreen} from '@/platform/touchScreen';
import {type Bounds, placeTooltip} from './placeTooltip';
import type {TooltipProps} from './Tooltip';

export type {TooltipProps} from './Tooltip';

const NO_BOX = {display: 'contents'} as const;
const CENTERED_ABOVE = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.CENTER, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM} as const;

const SHOW_DELAY_MS = 500;
/** Who moves on from one control to the next wants to read, not to wait again. */
const READING_ON_MS = 300;
let lastHiddenAt = Number.NEGATIVE_INFINITY;

/** The name of a control, for those who rest the pointer or the keyboard on it. */
export function Tooltip({text = '', children, shouldRender = true, ...placement}: TooltipProps) {
    const box = useRef<HTMLSpanElement>(null);
    const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
    const [target, setTarget] = useState<Bounds>();
    const [hasTouchScreen] = useState(canUseTouchScreen);
    // The box stays without a name too: a control that moves in or out of it would lose its focus and its state.
    const isWanted = shouldRender && !!text;

    useEffect(() => () => clearTimeout(timer.current), []);

    if (hasTouchScreen) {
        return children;
    }

    const show = () => {
        const rect = isWanted && box.current?.firstElementChild?.getBoundingClientRect();
        if (rect) {
            setTarget({x: rect.left, y: rect.top, width: rect.width, height: rect.height});
        }
    };
    const showSoon = () => {
        clearTimeout(timer.current);
        timer.current = setTimeout(show, Date.now() - lastHiddenAt < READING_ON_MS ? 0 : SHOW_DELAY_MS);
    };
    const hide = () => {
        clearTimeout(timer.current);
        if (target) {
            lastHiddenAt = Date.now();
            setTarget(undefined);
        }
    };

    return (
        // A copied sentence would break around a "div" in Firefox, even around one without a box.
        // biome-ignore lint/a11y/noStaticElementInteractions: the box only watches, the control inside is what people use
        <span
            ref={box}
            style={NO_BOX}
            onMouseEnter={showSoon}
            onMouseLeave={hide}
            onMouseDown={hide}
            onKeyDown={hide}
            onFocus={(event) => event.target.matches(':focus-visible') && showSoon()}
            onBlur={hide}
        >
            {children}
            {isWanted && !!target && (
                <OutsideText>
                    <TooltipBubble text={text} target={target} onOutdated={hide} {...placement} />
                </OutsideText>
            )}
        </span>
    );
}

type TooltipBubbleProps = Omit<TooltipProps, 'children' | 'shouldRender'> & {target: Bounds; onOutdated: () => void};

function TooltipBubble({text, target, onOutdated, shiftHorizontal, shiftVertical, shouldForceRenderingBelow, numberOfLines = 3}: TooltipBubbleProps) {
    const styles = useThemeStyles();
    const {windowWidth, windowHeight} = useWindowDimensions();
    const [size, setSize] = useState<{width: number; height: number}>();
    const outdated = useRef(onOutdated);

    useEffect(() => {
        outdated.current = onOutdated;
    }, [onOutdated]);
    useEffect(() => {
        const hide = () => outdated.current();
        const hideOnEscape = ({key}: KeyboardEvent) => key === 'Escape' && hide();
        // The control moves away from under its name.
        window.addEventListener('scroll', hide, {capture: true, passive: true});
        window.addEventListener('keydown', hideOnEscape, {capture: true});
        return () => {
            window.removeEventListener('scroll', hide, {capture: true});
            window.removeEventListener('keydown', hideOnEscape, {capture: true});
        };
    }, []);

    const place = placeTooltip({
        target,
        bubble: size ?? {width: 0, height: 0},
        window: {width: windowWidth, height: windowHeight},
        alignment: CENTERED_ABOVE,
        shiftHorizontal,
        shiftVertical,
        isForcedBelow: shouldForceRenderingBelow,
    });
    return (
        <Portal isAboveModals>
            <View
                aria-hidden
                testID="Tooltip"
                onLayout={({nativeEvent}) => setSize({width: nativeEvent.layout.width, height: nativeEvent.layout.height})}
                style={[styles.tooltipWrapper, {left: place.left, top: place.top, opacity: size ? 1 : 0}]}
            >
                <Text style={styles.tooltipText} numberOfLines={numberOfLines}>
                    {text}
                </Text>
            </View>
        </Portal>
    );
}
