import {type ComponentProps, useEffect, useRef} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, Platform, type ScrollViewProps} from 'react-native';
import Animated, {scrollTo, useAnimatedRef, useSharedValue} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {useKeyboardDismissibleFlatListValues} from '@/hooks/layout/useKeyboardDismissibleFlatListValues';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {useMergedRefs} from '@/hooks/react/useMergedRefs';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {KeyboardGestureArea, useKeyboardHandler} from '@/platform/keyboardMotion';
import type {ModalState} from '@/types';

const MODAL_OPTIONS = {selector: (modal: ModalState | undefined) => !!modal?.isVisible};

type ScrollerProps = ScrollViewProps & Pick<ComponentProps<typeof Animated.ScrollView>, 'ref'>;

/**
 * The scroll view of a chat. A finger that scrolls the messages takes the keyboard along, and when the keyboard comes or goes by itself, the messages above
 * it move as one with it. At its top the list stays where it is, and so it does under a sheet.
 */
function KeyboardAwareScroller({ref, ...props}: ScrollerProps) {
    const styles = useThemeStyles();
    const {keyboardOffset, scrollY, onScroll, setListBehavior} = useKeyboardDismissibleFlatListValues();
    const [isModalVisible = false] = useKorundWithSnapshot(KORUNDKEYS.MODAL, MODAL_OPTIONS);
    const scroller = useAnimatedRef<Animated.ScrollView>();
    const joinedRef = useMergedRefs(scroller, ref);
    const isFollowing = useSharedValue(false);
    const wasDragged = useSharedValue(false);

    // All lists share what the keyboard's provider knows of one, so only the chat in front tells it anything.
    const isInFront = useIsScreenFocused();
    const ownOffset = useRef(props.contentOffset?.y ?? 0);
    useEffect(() => {
        if (isInFront) {
            setListBehavior(CONST.LIST_BEHAVIOR.REGULAR);
            scrollY.set(ownOffset.current);
        }
    }, [isInFront, setListBehavior, scrollY]);

    useKeyboardHandler(
        {
            onStart: () => {
                'worklet';
                // Whoever has just let go of the keyboard may have given the messages a push, which goes on.
                isFollowing.set(isInFront && !isModalVisible && !wasDragged.get() && scrollY.get() > 0);
            },
            onInteractive: () => {
                'worklet';
                wasDragged.set(true);
            },
            onMove: ({height}) => {
                'worklet';
                if (isFollowing.get()) {
                    scrollTo(scroller, 0, Math.max(0, keyboardOffset.get() + height), false);
                }
            },
            onEnd: () => {
                'worklet';
                isFollowing.set(false);
                wasDragged.set(false);
            },
        },
        [isInFront, isModalVisible],
    );

    const noteScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
        ownOffset.current = event.nativeEvent.contentOffset.y;
        props.onScroll?.(event);
    };
    // The animation engine finds its handlers under any name, and the list has one of its own under the usual one.
    const frameHandler = isInFront ? {onScrollFrame: onScroll} : {};
    const scrollView = <Animated.ScrollView {...frameHandler} {...props} onScroll={noteScroll} ref={joinedRef} keyboardDismissMode="interactive" />;
    // iPhones know the gesture by themselves
    return Platform.OS === 'android' ? (
        <KeyboardGestureArea interpolator="ios" style={styles.flex1}>
            {scrollView}
        </KeyboardGestureArea>
    ) : (
        scrollView
    );
}

export const renderKeyboardAwareScroller = (props: ScrollerProps) => <KeyboardAwareScroller {...props} />;
