import {useMemo} from 'react';
import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {useIsInsideText} from '@/components/kit/basics/Text';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LinkPressContext} from './contexts';
import {DefaultRenderer} from './DefaultRenderer';
import {parseHTML} from './parseHTML';
import type {LinkPressHandler} from './types';

export type RenderHTMLProps = {
    html: string;
    /** Gets the presses on links, which then open nothing by themselves. */
    onLinkPress?: LinkPressHandler;
    /** The look of the text, over that of a message. */
    style?: StyleProp<TextStyle>;
};

/** Draws chat HTML, from whomever it comes. Inside a `Text` it takes that text's look, and leaves out what is not text. */
export function RenderHTML({html, onLinkPress, style}: RenderHTMLProps) {
    const styles = useThemeStyles();
    const isInsideText = useIsInsideText();
    const root = useMemo(() => parseHTML(html, isInsideText), [html, isInsideText]);
    return (
        <LinkPressContext value={onLinkPress}>
            <DefaultRenderer node={root} style={StyleSheet.flatten([isInsideText ? {} : styles.webViewStyles.baseFontStyle, style]) ?? {}} />
        </LinkPressContext>
    );
}
