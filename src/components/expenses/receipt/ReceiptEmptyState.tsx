import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const HEIGHT = 72;

type ReceiptEmptyStateProps = {onPress: () => void; disabled?: boolean; style?: StyleProp<ViewStyle>};

/** The box that stands where a receipt can be added. */
export function ReceiptEmptyState({onPress, disabled, style}: ReceiptEmptyStateProps) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    const label = translate('confirmation.addReceipt');
    const box = {borderColor: theme.border, borderStyle: 'dashed', borderWidth: 2, minHeight: HEIGHT} as const;
    return (
        <View style={style}>
            <PressableWithFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                onPress={onPress}
                disabled={disabled}
                hoverStyle={styles.hoveredComponentBG}
                style={[styles.br4, styles.flexRow, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap2, box]}
            >
                <Icon src="ReceiptPlus" fill={theme.icon} />
                <Text style={styles.textSupportingNormal}>{label}</Text>
            </PressableWithFeedback>
        </View>
    );
}
