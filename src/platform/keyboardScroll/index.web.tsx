import {ScrollView} from 'react-native';
import type {KeyboardAwareScrollViewProps} from './types';

/** A browser brings the focused field into view by itself. */
export function KeyboardAwareScrollView({bottomOffset, ...props}: KeyboardAwareScrollViewProps) {
    return <ScrollView {...props} />;
}
