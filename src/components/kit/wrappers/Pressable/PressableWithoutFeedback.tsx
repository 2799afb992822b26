import {GenericPressable} from './GenericPressable';
import type {GenericPressableProps} from './types';

/** A control that shows a press in no way of its own. */
export function PressableWithoutFeedback(props: GenericPressableProps) {
    return <GenericPressable {...props} />;
}
