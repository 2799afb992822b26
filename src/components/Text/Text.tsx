import {createContext, type KeyboardEventHandler, type MouseEventHandler, type ReactNode, type Ref, use} from 'react';
import {type StyleProp, StyleSheet, type TextInstance, type TextStyle, Text as ToolkitText, type TextProps as ToolkitTextProps} from 'react-native';
import {useStylesForChildren} from '@/hooks/useStylesForChildren';
import {useTheme} from '@/hooks/useTheme';
import {type FontFamilyKey, FontUtils, StyleVariables} from '@/styles';

const LINE_HEIGHT_RATIO = 1.34;

/** A text inside a text takes over the look around it, so only the outermost one sets the defaults. */
const IsInsideTextContext = createContext(false);

export const useIsInsideText = (): boolean => use(IsInsideTextContext);

export type TextProps = Omit<ToolkitTextProps, 'style' | 'children'> & {
    children?: ReactNode;
    style?: StyleProp<TextStyle>;
    fontSize?: number;
    color?: string;
    family?: FontFamilyKey;
    /** Target of a link text, for the browser's own link functions. */
    href?: string;
    onKeyDown?: KeyboardEventHandler;
    onMouseDown?: MouseEventHandler;
    /** Marks for other code of the page (`data-...`). */
    dataSet?: Readonly<Record<string, unknown>>;
    /** How recordings of a session treat the text. */
    fsClass?: string;
    ref?: Ref<TextInstance>;
};

/** All text of the app. */
export function Text({children, style, fontSize, color, family, ...props}: TextProps) {
    const theme = useTheme();
    const isInsideText = useIsInsideText();
    const inheritedStyle = useStylesForChildren();

    const defaults: TextStyle = isInsideText
        ? {}
        : {...FontUtils.fontFamily.platform.LEDGERRA_NEUE, color: theme.text, fontSize: StyleVariables.fontSizeNormal};
    const look: TextStyle =
        StyleSheet.flatten([
            defaults,
            family && FontUtils.fontFamily.platform[family],
            fontSize !== undefined && {fontSize},
            color !== undefined && {color},
            style,
            inheritedStyle,
        ]) ?? {};
    // Lines grow with the text unless a style says how high they are.
    const lineHeight = 'lineHeight' in look || look.fontSize === undefined ? look.lineHeight : Math.round(look.fontSize * LINE_HEIGHT_RATIO);

    const content = (
        <ToolkitText {...props} style={{...look, lineHeight}}>
            {children}
        </ToolkitText>
    );
    return isInsideText ? content : <IsInsideTextContext value>{content}</IsInsideTextContext>;
}
