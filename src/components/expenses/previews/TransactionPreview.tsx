import type {ComponentProps} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMessageMenu} from '@/hooks/chat/useMessageMenu';
import {useCloseErrors} from '@/hooks/expenses/useCloseErrors';
import {useTransactionsByID} from '@/hooks/expenses/useTransactionsByID';
import {useTransactionViolations} from '@/hooks/expenses/useTransactionViolations';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund';
import {dismissErrorsOnCard, ensureExpenseThreadID, getReviewNavigationRoute} from '@/libs/actions/IOU';
import {toMemberID} from '@/libs/base/toMemberID';
import {getLinkedTransactionID} from '@/libs/model/ReportActionsUtils';
import {isExpenseReport, isInvoiceReport, isPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {isTransactionPendingDelete, listReplaceable, removeSettledAndApprovedTransactions} from '@/libs/model/TransactionUtils';
import {listDuplicateIDs} from '@/libs/model/ViolationsUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {SelectionBlocker} from '@/libs/ui/SelectionBlocker';
import {canUseTouchScreen} from '@/platform/touchScreen';
import type {ReportAction, Transaction, TransactionViolations} from '@/types';
import {describeExpenseCard} from './describeExpenseCard';
import {TransactionPreviewContent} from './TransactionPreviewContent';

const {REPORT, TRANSACTION} = KORUNDKEYS.COLLECTION;

/** For a card in a row of cards, through which the arrow keys lead. */
export type CardKeyProps = Pick<ComponentProps<typeof PressableWithoutFeedback>, 'onBlur' | 'onFocus' | 'ref' | 'tabIndex'>;

export type TransactionPreviewProps = {
    /** The action that stands for the expense. */
    action: ReportAction | undefined;
    /** The action's own, unless given. */
    transactionID?: string;
    chatReportID?: string;
    isBillSplit?: boolean;
    shouldShowPayerAndReceiver?: boolean;
    /** The card is one of the duplicates under review, and may be the one that is kept. */
    isReviewingDuplicates?: boolean;
    /** What stands around the card fades it already, and tells why it was refused. */
    shouldHidePendingState?: boolean;
    shouldDisplayContextMenu?: boolean;
    containerStyles?: StyleProp<ViewStyle>;
    transactionPreviewWidth?: number;
    keyProps?: CardKeyProps;
    onPreviewPressed?: () => void;
};

function KeepButton({transaction, action, violations}: {transaction: Transaction; action: ReportAction; violations: TransactionViolations}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [duplicates] = useTransactionsByID(listDuplicateIDs(violations));
    const [kept, open] = useComputed(
        () => [removeSettledAndApprovedTransactions([transaction]), listReplaceable(duplicates)] as const,
        [transaction, duplicates],
    );
    if (kept.length === 0 || open.length === 0 || isTransactionPendingDelete(transaction)) {
        return null;
    }
    const navigateToReviewFields = () => {
        const threadID = ensureExpenseThreadID(action);
        if (threadID) {
            Navigation.navigate(getReviewNavigationRoute(Navigation.getActiveRoute(), threadID, transaction, open));
        }
    };
    return <Button success text={translate('violations.keepThisOne')} style={styles.mt2} onPress={navigateToReviewFields} />;
}

/** The card of one expense. */
export function TransactionPreview({
    action,
    transactionID = getLinkedTransactionID(action),
    chatReportID,
    isBillSplit = false,
    shouldShowPayerAndReceiver = false,
    isReviewingDuplicates = false,
    shouldHidePendingState = false,
    shouldDisplayContextMenu = true,
    containerStyles,
    transactionPreviewWidth,
    keyProps,
    onPreviewPressed,
}: TransactionPreviewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const showMenu = useMessageMenu();
    const [transaction] = useKorundWithSnapshot(memberKey(TRANSACTION, toMemberID(transactionID)));
    const [iouReport] = useKorundWithSnapshot(memberKey(REPORT, toMemberID(transaction?.reportID)));
    const violations = useTransactionViolations(transactionID);
    const errors = shouldHidePendingState ? undefined : transaction?.errors;
    const dismissErrors = () => transaction && dismissErrorsOnCard(transaction, action);
    const closeErrors = useCloseErrors(errors, dismissErrors);
    const card = useComputed(() => {
        const isReportAPolicyExpenseChat = isExpenseReport(iouReport) || isInvoiceReport(iouReport) || isPolicyExpenseChat(getReport(chatReportID));
        return describeExpenseCard({transaction, action, iouReport, violations, isBillSplit, isReportAPolicyExpenseChat, shouldShowPayerAndReceiver, errors});
    }, [transaction, action, iouReport, violations, isBillSplit, chatReportID, shouldShowPayerAndReceiver, errors]);

    const sentence = [card.name, card.amount, card.heading, card.category, card.tag, card.share, card.direction, card.problem].filter(Boolean).join(', ');
    return (
        <View style={[containerStyles, !!transactionPreviewWidth && {width: transactionPreviewWidth}]} testID="TransactionPreview">
            <OfflineWithFeedback
                pendingAction={transaction?.pendingAction}
                errors={errors}
                onClose={closeErrors}
                dismissError={dismissErrors}
                shouldDisableOpacity={shouldHidePendingState}
                shouldHideOnDelete={false}
                needsOffscreenAlphaCompositing
            >
                <PressableWithoutFeedback
                    {...keyProps}
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={onPreviewPressed && (card.isLoading ? translate('common.loading') : sentence)}
                    interactive={!!onPreviewPressed}
                    style={styles.expenseCard}
                    hoverStyle={styles.expenseCardHovered}
                    focusStyle={styles.focusRingInset}
                    onPress={() => onPreviewPressed?.()}
                    onPressIn={() => canUseTouchScreen() && SelectionBlocker.block()}
                    onPressOut={() => SelectionBlocker.unblock()}
                    onLongPress={shouldDisplayContextMenu ? showMenu : undefined}
                >
                    <TransactionPreviewContent card={card} transaction={transaction} />
                </PressableWithoutFeedback>
                {isReviewingDuplicates && !!transaction && !!action && <KeepButton transaction={transaction} action={action} violations={violations} />}
            </OfflineWithFeedback>
        </View>
    );
}
