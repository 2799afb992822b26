/** A browser has its own tools, and the app's open by a key. */
export function addDevMenuEntry(_title: string, _onPress: () => void): void {}
