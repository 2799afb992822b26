import {type ReactNode, use, useState} from 'react';
import {type FocusEvent, type StyleProp, View, type ViewStyle} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import {CONST} from '@/CONST';
import {clamp} from '@/common/NumberUtils';
import {isKeyboardFocus} from '@/components/kit/wrappers/Pressable';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {useKeyboardShortcut} from '@/hooks/input/useKeyboardShortcut';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const {ARROW_UP, ARROW_DOWN, ARROW_LEFT, ARROW_RIGHT} = CONST.KEYBOARD_SHORTCUTS;
const ACTIONS = [{name: 'increment'}, {name: 'decrement'}];

type DragAreaProps = {
    label: string;
    percentage: number;
    valueText?: string;
    /** The area's top is 1. */
    isUpright?: boolean;
    style: StyleProp<ViewStyle>;
    onBegin: () => void;
    /** Gets the touched point, from 0 to 1. */
    onMove: (share: number) => void;
    onEnd: () => void;
    onStep: (direction: 1 | -1) => void;
    children: ReactNode;
};

/** What the two sliders of a video have in common: a finger, the arrow keys and a screen reader move them. */
export function DragArea({label, percentage, valueText, isUpright = false, style, onBegin, onMove, onEnd, onStep, children}: DragAreaProps) {
    const styles = useThemeStyles();
    const canBeTabStop = use(TabStopContext);
    const [length, setLength] = useState(1);
    const [focus, setFocus] = useState<'keyboard' | 'pointer'>();

    // As shortcuts they come before those of the viewer, which would turn the page.
    const keys = {isActive: !!focus};
    useKeyboardShortcut(ARROW_RIGHT, () => onStep(1), keys);
    useKeyboardShortcut(ARROW_UP, () => onStep(1), keys);
    useKeyboardShortcut(ARROW_LEFT, () => onStep(-1), keys);
    useKeyboardShortcut(ARROW_DOWN, () => onStep(-1), keys);

    const touch = ({x, y}: {x: number; y: number}) => onMove(clamp(isUpright ? 1 - y / length : x / length, 0, 1));
    // It takes the touch at the first move, before a pager can. With no distance at all it would be active before the pager has begun, and not stop it.
    const drag = Gesture.Pan()
        .runOnJS(true)
        .minDistance(1)
        .onBegin((event) => {
            onBegin();
            touch(event);
        })
        .onChange((event) => touch(event))
        .onFinalize(() => onEnd());

    return (
        <GestureDetector gesture={drag}>
            <View
                accessible
                collapsable={false}
                tabIndex={canBeTabStop ? 0 : -1}
                role="slider"
                aria-label={label}
                aria-valuemin={0}
                aria-valuemax={100}
                aria-valuenow={Math.round(percentage)}
                aria-valuetext={valueText}
                accessibilityActions={ACTIONS}
                onAccessibilityAction={({nativeEvent}) => onStep(nativeEvent.actionName === 'increment' ? 1 : -1)}
                onFocus={(event: FocusEvent) => setFocus(isKeyboardFocus(event) ? 'keyboard' : 'pointer')}
                onBlur={() => setFocus(undefined)}
                onLayout={({nativeEvent: {layout}}) => setLength((isUpright ? layout.height : layout.width) || 1)}
                style={[style, focus === 'keyboard' ? styles.focusRing : styles.noOutline]}
            >
                {children}
            </View>
        </GestureDetector>
    );
}
