/*
 * Shows the receipt that is drawn from an expense's own data instead of from a picture file. The
 * page looks up the expense named in the route and hands the finished drawing to the attachment
 * viewer, together with the loading state of the app. The centred drawing is exported because the
 * viewer for ordinary receipts uses it too.
 */
import {EReceipt} from '@/components/attachments/receipts/EReceipt';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {ScreenRoute} from '@/libs/Navigation';
import {getTransaction} from '@/libs/records/transactions';
import type {SCREENS} from '@/SCREENS';
import type {Transaction} from '@/types';
import {AttachmentModalContainer} from '../viewer/AttachmentModalContainer';

/**
 * The content grows to at least the height of the scroll view, which gives the centring room to
 * work; a taller receipt simply scrolls.
 */
export function CentredEReceipt({transaction}: {transaction: Transaction}) {
    const styles = useThemeStyles();
    return (
        <ScrollView contentContainerStyle={[styles.flexGrow1, styles.alignItemsCenter, styles.justifyContentCenter, styles.pv5]}>
            <EReceipt transactionItem={transaction} />
        </ScrollView>
    );
}

export function EReceiptPage({route}: {route: ScreenRoute<typeof SCREENS.ERECEIPT>}) {
    const {translate} = useLocalize();
    const {transactionID} = route.params;
    const transaction = useComputed(() => getTransaction(transactionID), [transactionID]);
    const isLoading = useComputed(() => !!Korund.get(KORUNDKEYS.IS_LOADING_APP), []);
    // An expense that is missing or has no such receipt yields false here, and the container is
    // then given no drawing.
    const drawing = !!transaction?.hasEReceipt && <CentredEReceipt transaction={transaction} />;
    return <AttachmentModalContainer contentProps={{headerTitle: translate('common.receipt'), drawing, isLoading}} />;
}
