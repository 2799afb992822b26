import type {StyleProp, TextStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';

export type TextWithTooltipProps = {
    text: string;
    style?: StyleProp<TextStyle>;
    numberOfLines?: number;
    /** Taken for the sake of the rows that pass it on; the text is shown as it is. */
    shouldShowTooltip?: boolean;
    testID?: string;
    /** How recordings of a session treat the text. */
    forwardedFSClass?: string;
};

/** One line of text that is cut where its place ends. */
export function TextWithTooltip({text, style, numberOfLines = 1, testID, forwardedFSClass}: TextWithTooltipProps) {
    return (
        <Text style={style} numberOfLines={numberOfLines} testID={testID} fsClass={forwardedFSClass}>
            {text}
        </Text>
    );
}
