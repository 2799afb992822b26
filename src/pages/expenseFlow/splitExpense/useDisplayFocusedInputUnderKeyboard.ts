import {type ComponentRef, useRef, useState} from 'react';
import {Dimensions, Keyboard, Platform, type View} from 'react-native';
import {useSafeAreaInsets} from '@/hooks/layout/useSafeAreaInsets';

const MARGIN_FROM_INPUT_IOS = 28;
const MARGIN_FROM_INPUT_ANDROID = 20;
const FOOTER_BOTTOM_MARGIN = 20;

/** How far above the keyboard a focused field of a list has to stay. It is measured without the keyboard, so it keeps still while that moves. */
export function useDisplayFocusedInputUnderKeyboard() {
    const viewRef = useRef<ComponentRef<typeof View>>(null);
    const footerRef = useRef<ComponentRef<typeof View>>(null);
    const {top, bottom} = useSafeAreaInsets();
    const [windowHeight] = useState(() => Dimensions.get('window').height);
    const [bottomOffset, setBottomOffset] = useState(0);

    const scrollToFocusedInput = () =>
        viewRef.current?.measureInWindow((_x, _y, _width, viewHeight) =>
            footerRef.current?.measureInWindow((_footerX, _footerY, _footerWidth, footerHeight) => {
                const margin = Platform.OS === 'ios' ? MARGIN_FROM_INPUT_IOS : MARGIN_FROM_INPUT_ANDROID;
                if (!Keyboard.isVisible()) {
                    setBottomOffset(windowHeight - top - bottom - viewHeight + footerHeight + margin + FOOTER_BOTTOM_MARGIN);
                }
            }),
        );

    return {viewRef, footerRef, bottomOffset, scrollToFocusedInput};
}
