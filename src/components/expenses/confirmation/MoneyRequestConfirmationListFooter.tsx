/*
 * Renders the fields of an expense around its receipt, with switches for billable and reimbursable
 * and a row for the report. The row descriptions are derived together from the transaction and the
 * form, and renderRow turns each into a menu item that opens its step. An error found by the list
 * arrives as formError and is matched to its row by isMeant. In return each field reports where
 * its first row begins, so that the list can scroll there.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {MenuItemWithTopDescription} from '@/components/kit/menus/MenuItem';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import type {ConfirmationForm, ConfirmationRow} from '@/libs/model/ConfirmationUtils';
import {Navigation} from '@/libs/Navigation';
import {ConfirmationReceipt} from './ConfirmationReceipt';
import {getFieldRoute} from './fieldRoutes';
import {describeReportRow, describeSenderRow, type FieldRow, listFieldRows} from './fieldRows';
import type {MoneyRequestConfirmationListProps} from './types';

const ICONS = ['Stopwatch', 'CalendarSolid'] as const;

/**
 * The place picks one of several rows of the same field. When it is missing, the first one is
 * meant.
 */
export type ShownError = {row: ConfirmationRow; place?: number; text: string};

type FooterProps = MoneyRequestConfirmationListProps & {
    form: ConfirmationForm;
    formError: ShownError | undefined;
    /** Marks the fields that a scan has left empty. */
    shouldDisplayFieldError: boolean;
    didConfirm: boolean;
    /** Tells where a row begins, so that the list can scroll to its error. */
    onRowPlaced: (field: string, top: number) => void;
};

/** Of several tag levels those with a tag are meant, and of the lines of a per diem a single one. */
function isMeant({field, place, title}: FieldRow, error: ShownError): boolean {
    // An error on subrates with place 2 marks only the row whose place is 2, and without a place
    // the row at 0. A tag row without a title is passed over, since the fault lies in a tag that
    // was chosen. For other fields the name alone decides.
    return field === error.row && (field !== 'tag' || !!title) && (field !== 'subrates' || place === (error.place ?? 0));
}

/** The receipt and the fields of an expense. A press on a row opens its step. */
export function MoneyRequestConfirmationListFooter(props: FooterProps) {
    const {action, iouType, transaction, form, formError, shouldDisplayFieldError, didConfirm, isReadOnly = false} = props;
    const {onRowPlaced, onToggleBillable, onToggleReimbursable} = props;
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {translate} = useLocalize();
    // The three descriptions share one source and are recomputed together, so the rows cannot show
    // different states of the transaction.
    const {sender, fields, report} = useComputed(() => {
        const source = {action, iouType, transaction, form, translate};
        return {sender: describeSenderRow(source), fields: listFieldRows(source), report: describeReportRow(source)};
    }, [action, iouType, transaction, form, translate]);

    const getErrorText = (row: FieldRow) => {
        const hasFault = !!formError && isMeant(row, formError);
        // The amount and the date are needed in any case, the merchant only when its row says so.
        const isNeeded = row.field === 'amount' || row.field === 'date' || (row.field === 'merchant' && row.isRequired);
        // An empty field gets the general text for a required field, which takes precedence over
        // the text of the form error. A row that has a title skips this and can still show the
        // form error below.
        if (!row.title && ((shouldDisplayFieldError && isNeeded) || (hasFault && row.field === 'subrates'))) {
            return translate('common.error.fieldRequired');
        }
        // The empty string stands for no error, and renderRow relies on it being falsy to leave
        // out the red mark.
        return hasFault ? formError.text : '';
    };

    const renderRow = (row: FieldRow) => {
        const {field, place = 0, description, title, isRequired, badges} = row;
        // A fixed row stays closed even when the page can be edited. This one value governs the
        // press, the arrow and the highlight.
        const isEditable = !isReadOnly && !row.isFixed;
        const errorText = getErrorText(row);
        // The merchant is left out here, so an empty required merchant shows the "required" label
        // but not this hint.
        const isFlagged = isEditable && isRequired && !title && field !== 'merchant';
        // Only the row at place 0 reports its top, so that later rows of the same field do not
        // overwrite it. A tag row keeps its "required" label even when filled, while other rows
        // lose it once they have a title. The key joins field and place, as several rows can share
        // a field.
        return (
            <View key={`${field}${place}`} onLayout={({nativeEvent}) => place === 0 && onRowPlaced(field, nativeEvent.layout.y)}>
                <MenuItemWithTopDescription
                    description={description}
                    title={title}
                    titleStyle={field === 'amount' && [styles.textHeadlineH2, styles.textTabular]}
                    numberOfLinesTitle={field === 'amount' ? 0 : 2}
                    rightLabel={isRequired && !isReadOnly && (field === 'tag' || !title) ? translate('common.required') : ''}
                    errorText={errorText}
                    hintText={isFlagged ? translate('confirmation.flaggedWithout') : ''}
                    brickRoadIndicator={errorText ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                    highlighted={isEditable && row.isHighlighted}
                    interactive={isEditable}
                    shouldShowRightIcon={isEditable}
                    disabled={didConfirm}
                    shouldGreyOutWhenDisabled={false}
                    copyable={isReadOnly}
                    copyValue={title}
                    onPress={() => Navigation.navigate(getFieldRoute(field, place, props, transaction, form, Navigation.getActiveRoute()))}
                />
                {!!badges?.length && (
                    <View style={[styles.flexRow, styles.flexWrap, styles.gap2, styles.ph5, styles.pb2]}>
                        {badges.map(({key, text}) => (
                            <Badge key={key} text={text} icon={key === 'tripDays' ? icons.CalendarSolid : icons.Stopwatch} />
                        ))}
                    </View>
                )}
            </View>
        );
    };

    // Without a handler the switch is shown but disabled, just as on a read-only page or after
    // confirmation.
    const renderSwitch = (title: string, isActive: boolean, onToggle: ((isOn: boolean) => void) | undefined) => (
        <ToggleSettingOptionRow
            title={title}
            isActive={isActive}
            onToggle={(isOn) => onToggle?.(isOn)}
            disabled={isReadOnly || didConfirm || !onToggle}
            wrapperStyle={styles.ph5}
        />
    );

    // A fragment and not a View, because onLayout measures from the parent. Without a wrapper the
    // rows sit directly in the content of the list's scroll view, and their tops can be used as
    // scroll offsets. On a read-only page fields without a title are left out. An unset billable
    // counts as off, whereas an unset reimbursable counts as on.
    return (
        <>
            {sender && renderRow(sender)}
            <ConfirmationReceipt {...props} />
            {fields.filter(({title}) => title || !isReadOnly).map(renderRow)}
            {form.shouldShowBillable && renderSwitch(translate('common.billable'), !!transaction.billable, onToggleBillable)}
            {form.shouldShowReimbursable && renderSwitch(translate('common.reimbursable'), transaction.reimbursable !== false, onToggleReimbursable)}
            {report && renderRow(report)}
        </>
    );
}
