import {type ReactNode, type Ref, useEffect} from 'react';
import {KeyboardAvoidingView, type StyleProp, View, type ViewInstance, type ViewStyle} from 'react-native';
import {useInputBlur} from '@/hooks/input/useInputBlur';
import {useInitialWindowDimensions} from '@/hooks/layout/useInitialWindowDimensions';
import {useKeyboardState} from '@/hooks/layout/useKeyboardState';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KeyboardAvoidingView as DraggableKeyboardAvoidingView} from '@/platform/keyboardMotion';
import {softKeyboard} from '@/platform/softKeyboard';

type ScreenWrapperContainerProps = {
    children: ReactNode;
    bottomContent?: ReactNode;
    testID: string;
    style?: StyleProp<ViewStyle>;
    /** Added to the height that the keyboard takes. */
    keyboardOffset: number;
    shouldEnableMaxHeight?: boolean;
    shouldEnableMinHeight?: boolean;
    shouldEnableKeyboardAvoidingView?: boolean;
    /** The screen has a list under which the keyboard can be dragged away, and the content goes along. */
    canDragKeyboard?: boolean;
    ref?: Ref<ViewInstance>;
};

/** The box of a screen: as high as it may be, and its content above the keyboard. */
export function ScreenWrapperContainer({
    children,
    bottomContent,
    testID,
    style,
    keyboardOffset,
    shouldEnableMaxHeight = false,
    shouldEnableMinHeight = false,
    shouldEnableKeyboardAvoidingView = true,
    canDragKeyboard = false,
    ref,
}: ScreenWrapperContainerProps) {
    const styles = useThemeStyles();
    const {windowHeight} = useWindowDimensions();
    const {initialHeight} = useInitialWindowDimensions();
    useRestoredPage();
    const AvoidingView = canDragKeyboard ? DraggableKeyboardAvoidingView : KeyboardAvoidingView;

    return (
        <View
            ref={ref}
            testID={testID}
            style={[
                styles.flex1,
                styles.appBG,
                styles.overflowHidden,
                shouldEnableMaxHeight && {maxHeight: windowHeight},
                shouldEnableMinHeight && {minHeight: initialHeight},
                style,
            ]}
        >
            <AvoidingView style={styles.flex1} behavior="padding" enabled={shouldEnableKeyboardAvoidingView} keyboardVerticalOffset={keyboardOffset}>
                {children}
            </AvoidingView>
            {bottomContent}
        </View>
    );
}

/** Puts the page back in its place once the keyboard of a field that was left has gone. */
function useRestoredPage(): void {
    const {isBlurred, setIsBlurred} = useInputBlur();
    const {isKeyboardShown} = useKeyboardState();
    useEffect(() => {
        if (isBlurred && !isKeyboardShown) {
            softKeyboard.restorePage();
            setIsBlurred(false);
        }
    }, [isBlurred, isKeyboardShown, setIsBlurred]);
}
