import {use} from 'react';
import {CONST} from '@/CONST';
import {PressableWithoutFocus} from '@/components/kit/wrappers/Pressable';
import {ShowContextMenuContext} from '@/hooks/chat/ShowContextMenuContext';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getReportIDForExpense} from '@/libs/model/MergeTransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Report} from '@/types';
import {ExpenseReceipt, type ExpenseReceiptProps} from './ExpenseReceipt';

type PressableReceiptImageProps = ExpenseReceiptProps & {report?: Pick<Report, 'reportID'>; readonly?: boolean; mergeTransactionID?: string};

/** A receipt that opens in the viewer. */
export function PressableReceiptImage({report, readonly = false, mergeTransactionID, ...receipt}: PressableReceiptImageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const row = use(ShowContextMenuContext);
    const {transaction} = receipt;

    const open = () => {
        const reportID = (row.transactionThreadReport ?? row.report ?? report)?.reportID ?? getReportIDForExpense(transaction);
        Navigation.navigate(ROUTES.TRANSACTION_RECEIPT.getRoute(reportID, transaction.transactionID, readonly, mergeTransactionID));
    };

    return (
        <PressableWithoutFocus
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate('accessibilityHints.viewAttachment')}
            sentryLabel={CONST.SENTRY_LABEL.RECEIPT.IMAGE}
            style={[styles.w100, styles.h100]}
            focusStyle={styles.focusRingInset}
            onPress={open}
        >
            <ExpenseReceipt {...receipt} />
        </PressableWithoutFocus>
    );
}
