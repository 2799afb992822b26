/*
 * Draws code inside a line and code as a block of its own. Both take the plain text of the node,
 * so markup inside the code is not drawn as such. The place of the element in its message decides
 * the font size of the one and the frame and margins of the other.
 */
import {View} from 'react-native';
import {getNodeText, isChildOfH1, isChildOfTaskTitle, type RendererProps, splitIntoParts} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {webStyle} from '@/styles';

/**
 * Keeps spaces and line breaks as written and stops the browser from wrapping, without which there
 * would be nothing to scroll.
 */
const UNBROKEN_LINES = webStyle({whiteSpace: 'pre'});

export function CodeRenderer({node, style}: RendererProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const fontSize = StyleUtils.getCodeFontSize(isChildOfH1(node), isChildOfTaskTitle(node));
    return <Text style={[styles.webViewStyles.inlineCode, style, {fontSize}]}>{getNodeText(node)}</Text>;
}

/** Long lines are not broken: the block scrolls sideways. */
export function PreRenderer({node, style}: RendererProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const showMenu = useMessageMenu();
    // One line break is dropped at each end, and the g flag lets both go. Further empty lines
    // belong to the code: "\n\na\n" becomes "\na".
    const code = getNodeText(node).replace(/^\n|\n$/g, '');

    // A task's title gets neither frame, scrolling nor menu.
    if (isChildOfTaskTitle(node)) {
        return <Text style={styles.taskTitleMenuItem}>{code}</Text>;
    }
    // The last part of its parent has no margin below, so that the message does not end in a gap.
    const isLast = !!node.parent && splitIntoParts(node.parent).at(-1) === node;
    return (
        <View
            role="group"
            aria-label={translate('accessibilityHints.preStyledText')}
            style={[styles.webViewStyles.boxStyles.pre, isLast ? styles.mt2 : styles.mv2]}
        >
            <ScrollView horizontal contentContainerStyle={styles.flexGrow1}>
                <PressableWithoutFeedback
                    accessible={false}
                    onLongPress={showMenu}
                    shouldUseHapticsOnLongPress
                    style={[styles.webViewStyles.codeLines, styles.flexGrow1, styles.cursorAuto]}
                >
                    <Text style={[style, UNBROKEN_LINES, {fontSize: StyleUtils.getCodeFontSize(false)}]}>{code}</Text>
                </PressableWithoutFeedback>
            </ScrollView>
        </View>
    );
}
