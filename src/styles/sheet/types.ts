import type {ImageStyle, TextStyle, ViewStyle} from 'react-native';

/** What every family of the sheet is made of. `satisfies` keeps each entry's own shape, so a wrong use does not compile. */
export type NamedStyles = Record<string, ViewStyle | TextStyle | ImageStyle>;
