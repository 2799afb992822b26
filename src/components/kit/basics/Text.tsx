import {createContext, type KeyboardEventHandler, type MouseEventHandler, type ReactNode, type Ref, use} from 'react';
import {Platform, type StyleProp, StyleSheet, type TextInstance, type TextStyle, Text as ToolkitText, type TextProps as ToolkitTextProps} from 'react-native';
import {useStylesForChildren} from '@/hooks/look/useStylesForChildren';
import {useTheme} from '@/hooks/look/useTheme';
import {type FontFamilyKey, FontUtils, StyleVariables, webStyle} from '@/styles';

const LINE_HEIGHT_RATIO = 1.34;

/** A text inside a text takes over the look around it, so only the outermost one sets the defaults. */
const IsInsideTextContext = createContext(false);

export const useIsInsideText = (): boolean => use(IsInsideTextContext);

/** Around what belongs to a text and is drawn somewhere else, such as the tooltip of a link. It has no look around it to take over. */
export function OutsideText({children}: {children: ReactNode}) {
    return <IsInsideTextContext value={false}>{children}</IsInsideTextContext>;
}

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

/** Enough for the ending of a file's name. */
const KEPT_CHARACTERS = 8;
const LINE = webStyle({display: 'inline-flex', maxWidth: '100%', whiteSpace: 'pre'});
const BEGINNING = webStyle({overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'pre'});
const END = webStyle({flexShrink: 0, whiteSpace: 'pre'});

/** Browsers cut a text only at its end, so the end stands apart. */
function keepEnd(text: string): ReactNode {
    const characters = [...text];
    return (
        <ToolkitText style={LINE}>
            <ToolkitText style={BEGINNING}>{characters.slice(0, -KEPT_CHARACTERS).join('')}</ToolkitText>
            <ToolkitText style={END}>{characters.slice(-KEPT_CHARACTERS).join('')}</ToolkitText>
        </ToolkitText>
    );
}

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

    const isCutInMiddle = Platform.OS === 'web' && props.ellipsizeMode === 'middle' && props.numberOfLines === 1 && typeof children === 'string';
    const content = (
        <ToolkitText {...props} style={{...look, lineHeight}}>
            {isCutInMiddle ? keepEnd(children) : children}
        </ToolkitText>
    );
    return isInsideText ? content : <IsInsideTextContext value>{content}</IsInsideTextContext>;
}
