import {useLocalize} from '@/hooks/look/useLocalize';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {isWaitingForApproval, rejectMoneyRequest} from '@/libs/actions/IOU';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {Growl} from '@/libs/ui/Growl';
import type {SCREENS} from '@/SCREENS';
import {type ReasonFormViewProps, RejectReasonFormView} from './ReasonFormViews';

export function RejectReasonPage({route}: {route: ScreenRoute<typeof SCREENS.MONEY_REQUEST.REJECT>}) {
    const {translate} = useLocalize();
    const {removeTransaction} = useSearchActions();
    const {transactionID, reportID, backTo} = route.params;

    const reject: ReasonFormViewProps['onSubmit'] = ({comment}) => {
        if (!isWaitingForApproval(transactionID, reportID)) {
            Growl.error(translate('common.error.requestModified'));
        }
        const nextRoute = rejectMoneyRequest(transactionID, reportID, comment);
        removeTransaction(transactionID);
        Navigation.dismissModal();
        if (nextRoute) {
            void Navigation.isNavigationReady().then(() => Navigation.goBack(nextRoute));
        }
    };

    return <RejectReasonFormView onSubmit={reject} backTo={backTo} />;
}
