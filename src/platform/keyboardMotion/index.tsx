export {KeyboardProvider, useKeyboardHandler} from 'react-native-keyboard-controller';
