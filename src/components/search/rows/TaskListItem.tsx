/*
 * Draws a task found by a search, with a button to complete it or a badge once it is done. The
 * cells are made once, keyed by column; the wide layout looks them up by the list's columns, and
 * the narrow one places chosen cells in a card. The creator and the assignee take the places that
 * sender and receiver have in an expense's row.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {DateCell, getColumnSizes, TABLE_LINE} from '@/components/expenses/table';
import {Button} from '@/components/kit/buttons/Button';
import {useTaskCompletion} from '@/components/tasks/useTaskCompletion';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isCompletedTaskReport} from '@/libs/model/ReportUtils';
import type {Report, SearchColumnType, TaskListItemType} from '@/types';
import {DoneBadge} from './ActionCell';
import {AvatarWithTextCell, DescriptionCell, PersonCell, TableLine, TitleCell, UserInfoAndActionButtonRow} from './cells';
import {joinLabel, RowFrame} from './RowFrame';
import type {SearchRowProps} from './types';

const COLUMN = CONST.SEARCH.TABLE_COLUMNS;

/**
 * The completed state comes from `useTaskCompletion`, which also supplies the toggle, so the
 * button and the badge follow one source.
 */
function TaskActionCell({task, isTabStop}: {task: Report; isTabStop: boolean}) {
    const {translate} = useLocalize();
    const {isCompleted, canToggle, toggle} = useTaskCompletion(task);
    // Once the task is completed the button is gone, so from this row `toggle` can complete a task
    // but not reopen it.
    if (isCompleted) {
        return <DoneBadge text={translate('searchPage.actions.done')} />;
    }
    return <Button small success isNested text={translate('searchPage.completeTask')} tabIndex={isTabStop ? 0 : -1} isDisabled={!canToggle} onPress={toggle} />;
}

export function TaskListItem(props: SearchRowProps<TaskListItemType>) {
    const {item, columns, isTabStop, onSelectRow} = props;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isLargeScreenWidth} = useResponsiveLayout();
    // Making an element doesn't render it, so cells that the current layout leaves out cost
    // little. A missing description or assignee gives `false`, which React draws as nothing, and a
    // column that isn't in this table gives undefined with the same effect.
    const cells: Partial<Record<SearchColumnType, ReactNode>> = {
        [COLUMN.DATE]: <DateCell date={item.created} isLargeScreenWidth={isLargeScreenWidth} />,
        [COLUMN.TITLE]: <TitleCell taskItem={item} isLargeScreenWidth={isLargeScreenWidth} />,
        [COLUMN.DESCRIPTION]: !!item.description && <DescriptionCell taskItem={item} isLargeScreenWidth={isLargeScreenWidth} />,
        [COLUMN.FROM]: <PersonCell person={item.createdBy} name={item.formattedCreatedBy} />,
        [COLUMN.IN]: <AvatarWithTextCell reportName={item.parentReportName} icon={item.parentReportIcon} />,
        [COLUMN.ASSIGNEE]: !!item.formattedAssignee && <PersonCell person={item.assignee} name={item.formattedAssignee} />,
        [COLUMN.ACTION]: <TaskActionCell task={item.report} isTabStop={isTabStop} />,
    };
    // Completion is spoken only when it holds; for an open task the last part is `false` and
    // `joinLabel` drops it.
    const label = joinLabel(item.reportName, item.formattedAssignee, item.parentReportName, isCompletedTaskReport(item.report) && translate('task.completed'));

    // No ticks or disabled state are passed, so the frame uses its defaults: 'none' and enabled.
    // The label therefore has no word about selection.
    return (
        <View style={[styles.ph5, styles.pb2]}>
            <RowFrame {...props} testID="SearchTaskRow" label={label} onPress={() => onSelectRow(item)}>
                {isLargeScreenWidth ? (
                    <TableLine columns={columns} sizes={getColumnSizes(item)} renderCell={(column) => cells[column]} />
                ) : (
                    <>
                        <UserInfoAndActionButtonRow
                            from={item.createdBy}
                            formattedFrom={item.formattedCreatedBy}
                            to={item.assignee}
                            formattedTo={item.formattedAssignee}
                            action={cells[COLUMN.ACTION]}
                        />
                        <View style={[styles.p3, styles.gap1]}>
                            {cells[COLUMN.TITLE]}
                            {cells[COLUMN.DESCRIPTION]}
                            <View style={TABLE_LINE}>
                                {cells[COLUMN.IN]}
                                {cells[COLUMN.DATE]}
                            </View>
                        </View>
                    </>
                )}
            </RowFrame>
        </View>
    );
}
