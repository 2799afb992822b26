import {View} from 'react-native';
import {Button} from '@/components/kit/buttons/Button';
import {useWindowDimensions} from '@/hooks/layout/useWindowDimensions';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons} from '@/styles';

export type BigNumberPadProps = {
    /** A digit, "." or "<" for the last character. */
    numberPressed: (key: string) => void;
    /** False: only whole numbers are asked for. */
    hasDecimalMark?: boolean;
    isDisabled?: boolean;
    testID?: string;
};

const ROWS = [
    ['1', '2', '3'],
    ['4', '5', '6'],
    ['7', '8', '9'],
    ['.', '0', '<'],
] as const;

/** A small phone, whose browser takes some of it too. The button below the keys has to stay in sight. */
const SHORT_WINDOW_HEIGHT = 600;

/** Keys for thumbs. The device's own keyboard stays away. */
export function BigNumberPad({numberPressed, hasDecimalMark = true, isDisabled = false, testID = 'BigNumberPad'}: BigNumberPadProps) {
    const styles = useThemeStyles();
    const {translate, toLocaleDigit} = useLocalize();
    const isShort = useWindowDimensions().windowHeight < SHORT_WINDOW_HEIGHT;

    return (
        <View style={[styles.w100, isShort ? styles.gap1 : styles.gap2]} testID={testID}>
            {ROWS.map((row) => (
                <View key={row[0]} style={[styles.flexRow, styles.gap2]}>
                    {row.map((key) =>
                        key === '.' && !hasDecimalMark ? (
                            <View key={key} style={styles.flex1} />
                        ) : (
                            <Button
                                key={key}
                                large={!isShort}
                                // The same width for all, whatever stands on the key.
                                style={[styles.flex1, styles.ph0]}
                                text={key === '<' ? '' : toLocaleDigit(key)}
                                icon={key === '<' ? LedgerraIcons.Backspace : undefined}
                                accessibilityLabel={key === '<' ? translate('common.delete') : undefined}
                                isDisabled={isDisabled}
                                // The field above keeps its caret.
                                onMouseDown={(event) => event.preventDefault()}
                                onPress={() => numberPressed(key)}
                            />
                        ),
                    )}
                </View>
            ))}
        </View>
    );
}
