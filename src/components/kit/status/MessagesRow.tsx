/*
 * Sets a DotIndicatorMessage beside an optional close button. The two callbacks take separate
 * paths: onDismiss belongs to the close button, while dismissError goes down to the messages,
 * where the buttons of a failed receipt get it as onRetry.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {DotIndicatorMessage, type Messages} from '@/components/kit/status/DotIndicatorMessage';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

/**
 * Shared by all rows without messages, so the default is the same object in every render.
 */
const NO_MESSAGES: Messages = {};

export type MessagesRowProps = {
    messages?: Messages;
    /**
     * Decides the colour of the dot, the text style and the role: an error is an alert, a success
     * a status.
     */
    type: 'error' | 'success';
    /** Closes the row. Without it there is no close button. */
    onDismiss?: () => void;
    containerStyles?: StyleProp<ViewStyle>;
    errorTextStyles?: StyleProp<TextStyle>;
    dismissError?: () => void;
};

export function MessagesRow({messages = NO_MESSAGES, type, onDismiss, containerStyles, errorTextStyles, dismissError = () => {}}: MessagesRowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    // Counts keys and does not look at their values. Callers therefore take out cleared entries
    // beforehand, as ErrorMessageRow does, or {1: null} would count as one message.
    if (Object.keys(messages).length === 0) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, containerStyles]}>
            <DotIndicatorMessage messages={messages} type={type} style={styles.flex1} textStyles={errorTextStyles} dismissError={dismissError} />
            {!!onDismiss && (
                <Tooltip text={translate('common.dismiss')}>
                    <PressableWithoutFeedback
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={translate('common.dismiss')}
                        onPress={onDismiss}
                        shouldUseAutoHitSlop
                        style={({hovered}) => [styles.ml3, styles.br4, hovered && styles.opacitySemiTransparent]}
                    >
                        <Icon src={LedgerraIcons.Close} fill={theme.icon} />
                    </PressableWithoutFeedback>
                </Tooltip>
            )}
        </View>
    );
}
