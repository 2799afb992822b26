import {createContext, use} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {Text} from '@/components/kit/basics/Text';
import {Switch} from '@/components/kit/buttons/Switch';
import {type ListItemProps, TableListItem} from '@/components/kit/lists/SelectionList';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {TabStopContext} from '@/hooks/input/TabStopContext';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {StyleVariables} from '@/styles';
import type {Column, TableRow, TableSwitches} from './types';

const SWITCH_WIDTH = 48;
const COLUMN_WIDTH = 140;
const CARET_WIDTH = StyleVariables.iconSizeSmall + 8;

export type TableLook = {
    columns: readonly Column[];
    badgeTitle?: string;
    /** There is room for columns. */
    isWide: boolean;
    hasCaret: boolean;
    /** On a phone the rows are being ticked, and do nothing else. */
    isSelecting: boolean;
    switches?: TableSwitches<never>;
};

/** What all rows of a table have in common. */
export const TableLookContext = createContext<TableLook>({columns: [], isWide: false, hasCaret: false, isSelecting: false});

const getColumnStyle = ({width = COLUMN_WIDTH}: Partial<Column>) => ({width, paddingLeft: 12});
const BADGE_COLUMN = [getColumnStyle({}), {alignItems: 'flex-start'}] as const;

/** Titles above the columns, beside the box that ticks all rows. */
export function TableTitles({name, look: {columns, badgeTitle, hasCaret, switches}}: {name: string; look: TableLook}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.pl3]}>
            <Text style={[styles.textMicroSupporting, styles.flex1]}>{name}</Text>
            {columns.map((column) => (
                <View key={column.title} style={getColumnStyle(column)}>
                    <Text style={[styles.textMicroSupporting, column.isAmount && styles.textAlignRight]} numberOfLines={2}>
                        {column.title}
                    </Text>
                </View>
            ))}
            {!!badgeTitle && (
                <View style={BADGE_COLUMN}>
                    <Text style={styles.textMicroSupporting}>{badgeTitle}</Text>
                </View>
            )}
            <View style={{width: (switches ? SWITCH_WIDTH + 12 : 0) + (hasCaret ? CARET_WIDTH : 0)}} />
        </View>
    );
}

/** The switch lies over the end of the row and not in it: a control inside a control can't be reached by keyboard or screen reader. */
export function TableListRow(props: ListItemProps<TableRow>) {
    const styles = useThemeStyles();
    const {columns, badgeTitle, isWide, hasCaret, isSelecting, switches} = use(TableLookContext);
    const {pendingAction, errors, ...item} = props.item;
    const {values = [], badge, isOn} = item;
    const hasSwitch = isOn !== undefined && !!switches && !isSelecting;
    const isLocked = !!item.isSwitchLocked;

    const badgeSign = !!badge && <Badge text={badge} />;
    const badgeColumn = isWide && !!badgeTitle && <View style={BADGE_COLUMN}>{badgeSign}</View>;
    const rightElement = (
        <>
            {!badgeColumn && badgeSign}
            {isWide &&
                columns.map((column, index) => (
                    <View key={column.title} style={getColumnStyle(column)}>
                        <Text numberOfLines={1} style={column.isAmount && [styles.textTabular, styles.textAlignRight]}>
                            {values[index]}
                        </Text>
                    </View>
                ))}
            {badgeColumn}
            {hasSwitch && <View style={{width: SWITCH_WIDTH + 12}} />}
        </>
    );
    const secondLine = [item.alternateText, ...(isWide ? [] : values)].filter(Boolean).join(` ${CONST.DOT_SEPARATOR} `);
    return (
        <OfflineWithFeedback
            pendingAction={pendingAction}
            errors={errors}
            // Such a row is pale by itself. Twice pale it can't be read any more.
            shouldDisableOpacity={!!item.isDisabled}
            onClose={props.onDismissError && (() => props.onDismissError?.(props.item))}
            errorRowStyles={[styles.ph5, styles.pb2]}
        >
            <View style={styles.tableBand}>
                <TableListItem
                    {...props}
                    wrapperStyle={styles.tableBandContent}
                    item={{...item, alternateText: secondLine, rightElement, rightLabel: [badge, ...(isWide ? values : [])].filter(Boolean).join(', ')}}
                    onSelectRow={() => props.onSelectRow(props.item)}
                    onCheckboxPress={props.onCheckboxPress && (() => props.onCheckboxPress?.(props.item))}
                    onLongPressRow={props.onLongPressRow && (() => props.onLongPressRow?.(props.item))}
                    shouldShowRightCaret={hasCaret && !isSelecting}
                />
                {hasSwitch && (
                    <View
                        style={[
                            styles.pAbsolute,
                            styles.justifyContentCenter,
                            {top: 0, bottom: 0, right: styles.tableBandContent.paddingHorizontal + (hasCaret ? CARET_WIDTH : 0)},
                        ]}
                    >
                        <TabStopContext value={!!props.isTabStop}>
                            <Switch
                                isOn={isOn}
                                accessibilityLabel={`${switches.label}: ${item.text}`}
                                disabled={!!item.isDisabled || !!item.isSwitchDisabled}
                                showLockIcon={isLocked}
                                onToggle={(isNowOn) => (isLocked ? switches.onLocked?.(props.item as never) : switches.onChange([item.keyForList], isNowOn))}
                            />
                        </TabStopContext>
                    </View>
                )}
            </View>
        </OfflineWithFeedback>
    );
}
