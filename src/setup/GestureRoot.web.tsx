// The library of gestures is too large for the first script. In a browser, whatever uses it brings a root of its own.
export {View as GestureRoot} from 'react-native';
