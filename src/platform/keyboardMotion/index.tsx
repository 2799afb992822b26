/** `KeyboardAvoidingView` here also goes along while a finger drags the keyboard. The toolkit's own hears only of where the keyboard ends. */
export {KeyboardAvoidingView, KeyboardGestureArea, KeyboardProvider, useKeyboardHandler} from 'react-native-keyboard-controller';
