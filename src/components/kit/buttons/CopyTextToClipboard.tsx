/*
 * Shows a text with a copy icon and puts a string on the clipboard when pressed. The pressable
 * takes both the normal and the copied look, and switches between them itself; nothing is kept
 * here.
 */
import {PressableWithDelayToggle, type PressableWithDelayToggleProps} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {Clipboard} from '@/platform/clipboard';
import {LedgerraIcons} from '@/styles';

export type CopyTextToClipboardProps = Pick<
    PressableWithDelayToggleProps,
    'textStyles' | 'accessibilityRole' | 'iconWidth' | 'iconHeight' | 'iconStyles' | 'shouldHaveActiveBackground' | 'shouldUseButtonBackground' | 'styles'
> & {
    text?: string;
    /** Copied in place of the text. */
    urlToCopy?: string;
};

/** A text that copies itself when it is pressed. */
export function CopyTextToClipboard({text, urlToCopy, accessibilityRole = 'button', ...props}: CopyTextToClipboardProps) {
    const {translate} = useLocalize();
    // An empty urlToCopy still wins over the text, since only null or undefined falls through. In
    // the spoken label a missing text is filtered out, so it does not begin with a comma.
    return (
        <PressableWithDelayToggle
            {...props}
            text={text}
            tooltipText={translate('common.copyToClipboard')}
            tooltipTextChecked={translate('common.copied')}
            icon={LedgerraIcons.Copy}
            iconChecked={LedgerraIcons.Checkmark}
            onPress={() => Clipboard.setString(urlToCopy ?? text ?? '')}
            accessible
            accessibilityLabel={[text, translate('common.copyToClipboard')].filter(Boolean).join(', ')}
            accessibilityRole={accessibilityRole}
        />
    );
}
