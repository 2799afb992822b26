import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Icon} from '@/components/kit/basics/Icon';
import {MessageText} from '@/components/kit/basics/MessageText';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

export type FormHelpMessageProps = {
    /** The text, or the translation key of one. Nothing is drawn without it. */
    message?: string;
    /** False: the text helps, nothing is wrong. */
    isError?: boolean;
    /** Links and emphasis in the message work. */
    shouldRenderMessageAsHTML?: boolean;
    /** False: an error stands without its dot. */
    shouldShowRedDotIndicator?: boolean;
    style?: StyleProp<ViewStyle>;
    /** In place of the message: a text with parts of its own. */
    children?: ReactNode;
    /** By which the field that the text is about refers to it. */
    nativeID?: string;
};

/** The line under a form field: what is wrong with it, or what belongs there. */
export function FormHelpMessage({
    message = '',
    isError = true,
    shouldRenderMessageAsHTML = false,
    shouldShowRedDotIndicator = true,
    style,
    children,
    nativeID,
}: FormHelpMessageProps) {
    const theme = useTheme();
    const styles = useThemeStyles();

    if (!message && !children) {
        return null;
    }
    return (
        <View nativeID={nativeID} role={isError ? 'alert' : undefined} style={[styles.flexRow, styles.alignItemsStart, styles.gap1, styles.mt1, style]}>
            {isError && shouldShowRedDotIndicator && (
                <View style={styles.messageDot}>
                    <Icon src={LedgerraIcons.DotIndicator} fill={theme.danger} small />
                </View>
            )}
            {children ? (
                <View style={styles.flex1}>{children}</View>
            ) : (
                <MessageText message={message} isHTML={shouldRenderMessageAsHTML} style={[isError ? styles.formError : styles.formHelp, styles.flex1]} />
            )}
        </View>
    );
}
