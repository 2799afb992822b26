import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {MessageText} from '@/components/kit/basics/MessageText';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {getReceiptErrorKey} from '@/libs/text/ErrorUtils';
import {LedgerraIcons} from '@/styles';
import type {ReceiptError} from '@/types';

/** A text, the translation key of one, or a receipt that could not be sent. */
export type Message = string | ReceiptError;

/** Messages in the order of their keys, which are times as a rule. */
export type Messages = Readonly<Record<string, Message | null | undefined>>;

export type DotIndicatorMessageProps = {
    messages: Messages;
    type: 'error' | 'success';
    style?: StyleProp<ViewStyle>;
    textStyles?: StyleProp<TextStyle>;
    /** Called when a message has been dealt with and can go. */
    dismissError?: () => void;
};

/** The buttons for a failed receipt bring the money actions along. */
const receiptButtons = createLateModule(() => import('./ReceiptErrorButtons'));

function LateReceiptButtons(props: {error: ReceiptError; onRetry?: () => void}) {
    const loaded = useLateModule(receiptButtons);
    return loaded ? <loaded.ReceiptErrorButtons {...props} /> : null;
}

/** One line for each message, all behind one dot in the colour of their kind. The same text is shown once. */
export function DotIndicatorMessage({messages, type, style, textStyles, dismissError}: DotIndicatorMessageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    const ordered = Object.entries(messages)
        .sort(([left], [right]) => (left < right ? -1 : 1))
        .flatMap(([, message]) => message ?? []);
    const receiptError = ordered.filter((message) => typeof message !== 'string').at(-1);
    const texts = ordered.map((message) => (typeof message === 'string' ? message : translate(getReceiptErrorKey(message))));
    const uniqueTexts = [...new Set(texts)];
    if (uniqueTexts.length === 0) {
        return null;
    }

    const isError = type === 'error';
    return (
        <View style={[styles.flexRow, styles.alignItemsStart, styles.gap2, style]} role={isError ? 'alert' : 'status'}>
            <View style={styles.messageDot}>
                <Icon src={LedgerraIcons.DotIndicator} fill={isError ? theme.danger : theme.success} small />
            </View>
            <View style={[styles.flex1, styles.gap1]}>
                {uniqueTexts.map((text) => (
                    <MessageText key={text} message={text} isHTML style={[isError ? styles.formError : styles.textLabel, textStyles]} />
                ))}
                {!!receiptError && <LateReceiptButtons error={receiptError} onRetry={dismissError} />}
            </View>
        </View>
    );
}
