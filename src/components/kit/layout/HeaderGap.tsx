import type {StyleProp, ViewStyle} from 'react-native';

/** Room above a header for the buttons of a desktop window. Phones and browsers keep their own above the app. */
export function HeaderGap(_props: {styles?: StyleProp<ViewStyle>}) {
    return null;
}
