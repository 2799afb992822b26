/*
 * Draws the action of a search row: a badge when the work is finished, a settlement button when
 * the row is to be paid, and one plain button for the other actions. `item.action` picks the
 * branch, and `ActionCell` works out the waiting and settling flags that `PayButton` receives. The
 * report and policy behind a press come from the snapshot stored under the query's hash, not from
 * the props. Paying and approving first ask `mayDecide`. Offline, a waiting button is disabled
 * instead of spinning.
 */
import {useLayoutEffect} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {useIsSettling} from '@/components/expenses/header/useIsSettling';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import type {OnPay} from '@/components/payments/SettlementButton';
import {SettlementButton} from '@/components/payments/SettlementButton';
import {SearchScopeProvider} from '@/components/search/SearchScopeProvider';
import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {payReport} from '@/libs/actions/IOU';
import {getAmountToPay, getPayMoneyOnSearchInvoiceParams, handleActionButtonPress, payMoneyRequestOnSearch} from '@/libs/actions/Search';
import {canIOUBePaid, isInvoiceReport, isIOUReport} from '@/libs/model/ReportUtils';
import {readPolicyEntry, readReportEntry} from '@/libs/model/SearchUIUtils';
import {convertToDisplayString} from '@/libs/text/CurrencyUtils';
import {noteSceneChange} from '@/libs/ui/strayPresses';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons, StyleVariables} from '@/styles';
import type {TransactionListItemType, TransactionReportGroupListItemType} from '@/types';
import {isActionLoading} from './actionLoading';
import type {SearchRowProps} from './types';

const {APPROVE, DONE, PAID, PAY, REVIEW, VIEW} = CONST.SEARCH.ACTION_TYPES;

type MoneyRow = TransactionListItemType | TransactionReportGroupListItemType;

/**
 * `goToItem` opens the row. It serves as the way out for a press that can't be carried out in the
 * list, so the row has to pass the same opening it uses for its own press.
 */
type ActionCellProps = Pick<SearchRowProps<MoneyRow>, 'item' | 'queryJSONHash' | 'searchKey' | 'isTabStop' | 'onDEWModalOpen'> & {
    isDisabled: boolean;
    goToItem: () => void;
};

/** What stands in place of the button when nothing is left to do. */
export function DoneBadge({text}: {text: string}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap1, {height: StyleVariables.componentSizeSmall}]}>
            <Icon src={LedgerraIcons.Checkmark} extraSmall />
            <Text numberOfLines={1} style={[styles.textLabelSupporting, styles.flexShrink1]}>
                {text}
            </Text>
        </View>
    );
}

/**
 * Finds a report in the snapshot of one search, and the policy through that report's own
 * `policyID`. When the report isn't there, the policy is looked up with undefined. `PayButton`
 * also calls this with the ID of the chat and takes just the report from the result.
 */
function readRecords(hash: number, reportID: string | undefined) {
    const data = Korund.get(memberKey(KORUNDKEYS.COLLECTION.SNAPSHOT, hash))?.data;
    const report = readReportEntry(data, reportID);
    return {report, policy: readPolicyEntry(data, report?.policyID)};
}

type PayButtonProps = ActionCellProps & {isLoading: boolean; isSettling: boolean};

