import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

/** How many cells tell what a column is about. */
const SHOWN_CELLS = 4;

export type RoleChoice = {role: string; text: string};

type ImportColumnProps = {
    /** As spreadsheets call it. */
    columnName: string;
    cells: readonly string[];
    containsHeader: boolean;
    /** What it is imported as. Empty when it is left out. */
    columnRole?: string;
    /** Without them the column only shows its cells. */
    choices?: readonly RoleChoice[];
    hasFault?: boolean;
    onChoose?: (role: string) => void;
};

/** One column of a sheet: its first cells, and what it is imported as. */
export function ImportColumn({columnName, cells, containsHeader, columnRole = '', choices, hasFault, onChoose = () => {}}: ImportColumnProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const name = translate('spreadsheet.columnName', {name: columnName});
    const chosen = choices?.findIndex((choice) => choice.role === columnRole) ?? 0;
    return (
        <View role="group" aria-label={name} style={[styles.border, styles.p4, styles.gap3, hasFault && styles.borderColorDanger]}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap3]}>
                <Text style={styles.textStrong}>{name}</Text>
                {!!choices && (
                    <ButtonWithDropdownMenu
                        // The button has no action of its own
                        onPress={() => {}}
                        isSplitButton={false}
                        buttonSize={CONST.DROPDOWN_BUTTON_SIZE.SMALL}
                        success={false}
                        customText={choices[chosen]?.text}
                        defaultSelectedIndex={chosen}
                        shouldShowSelectedItemCheck
                        options={choices.map((choice) => ({value: choice.role, text: choice.text, onSelected: () => onChoose(choice.role)}))}
                    />
                )}
            </View>
            <View style={styles.gap1}>
                {cells.slice(0, SHOWN_CELLS).map((cell, row) => (
                    <Text
                        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its place
                        key={row}
                        numberOfLines={1}
                        style={row === 0 && containsHeader ? styles.textSupporting : undefined}
                    >
                        {cell || '–'}
                    </Text>
                ))}
            </View>
        </View>
    );
}
