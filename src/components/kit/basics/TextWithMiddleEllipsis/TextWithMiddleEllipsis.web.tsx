import {useRef, useState} from 'react';
import {type StyleProp, StyleSheet, type TextInstance, type TextStyle, View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {cutInMiddle} from './cutInMiddle';

export type TextWithMiddleEllipsisProps = {text: string; style?: StyleProp<TextStyle>; textStyle?: StyleProp<TextStyle>};

/** How wide a text would be in the type of an element. */
function createRuler(element: Element): (text: string) => number {
    const {fontStyle, fontWeight, fontSize, fontFamily} = getComputedStyle(element);
    const context = document.createElement('canvas').getContext('2d');
    if (!context) {
        return () => 0;
    }
    context.font = `${fontStyle} ${fontWeight} ${fontSize} ${fontFamily}`;
    return (text) => context.measureText(text).width;
}

/** Keeps the beginning and the end of a text. Browsers cut only at the end. */
export function TextWithMiddleEllipsis({text, style, textStyle}: TextWithMiddleEllipsisProps) {
    const styles = useThemeStyles();
    const wholeText = useRef<TextInstance>(null);
    const [cut, setCut] = useState({text, shownText: text});
    const look = [style, textStyle];

    const cutToRoom = (room: number) => {
        const element: unknown = wholeText.current;
        if (room > 0 && element instanceof Element) {
            setCut({text, shownText: cutInMiddle(text, Math.ceil(room), createRuler(element))});
        }
    };
    return (
        <View style={[styles.flexShrink1, styles.mnw0]}>
            {/* Unseen, but read aloud: it takes the place that the text would have, as far as there is room. */}
            <Text
                key={text}
                ref={wholeText}
                numberOfLines={1}
                onLayout={({nativeEvent}) => cutToRoom(nativeEvent.layout.width)}
                style={[look, styles.opacity0]}
            >
                {text}
            </Text>
            <Text aria-hidden numberOfLines={1} style={[look, StyleSheet.absoluteFill]}>
                {cut.text === text ? cut.shownText : text}
            </Text>
        </View>
    );
}
