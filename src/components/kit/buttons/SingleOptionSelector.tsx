/*
 * Lists options as pressable rows, each with a circle and a translated label. It holds no
 * selection: a press hands the whole option to `onSelectOption`, and the mark moves only when the
 * caller passes a new `selectedOptionKey`.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {SelectCircle} from '@/components/kit/buttons/SelectCircle';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {PlainTranslationKey} from '@/languages';

export type SingleOption = {
    /**
     * Compared with `selectedOptionKey` and used as the React key, so it must be unique among the
     * options.
     */
    key: string;
    /**
     * A translation key and not a finished text. It is translated on rendering, for the row and
     * for its accessibility label alike.
     */
    label: PlainTranslationKey;
};

/**
 * Generic, so that a caller whose options carry more fields gets its own type back in
 * `onSelectOption`, with no cast.
 */
export type SingleOptionSelectorProps<Option extends SingleOption> = {
    options?: readonly Option[];
    selectedOptionKey?: string;
    onSelectOption?: (option: Option) => void;
    optionRowStyles?: StyleProp<ViewStyle>;
    selectCircleStyles?: StyleProp<ViewStyle>;
};

/** A column of choices. The screen keeps which one is taken. */
export function SingleOptionSelector<Option extends SingleOption>({
    options = [],
    selectedOptionKey,
    onSelectOption = () => {},
    optionRowStyles,
    selectCircleStyles,
}: SingleOptionSelectorProps<Option>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    return (
        <View style={styles.pt4}>
            {options.map((option) => {
                // Without a `selectedOptionKey` no row matches, and the list starts with nothing
                // chosen. Pressing the chosen row calls `onSelectOption` again, so the caller
                // should accept a repeated choice.
                const isChosen = selectedOptionKey === option.key;
                const label = translate(option.label);
                return (
                    <View key={option.key} style={styles.flexRow}>
                        <PressableWithoutFeedback
                            role={CONST.ROLE.BUTTON}
                            accessibilityState={{checked: isChosen}}
                            aria-checked={isChosen}
                            accessibilityLabel={label}
                            onPress={() => onSelectOption(option)}
                            style={[styles.singleOptionSelectorRow, optionRowStyles]}
                        >
                            <SelectCircle
                                isChecked={!!selectedOptionKey && isChosen}
                                selectCircleStyles={[styles.singleOptionSelectorCircle, isChosen && styles.borderColorSuccess, selectCircleStyles, styles.ml0]}
                            />
                            <Text style={styles.ml3}>{label}</Text>
                        </PressableWithoutFeedback>
                    </View>
                );
            })}
        </View>
    );
}
