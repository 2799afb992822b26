/*
 * Routes one press of the back button to one of two callbacks, depending on whether selection mode
 * is on.
 */
import {useMobileSelectionMode} from '@/hooks/lists/useMobileSelectionMode';
import {useHandleBackButton} from '@/hooks/navigation/useHandleBackButton';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';

type SearchBackPress = {onClearSelection: () => void; onNavigationCallBack: () => void};

/** The phone's back button first ends the selection, and only then leaves the page. */
export function useSearchBackPress({onClearSelection, onNavigationCallBack}: SearchBackPress): void {
    const isSelecting = useMobileSelectionMode();
    useHandleBackButton(() => {
        if (isSelecting) {
            onClearSelection();
            turnOffMobileSelectionMode();
        } else {
            onNavigationCallBack();
        }
        // Both branches end here, so a press that only cleared the selection gives the same answer
        // as one that navigated.
        return true;
    });
}
