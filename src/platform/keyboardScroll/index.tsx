import {KeyboardAwareScrollView as PhoneScrollView} from 'react-native-keyboard-controller';
import type {KeyboardAwareScrollViewProps, Scroller} from './types';

/** Keeps the focused field above the keyboard. */
export function KeyboardAwareScrollView({ref, ...props}: KeyboardAwareScrollViewProps) {
    const handOn = (scroller: Scroller | null) => {
        if (typeof ref === 'function') {
            ref(scroller);
        } else if (ref) {
            ref.current = scroller;
        }
    };
    return <PhoneScrollView {...props} ref={handOn} />;
}
