import type {StyleProp, ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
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
