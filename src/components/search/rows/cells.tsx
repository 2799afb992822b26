/*
 * Supplies the pieces that rows are drawn from: a table line, cells for totals, people, tasks and
 * reports, and the head line of a card. TableLine knows nothing of what a column holds: it asks
 * renderCell for each one and puts the caller's extras at both ends. The cells get their values
 * from their callers, though AvatarWithTextCell reads the screen width by itself.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {AmountText, ColumnName, TABLE_LINE, TableCell, TextCell} from '@/components/expenses/table';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {UserInfoCell} from '@/components/kit/avatars/UserInfoCell';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getTotalText, type Sum} from '@/libs/model/SearchUIUtils';
import {LedgerraIcons} from '@/styles';
import type {PersonalDetails, SearchColumnType, TableColumnSizes, TaskListItemType} from '@/types';

/** A line of the table, for rows that are no expenses. */
export function TableLine({columns, sizes, before, renderCell, after}: TableLineProps) {
    const styles = useThemeStyles();
    return (
        <View style={[TABLE_LINE, styles.ph3, styles.pv2, {minHeight: TABLE_ROW_HEIGHT}]}>
            {before}
            {columns.map((column) => (
                <TableCell key={column} column={column} sizes={sizes}>
                    {renderCell(column)}
                </TableCell>
            ))}
            {after}
        </View>
    );
}

/**
 * A least height, not a fixed one, so taller cells can stretch the line. TableLine stands above
 * this constant but reads it only when it is drawn, after the module has loaded.
 */
export const TABLE_ROW_HEIGHT = 56;

type TableLineProps = {
    columns: readonly SearchColumnType[];
    /**
     * May be left out, as the header of a group does; TableCell then gets undefined.
     */
    sizes?: TableColumnSizes;
    before?: ReactNode;
    renderCell: (column: SearchColumnType) => ReactNode;
    after?: ReactNode;
};

/** The total of a report or a group, with the sign that it is given. */
export function TotalCell({total, currency, transactions}: Sum) {
    // The three values are listed singly, because the object made for getTotalText is a new one at
    // each render and could not serve as a dependency.
    const text = useComputed(() => getTotalText({total, currency, transactions}), [total, currency, transactions]);
    return <AmountText testID="TotalCell" text={text} />;
}

export function PersonCell({person, name}: {person: PersonalDetails; name: string}) {
    return (
        <>
            <ColumnName />
            <UserInfoCell accountID={person.accountID} avatar={person.avatar} displayName={name} />
        </>
    );
}

export function TitleCell({taskItem, isLargeScreenWidth}: {taskItem: TaskListItemType; isLargeScreenWidth: boolean}) {
    return <TextCell text={taskItem.reportName} isLargeScreenWidth={isLargeScreenWidth} />;
}

/**
 * The caller passes the screen width here, and a narrow screen adds the supporting label style to
 * the text.
 */
export function DescriptionCell({taskItem, isLargeScreenWidth}: {taskItem: TaskListItemType; isLargeScreenWidth: boolean}) {
    const styles = useThemeStyles();
    return (
        <>
            <ColumnName />
            <TextWithTooltip text={taskItem.description} style={[styles.lineHeightLarge, !isLargeScreenWidth && styles.textLabelSupporting]} />
        </>
    );
}

export function AvatarWithTextCell({reportName, icon}: {reportName?: string; icon?: TaskListItemType['parentReportIcon']}) {
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    // Both are needed: without an icon, or with a missing or empty name, nothing is drawn, not
    // even the ColumnName. The hooks stand above this return because React expects the same ones
    // at every render.
    if (!reportName || !icon) {
        return null;
    }
    // A fallbackIcon that is a string is dropped, so Avatar gets one only in its other forms.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.flexShrink1]}>
            <ColumnName />
            <Avatar
                source={icon.source}
                name={icon.name}
                avatarID={icon.id}
                type={icon.type}
                fallbackIcon={typeof icon.fallbackIcon === 'string' ? undefined : icon.fallbackIcon}
                size={CONST.AVATAR_SIZE.MID_SUBSCRIPT}
            />
            <Text numberOfLines={1} style={[isLargeScreenWidth ? styles.themeTextColor : styles.textMicroBold, styles.flexShrink1]}>
                {reportName}
            </Text>
        </View>
    );
}

type UserInfoAndActionButtonRowProps = {
    from: PersonalDetails;
    formattedFrom: string;
    /**
     * Required even where nobody receives anything: an accountID of 0 or an empty formattedTo
     * stands for that.
     */
    to: PersonalDetails;
    formattedTo: string;
    action: ReactNode;
};

/** Of most buttons. */
const BUTTON_WIDTH = 80;

/** Where two names have no room, the longer one gives way. */
const yieldByLength = (name: string) => ({flexShrink: name.length ** 2});

/** The first line of a card: from whom to whom, and the button. */
export function UserInfoAndActionButtonRow({from, formattedFrom, to, formattedTo, action}: UserInfoAndActionButtonRowProps) {
    const styles = useThemeStyles();
    // The shrink factor is the square of the name's length: 5 letters give 25 and 10 give 100, so
    // the longer name yields four times as much for each unit of its own width.
    const renderPerson = ({accountID, avatar}: PersonalDetails, name: string) => (
        <UserInfoCell accountID={accountID} avatar={avatar} displayName={name} avatarStyle={styles.pr1} containerStyle={yieldByLength(name)} />
    );
    // The people take all the width that the button leaves. The double negations turn an accountID
    // of 0 or an empty name into false, which React draws as nothing, whereas a bare 0 would be
    // drawn.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.ph3, styles.pt3]}>
            <View style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap1]}>
                {renderPerson(from, formattedFrom)}
                {!!to.accountID && !!formattedTo && (
                    <>
                        <Icon src={LedgerraIcons.ArrowRight} extraSmall />
                        {renderPerson(to, formattedTo)}
                    </>
                )}
            </View>
            {/* In line with its neighbours, and wider where a language or large letters need it. */}
            <View style={{minWidth: BUTTON_WIDTH}}>{action}</View>
        </View>
    );
}
