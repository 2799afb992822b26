import type {RendererProps} from '@/components/kit/basics/RenderHTML';
import {TextLink} from '@/components/kit/basics/TextLink';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useThrottledButtonState} from '@/hooks/react/useThrottledButtonState';
import {Clipboard} from '@/platform/clipboard';

/** On a phone a line of text has no room for a button with an icon, so the text itself copies and says so. */
export function CopyTextRenderer({node, style}: RendererProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [isNormal, confirm] = useThrottledButtonState();
    const {text} = node.attributes;
    if (!text) {
        return null;
    }
    const copy = () => {
        Clipboard.setString(text);
        confirm();
    };
    return (
        <TextLink accessibilityHint={translate('common.copyToClipboard')} style={[style, styles.textBlue]} onPress={copy}>
            {isNormal ? text : `${text} (${translate('common.copied')})`}
        </TextLink>
    );
}
