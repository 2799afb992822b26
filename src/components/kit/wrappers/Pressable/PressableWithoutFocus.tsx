import {useRef} from 'react';
import type {PressableInstance} from 'react-native';
import {giveFocusAway} from '@/libs/ui/promisedFocus';
import {PressableWithoutFeedback} from './PressableWithoutFeedback';
import type {GenericPressableProps} from './types';

/** A control that gives the focus away again after a press, so that what it opens can take it. */
export function PressableWithoutFocus({onPress, ...props}: Omit<GenericPressableProps, 'ref'>) {
    const ref = useRef<PressableInstance>(null);
    return (
        <PressableWithoutFeedback
            {...props}
            ref={ref}
            onPress={(event) => {
                giveFocusAway(ref.current);
                return onPress?.(event);
            }}
        />
    );
}
