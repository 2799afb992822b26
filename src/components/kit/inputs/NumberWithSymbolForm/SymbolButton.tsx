import {type StyleProp, type TextStyle, View} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

export type SymbolButtonProps = {
    onSymbolButtonPress: () => void;
    symbol: string;
    isSymbolPressable?: boolean;
    /** The arrow stands on the side of the symbol that the number doesn't. */
    isBehindNumber?: boolean;
    textStyle?: StyleProp<TextStyle>;
};

/** The symbol of a currency or a unit, which leads to the choice of another. */
export function SymbolButton({onSymbolButtonPress, symbol, isSymbolPressable = true, isBehindNumber = false, textStyle}: SymbolButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const text = <Text style={[styles.iouAmountText, styles.lineHeightUndefined, textStyle]}>{symbol}</Text>;
    const row = [styles.flexRow, styles.alignItemsCenter, styles.gap1];

    if (!isSymbolPressable) {
        return <View style={row}>{text}</View>;
    }
    return (
        <Tooltip text={translate('common.selectSymbolOrCurrency')}>
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={`${translate('common.selectSymbolOrCurrency')}, ${symbol}`}
                onPress={onSymbolButtonPress}
                style={row}
            >
                {isBehindNumber && text}
                <Icon small src={LedgerraIcons.DownArrow} fill={theme.icon} />
                {!isBehindNumber && text}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
