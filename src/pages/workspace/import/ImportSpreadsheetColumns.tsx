/*
 * Lays out the columns of a spreadsheet that was read, with the settings above them and the import
 * button below. Cells, names, roles and faults come in through props, while the header setting is
 * read from the stored spreadsheet. Choices made here are written back through actions, so the new
 * role returns through the caller's `columnRoles` and isn't kept in this component.
 */
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {setColumnRole, setContainsHeader} from '@/libs/actions/ImportSpreadsheet';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {EncodingChoice} from './EncodingChoice';
import {ImportColumn, type RoleChoice} from './ImportColumn';

type ImportSpreadsheetColumnsProps = {
    /**
     * The outer list holds columns and the inner ones their cells from top to bottom: [2][0] is
     * the first cell of the third column. `columnNames` and `columnRoles` have to follow the same
     * order, since they are matched by position.
     */
    spreadsheetColumns: ReadonlyArray<readonly string[]>;
    /** One for each column. */
    columnNames: readonly string[];
    /**
     * Called by the submit button. Checking the roles and giving a `fault` is up to the caller.
     */
    importFunction: () => void;
    isButtonLoading: boolean;
    learnMoreLink: string;
    shouldShowColumnHeader?: boolean;
    /**
     * When false, the columns get no choices even if `roleChoices` is given, and show just their
     * cells.
     */
    shouldShowDropdownMenu?: boolean;
    /** In place of what usually stands above the columns. */
    customHeaderText?: string;
    /** What the columns are imported as, in their order. */
    columnRoles?: readonly string[];
    roleChoices?: readonly RoleChoice[];
    /** Why the import can't begin, and the columns that this is about. */
    fault?: {message: string; columns: readonly string[]};
};

/** The columns of a sheet that was read, and the button that imports it. */
export function ImportSpreadsheetColumns({
    spreadsheetColumns,
    columnNames,
    importFunction,
    isButtonLoading,
    learnMoreLink,
    shouldShowColumnHeader = true,
    shouldShowDropdownMenu = true,
    customHeaderText,
    columnRoles = [],
    roleChoices,
    fault,
}: ImportSpreadsheetColumnsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Stays false until the record says otherwise, so the first row counts as data by default.
    const [containsHeader = false] = useKorund(KORUNDKEYS.IMPORTED_SPREADSHEET, {selector: (spreadsheet) => spreadsheet?.containsHeader});
    // The first column stands for the length of all. With 10 cells in it the count is 10, or 9
    // once the first row is taken as a header, and both the heading and the button show that
    // number.
    const count = (spreadsheetColumns[0]?.length ?? 0) - (containsHeader ? 1 : 0);
    // A column is marked when its role is among those that the fault names, so two columns with
    // the same role are both marked. One without a role is never marked, because an empty role is
    // sorted out before the comparison. The position of a column, not its name, tells
    // setColumnRole which one to change.
    return (
        <>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.pb5, styles.gap3]}>
                <Text style={styles.textSupportingNormal}>
                    {customHeaderText ?? translate('spreadsheet.chooseColumns', {count})}{' '}
                    <TextLink href={learnMoreLink}>{translate('common.learnMore')}</TextLink>
                </Text>
                <EncodingChoice />
                {shouldShowColumnHeader && (
                    <View style={styles.mhn5}>
                        <SettingSwitch title={translate('spreadsheet.containsHeader')} isActive={containsHeader} onToggle={setContainsHeader} />
                    </View>
                )}
                {spreadsheetColumns.map((cells, column) => (
                    <ImportColumn
                        key={columnNames[column]}
                        columnName={columnNames[column] ?? ''}
                        cells={cells}
                        containsHeader={containsHeader}
                        columnRole={columnRoles[column]}
                        choices={shouldShowDropdownMenu ? roleChoices : undefined}
                        hasFault={!!columnRoles[column] && !!fault?.columns.includes(columnRoles[column])}
                        onChoose={(role) => setColumnRole(column, role)}
                    />
                ))}
            </ScrollView>
            <FixedFooter style={styles.pt3} addBottomSafeAreaPadding>
                <FormAlertWithSubmitButton
                    buttonText={translate('spreadsheet.importRows', {count})}
                    message={fault?.message}
                    isLoading={isButtonLoading}
                    onSubmit={importFunction}
                />
            </FixedFooter>
        </>
    );
}
