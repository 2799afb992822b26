export {isKeyboardFocus} from './isKeyboardFocus';
export {PressableWithDelayToggle, type PressableWithDelayToggleProps} from './PressableWithDelayToggle';
export {PressableWithFeedback, type PressableWithFeedbackProps} from './PressableWithFeedback';
export {PressableWithoutFeedback} from './PressableWithoutFeedback';
export {PressableWithoutFocus} from './PressableWithoutFocus';
export {PressableWithSecondaryInteraction} from './PressableWithSecondaryInteraction';
export type {GenericPressableProps, PressableState, PressHandler} from './types';
