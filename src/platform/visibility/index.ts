import {AppState} from 'react-native';

/** Whether people can see the app, and whether it is what they are typing into. */
export const Visibility = {
    isVisible: (): boolean => AppState.currentState === 'active',
    hasFocus: (): boolean => true,
};
