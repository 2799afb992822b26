import {useEffect} from 'react';
import {BackHandler} from 'react-native';
import {turnOffMobileSelectionMode} from '@/libs/actions/MobileSelectionMode';
import {useIsScreenFocused} from './useIsScreenFocused';
import {useMobileSelectionMode} from './useMobileSelectionMode';

type SearchBackPress = {onClearSelection: () => void; onNavigationCallBack: () => void};

/** The phone's back button first ends the selection, and only then leaves the page. */
export function useSearchBackPress({onClearSelection, onNavigationCallBack}: SearchBackPress): void {
    const isFocused = useIsScreenFocused();
    const isSelecting = useMobileSelectionMode();

    useEffect(() => {
        if (!isFocused) {
            return;
        }
        const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
            if (isSelecting) {
                onClearSelection();
                turnOffMobileSelectionMode();
            } else {
                onNavigationCallBack();
            }
            return true;
        });
        return () => subscription.remove();
    }, [isFocused, isSelecting, onClearSelection, onNavigationCallBack]);
}
