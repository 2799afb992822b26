import type {ReactNode} from 'react';
import type {KeyboardProvider as PhoneKeyboardProvider, useKeyboardHandler as usePhoneKeyboardHandler} from 'react-native-keyboard-controller';

export {KeyboardAvoidingView} from 'react-native';

type KeyboardProviderProps = Omit<Parameters<typeof PhoneKeyboardProvider>[0], 'children'> & {children: ReactNode};

/** Browsers don't tell how their keyboard moves, so there is nothing to follow. */
export const KeyboardProvider = ({children}: KeyboardProviderProps) => children;

export const useKeyboardHandler: typeof usePhoneKeyboardHandler = () => {};
