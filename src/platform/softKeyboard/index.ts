import {Keyboard} from 'react-native';

type Listener = (height: number) => void;

/** The keyboard that the device draws over the app. Its height is 0 while it is closed. */
export const softKeyboard = {
    isVisible: (): boolean => Keyboard.isVisible(),

    dismiss: (): void => Keyboard.dismiss(),

    /** A phone moves its pages back by itself. */
    restorePage: (): void => {},

    subscribe(listener: Listener): () => void {
        const subscriptions = [
            Keyboard.addListener('keyboardDidShow', (event) => listener(event.endCoordinates.height)),
            Keyboard.addListener('keyboardDidHide', () => listener(0)),
        ];
        return () => {
            for (const subscription of subscriptions) {
                subscription.remove();
            }
        };
    },
};
