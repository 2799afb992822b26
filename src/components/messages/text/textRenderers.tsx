/*
 * Draws small pieces of text with a look of their own: the label of an edited message, an address
 * in a next step, an error and a task's title. The first two build their text themselves, while
 * the others change the style and leave the children to the default renderer.
 */
import {DefaultRenderer, getNodeText, hasFlag, type RendererProps} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';

export function EditedRenderer({node}: RendererProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The space is part of the text, so the label keeps its distance from the words before it.
    return (
        <Text fontSize={StyleVariables.fontSizeSmall}>
            {' '}
            <Text style={[styles.editedLabelStyles, hasFlag(node, 'deleted') && styles.offlineFeedbackDeleted]}>{translate('reportActionCompose.edited')}</Text>
        </Text>
    );
}

export function NextStepEmailRenderer({node}: RendererProps) {
    const styles = useThemeStyles();
    return <Text style={[styles.breakWord, styles.textLabelSupporting, styles.textStrong]}>{getNodeText(node)}</Text>;
}

/** An error. */
export function RBRRenderer({node, style}: RendererProps) {
    const styles = useThemeStyles();
    // The flag changes only the size and the line height; the colour stays that of an error.
    const {fontSize, lineHeight} = hasFlag(node, 'issmall') ? styles.textMicro : styles.textLabelError;
    return (
        <DefaultRenderer
            node={node}
            style={{...style, color: styles.textLabelError.color, fontSize, lineHeight}}
            numberOfLines={hasFlag(node, 'shouldshowellipsis') ? 1 : undefined}
        />
    );
}

export function TaskTitleRenderer({node, style}: RendererProps) {
    const styles = useThemeStyles();
    // The title's style is spread last and so wins over the inherited one.
    return <DefaultRenderer node={node} style={{...style, ...styles.taskTitleMenuItem}} />;
}
