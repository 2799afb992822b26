/*
 * Shows one question with its possible answers as a list, and above it the steps of the review if
 * there are several. It holds no state: pressing a row passes the option, with its value, to the
 * caller, which stores it and moves on.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {InteractiveStepSubHeader} from '@/components/kit/forms/InteractiveStepSubHeader';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

const STEPS_ROW = {height: CONST.BANK_ACCOUNT.STEPS_HEADER_HEIGHT};

type FieldOption<Value> = {text: string; value: Value};

type ReviewFieldsProps<Value> = {
    stepNames: readonly string[];
    label: string;
    options: ReadonlyArray<FieldOption<Value>>;
    index: number;
    onSelectRow: (option: FieldOption<Value>) => void;
};

/** One question of a review. */
export function ReviewFields<Value>({stepNames, label, options, index, onSelectRow}: ReviewFieldsProps<Value>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Options without a value come in with this same text, so it is what tells them apart from the
    // rest.
    const none = translate('violations.none');
    // Of several such options the first is kept. None, Food, None becomes None, Food, and the
    // value passed on is that of the first None.
    const firstNone = options.find(({text}) => text === none);
    // Other options with equal text all stay, and their place after filtering keeps the keys
    // distinct, such as Food-0 and Food-1.
    const rows = options
        .filter((option) => option.text !== none || option === firstNone)
        .map((option, place) => ({...option, keyForList: `${option.text}-${place}`}));
    // The index is the key of the view, so another step mounts the list afresh and carries nothing
    // over from the previous question.
    return (
        <View key={index} style={styles.flex1}>
            {stepNames.length > 1 && (
                <View style={[styles.ph5, styles.mb3, STEPS_ROW]}>
                    <InteractiveStepSubHeader stepNames={stepNames} startStepIndex={index} />
                </View>
            )}
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineH2, styles.ph5, styles.pv3]}>
                {label}
            </Text>
            <SelectionList data={rows} ListItem={RadioListItem} onSelectRow={onSelectRow} isRowMultilineSupported shouldSingleExecuteRowSelect />
        </View>
    );
}
