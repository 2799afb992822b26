import {useState} from 'react';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setIsSentryDebugEnabled, setSentryDebugHighlightedSpanOps} from '@/libs/actions/Troubleshoot/tracingDebug';

const readOps = (text: string) =>
    text
        .split(',')
        .map((op) => op.trim())
        .filter(Boolean);

function HighlightedSpanOpsInput({ops}: {ops: readonly string[]}) {
    const {translate} = useLocalize();
    // As it is typed: what is stored lacks its blanks and last comma.
    const [text, setText] = useState(ops.join(', '));
    const change = (typed: string) => {
        setText(typed);
        setSentryDebugHighlightedSpanOps(readOps(typed));
    };
    return (
        <TextInput
            label={translate('initialSettingsPage.troubleshoot.sentryHighlightedSpanOps')}
            accessibilityLabel={translate('initialSettingsPage.troubleshoot.sentryHighlightedSpanOps')}
            placeholder={translate('initialSettingsPage.troubleshoot.sentryHighlightedSpanOpsPlaceholder')}
            forceActiveLabel
            autoCapitalize="none"
            value={text}
            onChangeText={change}
        />
    );
}

/** What the app measures of itself, as lines of the console. */
export function SentryDebugToolMenu() {
    const {translate} = useLocalize();
    const [isEnabled = false] = useKorundWithSnapshot(KORUNDKEYS.IS_SENTRY_DEBUG_ENABLED);
    const [ops = []] = useKorundWithSnapshot(KORUNDKEYS.SENTRY_DEBUG_HIGHLIGHTED_SPAN_OPS);
    return (
        <>
            <ToggleSettingOptionRow
                title={translate('initialSettingsPage.troubleshoot.sentryDebug')}
                subtitle={translate('initialSettingsPage.troubleshoot.sentryDebugDescription')}
                isActive={isEnabled}
                onToggle={setIsSentryDebugEnabled}
            />
            {isEnabled && <HighlightedSpanOpsInput ops={ops} />}
        </>
    );
}
