/*
 * Shows a record as selectable JSON with a button that copies it. The text is made once for a
 * given record and used for both, so what is copied is what is on screen.
 */
import {useMemo} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useThrottledButtonState} from '@/hooks/react/useThrottledButtonState';
import {Clipboard} from '@/platform/clipboard';
import {LedgerraIcons} from '@/styles';
import {stringifyJSON} from '../DebugUtils/values';

/** A record as it is stored. */
export function DebugJSON({data}: {data: object}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // After showCopied the button is disabled and reads as copied, until the hook sets isNormal
    // back to true.
    const [isNormal, showCopied] = useThrottledButtonState();
    // The change of button state renders this component again, and the memo spares a large record
    // from being turned into text anew.
    const text = useMemo(() => stringifyJSON(data), [data]);
    const copy = () => {
        Clipboard.setString(text);
        showCopied();
    };
    return (
        <ScrollView style={styles.mt5} contentContainerStyle={[styles.gap5, styles.ph5, styles.pb5]}>
            <Button
                icon={LedgerraIcons.Copy}
                text={translate(isNormal ? 'reportActionContextMenu.copyKorundData' : 'reportActionContextMenu.copied')}
                isDisabled={!isNormal}
                onPress={copy}
            />
            <View style={[styles.border, styles.p3]}>
                <Text selectable style={styles.textLabel}>
                    {text}
                </Text>
            </View>
        </ScrollView>
    );
}
