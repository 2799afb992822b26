import {Platform, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';

type WebStyle = Readonly<Record<string, string | number>>;

/**
 * Styles that only a browser knows (cursors, grids, viewport heights). Phones get an empty style, because their
 * toolkit reports values that it cannot read.
 */
export function webStyle(style: WebStyle): TextStyle {
    // The web toolkit passes what the phone toolkit's types leave out on to the page.
    return Platform.OS === 'web' ? (style as TextStyle) : {};
}

/** A length in the browser's units, and what a phone understands in its place. */
export function platformLength<Native extends number | string | undefined>(web: string, native: Native): string | Native {
    return Platform.OS === 'web' ? web : native;
}

let boxNone: ViewStyle | undefined;

/** Lets presses through beside the children. A browser knows that only as a rule of a style sheet, and plain styles never become one. */
export function getBoxNoneStyle(): ViewStyle {
    boxNone ??= StyleSheet.create({boxNone: {pointerEvents: 'box-none'}}).boxNone;
    return boxNone;
}
