import type {ReactNode} from 'react';
import type {GestureResponderEvent, TextStyle} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {FontUtils} from '@/styles';

const {LEDGERRA_NEUE, LEDGERRA_NEUE_MEDIUM} = FontUtils.fontFamily.platform;

const hasRegularFont = (style: TextStyle) =>
    (['fontFamily', 'fontWeight', 'fontStyle'] as const).every((name) => !style[name] || style[name] === LEDGERRA_NEUE[name]);

type MentionProps = {
    /** The mention means the reader, or the chat that is being read. */
    isHighlighted: boolean;
    style: TextStyle;
    /** The page that it leads to, for the browser's own link functions. */
    route?: string;
    onPress?: () => void;
    onLongPress?: (event: GestureResponderEvent) => void;
    children: ReactNode;
};

/** The tinted look that all mentions share. */
export function Mention({isHighlighted, style, route, onPress, onLongPress, children}: MentionProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const look = [
        {textDecorationLine: 'none'} as const,
        style,
        // The tint alone would not tell everybody that it is a mention.
        hasRegularFont(style) && LEDGERRA_NEUE_MEDIUM,
        StyleUtils.getMentionStyle(isHighlighted),
        {color: StyleUtils.getMentionTextColor(isHighlighted)},
        styles.breakWord,
        styles.textWrap,
    ];
    return onPress ? (
        <TextLink href={route && `/${route}`} style={look} onPress={onPress} onLongPress={onLongPress}>
            {children}
        </TextLink>
    ) : (
        <Text style={look}>{children}</Text>
    );
}
