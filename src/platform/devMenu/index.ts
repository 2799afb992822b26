import {DevSettings} from 'react-native';

/** Adds an entry to the menu that a shake opens in a development build. Other builds have no such menu. */
export function addDevMenuEntry(title: string, onPress: () => void): void {
    DevSettings.addMenuItem(title, onPress);
}
