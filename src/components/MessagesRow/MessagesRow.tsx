/*
 * Shows a set of messages in one row, with an optional close button at its end. The messages go to
 * `DotIndicatorMessage`, while the row itself draws the button and calls `onDismiss`. The row
 * keeps no state: it goes away when its owner passes no messages any more.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {DotIndicatorMessage, type Messages} from '@/components/DotIndicatorMessage';
import {Icon} from '@/components/Icon';
import {PressableWithoutFeedback} from '@/components/Pressable';
import {Tooltip} from '@/components/Tooltip';
import {useLocalize} from '@/hooks/useLocalize';
import {useTheme} from '@/hooks/useTheme';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {LedgerraIcons} from '@/styles';

/**
 * One object for all renders, so a missing `messages` doesn't become a new reference each time.
 */
const NO_MESSAGES: Messages = {};

export type MessagesRowProps = {
    messages?: Messages;
    type: 'error' | 'success';
    /** Closes the row. Without it there is no close button. */
    onDismiss?: () => void;
    containerStyles?: StyleProp<ViewStyle>;
    errorTextStyles?: StyleProp<TextStyle>;
    /**
     * Handed on to `DotIndicatorMessage` and apart from `onDismiss`: the close button of the row
     * doesn't call it.
     */
    dismissError?: () => void;
};

export function MessagesRow({messages = NO_MESSAGES, type, onDismiss, containerStyles, errorTextStyles, dismissError = () => {}}: MessagesRowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    // Comes after the hooks, because React needs the same hooks in every render. Keys are counted,
    // not values, so a key with an empty message still keeps the row.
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
