import type {StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/Icon';
import {PressableWithoutFeedback} from '@/components/Pressable';
import {Tooltip} from '@/components/Tooltip';
import {useLocalize} from '@/hooks/useLocalize';
import {useTheme} from '@/hooks/useTheme';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {LedgerraIcons} from '@/styles';

export type TextInputClearButtonProps = {
    style?: StyleProp<ViewStyle>;
    onPressButton: () => void;
    sentryLabel?: string;
};

export function TextInputClearButton({style, onPressButton, sentryLabel}: TextInputClearButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <Tooltip text={translate('common.clear')}>
            <PressableWithoutFeedback
                style={[styles.mt4, styles.mh1, style]}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.clear')}
                shouldUseAutoHitSlop
                sentryLabel={sentryLabel}
                // The field keeps the keyboard.
                onMouseDown={(event) => event.preventDefault()}
                onPress={onPressButton}
            >
                <Icon src={LedgerraIcons.Clear} width={20} height={20} fill={theme.icon} />
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
