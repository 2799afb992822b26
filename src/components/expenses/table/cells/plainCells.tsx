/*
 * Lays out the cells that need no expense: they take finished texts, dates, states or a report,
 * and the expense cells build on the first few. `ColumnName` is drawn only beside a value, so an
 * empty cell does not announce a column with nothing in it. Cells made of a box with an icon,
 * colour or avatar return null when their text is missing. The text, amount and date cells keep
 * their text element even when it is empty.
 */
import {type StyleProp, type TextStyle, View} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextWithTooltip} from '@/components/kit/overlays/TextWithTooltip';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {
    getPolicyName,
    getReportStatusColorStyle,
    getReportStatusTranslation,
    getWorkspaceIcon,
    isExpenseReport,
    isInvoiceReport,
} from '@/libs/model/ReportUtils';
import {formatDay} from '@/libs/text/DateUtils';
import type {VectorAsset} from '@/styles';
import type {Report} from '@/types';
import {ColumnName} from '../TableCell';

const SMALL_ICON = 12;
/**
 * The cell does not shrink, yet the limit leaves neighbours a quarter of the line: of 300 points
 * it takes 225 at most.
 */
export const FIRM_CELL = {flexShrink: 0, maxWidth: '75%'} as const;

type TextCellProps = {text?: string; isLargeScreenWidth?: boolean; numberOfLines?: number};

/**
 * Undefined text becomes '', so callers can pass an optional value straight in. Without
 * `numberOfLines` the choice is left to `TextWithTooltip`.
 */
export function TextCell({text = '', isLargeScreenWidth = true, numberOfLines}: TextCellProps) {
    const styles = useThemeStyles();
    return (
        <>
            {!!text && <ColumnName />}
            <TextWithTooltip text={text} numberOfLines={numberOfLines} style={isLargeScreenWidth ? styles.lineHeightLarge : styles.lh20} />
        </>
    );
}

/** Money is never cut. */
export function AmountText({text, style, testID}: {text: string; style?: StyleProp<TextStyle>; testID?: string}) {
    // `style` comes last in the list below, so a caller can override these settings, including the
    // ones that stop wrapping and shrinking.
    const styles = useThemeStyles();
    return (
        <>
            {!!text && <ColumnName />}
            <Text testID={testID} style={[styles.textTabular, styles.textAlignRight, styles.textNoWrap, styles.flexShrink0, style]}>
                {text}
            </Text>
        </>
    );
}

type TextWithIconCellProps = {
    /**
     * May be undefined, as the icons come from a lazy loader. The text is drawn regardless.
     */
    icon: VectorAsset | undefined;
    text: string | undefined;
    textStyle?: StyleProp<TextStyle>;
    /** Keeps its text as long as its neighbours can give way. */
    isFirm?: boolean;
};

export function TextWithIconCell({icon, text, textStyle, isFirm = false}: TextWithIconCellProps) {
    const styles = useThemeStyles();
    // Leaves before the box is built; otherwise the icon would stand without a text and the empty
    // box would still take up a gap in its line.
    if (!text) {
        return null;
    }
    // Exactly one of the two shrink rules applies to the box. The text inside can shrink in both
    // cases, so a firm cell that reaches its maximum width cuts its text instead of overflowing.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap1, isFirm ? FIRM_CELL : styles.flexShrink1]}>
            <Icon src={icon} width={SMALL_ICON} height={SMALL_ICON} />
            <TextWithTooltip text={text} style={[styles.textLabelSupporting, styles.flexShrink1, textStyle]} />
        </View>
    );
}

export function DateCell({date, isLargeScreenWidth = true}: {date: string | undefined; isLargeScreenWidth?: boolean}) {
    const styles = useThemeStyles();
    // A missing date is passed on to `formatDay`; the column name below depends on the text that
    // comes back, not on `date`.
    const text = formatDay(date);
    return (
        <>
            {!!text && <ColumnName />}
            <TextWithTooltip text={text} style={isLargeScreenWidth ? styles.lineHeightLarge : styles.textLabelSupporting} />
        </>
    );
}

export function StatusCell({stateNum, statusNum}: Partial<Pick<Report, 'stateNum' | 'statusNum'>>) {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {translate} = useLocalize();
    const text = getReportStatusTranslation({stateNum, statusNum, translate});
    const colors = getReportStatusColorStyle(theme, stateNum, statusNum);
    // Both are needed, since the badge reads two colours from `colors` and would be a blank patch
    // without a text. States that have no wording or no colours show no badge.
    if (!text || !colors) {
        return null;
    }
    return (
        <View style={[styles.reportStatusContainer, styles.alignSelfStart, {backgroundColor: colors.backgroundColor}]}>
            <ColumnName />
            <Text style={[styles.reportStatusText, {color: colors.textColor}]}>{text}</Text>
        </View>
    );
}

export function WorkspaceCell({policyID, report}: {policyID?: string; report?: Report}) {
    const styles = useThemeStyles();
    // Name and icon are read together, and only for expense and invoice reports. Any other report,
    // or none, gives undefined.
    const workspace = useComputed(
        () => (isExpenseReport(report) || isInvoiceReport(report) ? {name: getPolicyName({report}), source: getWorkspaceIcon(report).source} : undefined),
        [report],
    );
    // Covers both a report of another kind and a workspace whose name is empty. `policyID` plays
    // no part in this: it only identifies the avatar, while name and picture come from the report.
    if (!workspace?.name) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            <ColumnName />
            <Avatar
                source={workspace.source}
                name={workspace.name}
                avatarID={policyID}
                type={CONST.ICON_TYPE_WORKSPACE}
                size={CONST.AVATAR_SIZE.MID_SUBSCRIPT}
            />
            <TextWithTooltip text={workspace.name} style={styles.flex1} />
        </View>
    );
}
// The name under which React's developer tools list this component.
WorkspaceCell.displayName = 'ReportInfoCell';

/** How many expenses a group has. */
export function ExpensesDataCell({count}: {count: number}) {
    // Zero becomes "0", a text that is not empty, so the cell and its column name still appear.
    return <TextCell text={String(count)} />;
}
