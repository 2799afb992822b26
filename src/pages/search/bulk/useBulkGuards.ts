import {useDecisionAccess} from '@/hooks/account/useDecisionAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useStableCallback} from '@/hooks/react/useStableCallback';
import {useSearchActions} from '@/hooks/search/useSearchContext';
import {useNetwork} from '@/hooks/store/useNetwork';

/** What stands before and after every entry of the menu. A guard that stops an action leaves the selection as it is. */
export function useBulkGuards() {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {isOffline} = useNetwork();
    const mayDecide = useDecisionAccess();
    const {clearSelectedTransactions} = useSearchActions();
    const readIsOffline = useStableCallback(() => isOffline);

    const tell = (title: string, prompt: string) =>
        void showConfirmModal({title, prompt, confirmText: translate('common.buttonConfirm'), shouldShowCancelButton: false});

    return {
        tell,
        online: (act: () => void) => () => (readIsOffline() ? tell(translate('common.youAppearToBeOffline'), translate('searchBulk.offline')) : act()),
        asDecider: (act: () => void) => () => mayDecide() && act(),
        endSelection: () => clearSelectedTransactions(false, true),
    };
}
