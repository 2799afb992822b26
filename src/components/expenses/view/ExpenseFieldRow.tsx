/*
 * Draws a single row that was worked out beforehand: a boolean value becomes a switch, a string
 * becomes a menu item that opens a page or, when it can't be edited, offers its value for copying.
 * It holds no state and changes no record; presses, toggles and the closing of a refusal go back
 * to the parent through callbacks. A refused edit is shown by the wrapper around the row and a
 * broken rule inside it, so both can stand at once.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Switch} from '@/components/kit/buttons/Switch';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {Parser} from '@/libs/text/Parser';
import type {ExpenseRow} from './expenseRows';

const {AMOUNT, DESCRIPTION} = CONST.EDIT_REQUEST_FIELD;

/**
 * The menu item uses onPress and the switch uses onToggle. Which of them can fire depends on the
 * type of row.value, not on the field.
 */
type ExpenseFieldRowProps = {row: ExpenseRow; onPress: () => void; onToggle: (isOn: boolean) => void; onCloseRefusal: () => void};

/** One field of an expense, with what waits for the server, what breaks a rule and what was refused. */
export function ExpenseFieldRow({row, onPress, onToggle, onCloseRefusal}: ExpenseFieldRowProps) {
    const styles = useThemeStyles();
    const {field, label, value, canEdit} = row;
    // The error comes as HTML, and both branches take it as plain text. The menu item's error
    // indicator hangs on this same text, so an empty one leaves it off.
    const error = Parser.htmlToText(row.error ?? '');
    return (
        <View testID={`ExpenseRow-${field}`}>
            <OfflineWithFeedback
                pendingAction={row.pendingAction}
                errors={row.refusal?.errors}
                errorRowStyles={[styles.mh5, styles.mt0]}
                onClose={onCloseRefusal}
            >
                {typeof value === 'boolean' ? (
                    <View style={[styles.ph5, styles.pv3]}>
                        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4]}>
                            <Text style={styles.flex1}>{label}</Text>
                            <Switch isOn={value} disabled={!canEdit} accessibilityLabel={label} onToggle={onToggle} />
                        </View>
                        <FormHelpMessage message={error} />
                    </View>
                ) : (
                    <MenuItemWithTopDescription
                        description={label}
                        title={value}
                        titleStyle={field === AMOUNT && [styles.textHeadlineH1, styles.textTabular]}
                        numberOfLinesTitle={field === DESCRIPTION ? 0 : 2}
                        interactive={canEdit}
                        shouldShowRightIcon={canEdit}
                        copyable={!canEdit}
                        copyValue={value}
                        highlighted={canEdit && row.isHighlighted}
                        brickRoadIndicator={error ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                        errorText={error}
                        onPress={onPress}
                    />
                )}
            </OfflineWithFeedback>
        </View>
    );
}
