/*
 * Shows the text from the element's attribute with the shared copy control, inline and no wider
 * than its container; a missing or empty text draws nothing.
 */
import type {RendererProps} from '@/components/kit/basics/RenderHTML';
import {CopyTextToClipboard} from '@/components/kit/buttons/CopyTextToClipboard';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export function CopyTextRenderer({node, style}: RendererProps) {
    const styles = useThemeStyles();
    const {text} = node.attributes;
    return text ? (
        <CopyTextToClipboard text={text} textStyles={[style, styles.textBlue, styles.flexShrink1]} styles={[styles.dInlineFlex, styles.mw100]} />
    ) : null;
}