function PayButton({item, queryJSONHash: hash, searchKey, isDisabled, isLoading, isSettling, goToItem}: PayButtonProps) {
    const {isOffline} = useNetwork();
    const mayDecide = useDecisionAccess();
    // An item is either a report with its `transactions` or a lone expense, which is wrapped as
    // `[item]` so that `canIOUBePaid` receives a list in both cases. Its answer is negated: not
    // payable here means that only paying elsewhere is offered.
    const {report, onlyShowPayElsewhere} = useComputed(() => {
        const {report: found, policy} = readRecords(hash, item.reportID);
        const expenses = 'transactions' in item ? item.transactions : [item];
        return {report: found, onlyShowPayElsewhere: !canIOUBePaid(found, readRecords(hash, found?.chatReportID).report, policy, expenses)};
    }, [hash, item]);

    const amount = getAmountToPay(report);

    const pay: OnPay = (paymentType, payAsBusiness, methodID, paymentMethod, throughPolicyID) => {
        // This stands before all the branches, so a refused press neither pays nor leaves the
        // list.
        if (!mayDecide()) {
            return;
        }
        // Past this branch both `report` and `amount` are set, which the payments below rely on.
        // An amount of 0 counts as missing here. A `throughPolicyID` diverts the press for an IOU
        // report only; with another kind of report the payment goes ahead.
        if (!report || !amount || (throughPolicyID && isIOUReport(report))) {
            // Moving a debt into a workspace, and settling a report of nothing, are done on the report's page.
            goToItem();
        } else if (isOffline) {
            // Offline the payment goes through the report's own action, which gets the whole
            // report. The request further down is for online use and carries the query's hash and
            // search key.
            payReport(report, {paymentMethodType: paymentType, payAsBusiness, methodID, paymentMethod});
        } else {
            // Just an invoice needs these extra parameters. Otherwise `invoice` is undefined, and
            // spreading undefined into the payment adds no fields.
            const invoice = isInvoiceReport(report) ? getPayMoneyOnSearchInvoiceParams(report.policyID, payAsBusiness, methodID, paymentMethod) : undefined;
            // The promise isn't awaited: the spinner follows `isActionLoading`, not this call.
            void payMoneyRequestOnSearch(hash, [{amount, paymentType, reportID: report.reportID, ...invoice}], searchKey);
        }
    };

    // Waiting online gives `isLoading` true and leaves the button enabled by these props; waiting
    // offline gives `isLoading` false and `isDisabled` true. Settling disables it in both cases
    // but keeps its normal look.
    return (
        <SearchScopeProvider isOnSearch={false}>
            <SettlementButton
                shouldUseShortForm
                buttonSize={CONST.DROPDOWN_BUTTON_SIZE.SMALL}
                iouReport={report}
                chatReportID={report?.chatReportID}
                policyID={report?.policyID}
                currency={report?.currency}
                formattedAmount={convertToDisplayString(amount, report?.currency)}
                onlyShowPayElsewhere={onlyShowPayElsewhere}
                enablePaymentsRoute={ROUTES.ENABLE_PAYMENTS}
                onPress={pay}
                isDisabled={isDisabled || isSettling || (isLoading && isOffline)}
                shouldStayNormalOnDisable={isSettling}
                isLoading={isLoading && !isOffline}
            />
        </SearchScopeProvider>
    );
}

/** The one button of an expense or a report. It alone spins while the server takes the step. */
export function ActionCell(props: ActionCellProps) {
    const {item, queryJSONHash: hash, searchKey, isTabStop, isDisabled, goToItem, onDEWModalOpen} = props;
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const mayDecide = useDecisionAccess();
    const {action, reportID} = item;
    // Besides the spinner, this flag drives the layout effect below. While it is true the effect
    // hands over `noteSceneChange` as its cleanup, so React calls that when the wait ends or when
    // the cell unmounts in the middle of it, and not when the wait begins.
    const isWaiting = useComputed(() => isActionLoading(reportID), [reportID]);
    const text = translate(`searchPage.actions.${action}`);
    const isSettling = useIsSettling(action);
    // A step that is done may take the row out of the list, and the next row's button comes to lie where this one was.
    useLayoutEffect(() => (isWaiting ? noteSceneChange : undefined), [isWaiting]);

    // The returns by action start here, after the last hook. A row's action can change between
    // renders, and React needs the same hooks to run each time.
    if (action === PAID || action === DONE) {
        return <DoneBadge text={text} />;
    }
    if (action === PAY) {
        return <PayButton {...props} isLoading={isWaiting} isSettling={isSettling} />;
    }
    // VIEW and REVIEW don't count as steps: their button has no success colour, doesn't spin and
    // isn't disabled by an offline wait.
    const isStep = action !== VIEW && action !== REVIEW;
    const press = () => {
        // Only APPROVE is asked about here. PAY has already gone to `PayButton`, which asks for
        // itself.
        if (action === APPROVE && !mayDecide()) {
            return;
        }
        // The records and the last payment method are read at the press, so the handler works with
        // what the store holds then, not with what it held when the button was drawn.
        const {report, policy} = readRecords(hash, reportID);
        handleActionButtonPress(hash, item, goToItem, report, policy, Korund.get(KORUNDKEYS.NVP_LAST_PAYMENT_METHOD), searchKey, onDEWModalOpen);
    };
    return (
        <Button
            small
            isNested
            success={isStep}
            text={text}
            tabIndex={isTabStop ? 0 : -1}
            // Offline it would spin for ever.
            isLoading={isStep && isWaiting && !isOffline}
            isDisabled={isDisabled || isSettling || (isStep && isWaiting && isOffline)}
            shouldStayNormalOnDisable={isSettling}
            onPress={press}
        />
    );
}
