/*
 * Shows a symbol as amount text, either in a plain row or as a button with a tooltip and a down
 * arrow. isSymbolPressable picks the form, and both forms share the same text element and row
 * style.
 */
import {type StyleProp, type TextStyle, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/Icon';
import {PressableWithoutFeedback} from '@/components/Pressable';
import {Text} from '@/components/Text';
import {Tooltip} from '@/components/Tooltip';
import {useLocalize} from '@/hooks/useLocalize';
import {useTheme} from '@/hooks/useTheme';
import {useThemeStyles} from '@/hooks/useThemeStyles';
import {LedgerraIcons} from '@/styles';

export type SymbolButtonProps = {
    onSymbolButtonPress: () => void;
    symbol: string;
    /**
     * When false, onSymbolButtonPress is not used, although the prop stays required.
     */
    isSymbolPressable?: boolean;
    textStyle?: StyleProp<TextStyle>;
};

/** The symbol of a currency or a unit, which leads to the choice of another. */
export function SymbolButton({onSymbolButtonPress, symbol, isSymbolPressable = true, textStyle}: SymbolButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // textStyle stands last, so the caller's values win over the shared amount style.
    const text = <Text style={[styles.iouAmountText, styles.lineHeightUndefined, textStyle]}>{symbol}</Text>;
    const row = [styles.flexRow, styles.alignItemsCenter, styles.gap1];

    // A fixed symbol gets no button role, label or arrow, so assistive technology does not present
    // it as something to press.
    if (!isSymbolPressable) {
        return <View style={row}>{text}</View>;
    }
    return (
        <Tooltip text={translate('common.selectSymbolOrCurrency')}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={translate('common.selectSymbolOrCurrency')}
                onPress={onSymbolButtonPress}
                style={row}
            >
                <Icon small src={LedgerraIcons.DownArrow} fill={theme.icon} />
                {text}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
