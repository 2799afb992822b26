import {type Ref, useEffect, useRef} from 'react';
import {Platform, View} from 'react-native';
import {CONST} from '@/CONST';
import {TextInput, type TextInputProps, type TextInputRef} from '@/components/kit/inputs/TextInput';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {SymbolButton} from './SymbolButton';
import type {Selection} from './selection';

export type TextInputWithSymbolProps = Omit<
    TextInputProps,
    'defaultValue' | 'onChangeText' | 'onInputChange' | 'onSelectionChange' | 'prefixCharacter' | 'selection' | 'suffixCharacter' | 'uncontrolled' | 'value'
> & {
    formattedAmount: string;
    onChangeAmount: (text: string) => void;
    selection: Selection;
    onSelectionChange?: (start: number, end: number) => void;
    symbol?: string;
    /** The symbol stands before the value unless the language puts it behind. */
    symbolPosition?: 'prefix' | 'suffix';
    onSymbolButtonPress?: () => void;
    isSymbolPressable?: boolean;
    hideSymbol?: boolean;
    isNegative?: boolean;
    /** The number pad writes in place of the device's keyboard. */
    disableKeyboard?: boolean;
    /** In the size of ordinary text, with the symbol inside the field: for the end of a row. */
    isSmall?: boolean;
    ref?: Ref<TextInputRef>;
};

/** As many large figures as a phone has room for. More of them get smaller, because an amount is never cut. */
const MOST_LARGE_FIGURES = 12;

/** The value in large figures, with its symbol. */
export function TextInputWithSymbol({
    formattedAmount,
    onChangeAmount,
    selection,
    onSelectionChange = () => {},
    symbol = '',
    symbolPosition = 'prefix',
    onSymbolButtonPress = () => {},
    isSymbolPressable = true,
    hideSymbol = false,
    isNegative = false,
    disableKeyboard = false,
    isSmall = false,
    inputStyle,
    ...inputProps
}: TextInputWithSymbolProps) {
    const styles = useThemeStyles();
    // On phones a new text moves the caret by itself, which nobody has asked for.
    const shouldSkipNextSelection = useRef(true);
    // biome-ignore lint/correctness/useExhaustiveDependencies: every new text sets the mark again
    useEffect(() => {
        shouldSkipNextSelection.current = true;
    }, [formattedAmount]);

    const fieldProps: TextInputProps = {
        ...inputProps,
        value: formattedAmount,
        onChangeText: onChangeAmount,
        selection,
        onSelectionChange: ({nativeEvent}) => {
            if (Platform.OS !== 'web' && shouldSkipNextSelection.current) {
                shouldSkipNextSelection.current = false;
                return;
            }
            onSelectionChange(nativeEvent.selection.start, nativeEvent.selection.end);
        },
        inputMode: disableKeyboard ? CONST.INPUT_MODE.NONE : CONST.INPUT_MODE.DECIMAL,
        showSoftInputOnFocus: !disableKeyboard,
    };
    const sign = isNegative ? '-' : '';
    const shownSymbol = hideSymbol ? '' : symbol;
    const [prefix, suffix] = symbolPosition === 'suffix' ? [sign, shownSymbol] : [sign + shownSymbol, ''];

    if (isSmall) {
        return (
            <TextInput
                autoGrow
                {...fieldProps}
                prefixCharacter={prefix || undefined}
                suffixCharacter={suffix || undefined}
                inputStyle={[styles.textTabular, inputStyle]}
            />
        );
    }
    const fontSize = styles.iouAmountText.fontSize * Math.min(1, MOST_LARGE_FIGURES / (prefix + formattedAmount + suffix).length);
    const drawSymbol = (text: string, isBehindNumber = false) =>
        !!text && (
            <SymbolButton
                symbol={text}
                onSymbolButtonPress={onSymbolButtonPress}
                isSymbolPressable={isSymbolPressable && text !== sign}
                isBehindNumber={isBehindNumber}
                textStyle={{fontSize}}
            />
        );
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentCenter, suffix ? styles.gap2 : styles.gap1, styles.mw100]}>
            {drawSymbol(prefix)}
            <TextInput
                {...fieldProps}
                autoGrow
                inputStyle={[styles.iouAmountTextInput, {fontSize}, inputStyle]}
                textInputContainerStyles={[styles.borderNone, styles.bgTransparent]}
                shouldApplyPaddingToContainer={false}
                hideFocusedState
            />
            {drawSymbol(suffix, true)}
        </View>
    );
}
