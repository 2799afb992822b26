/*
 * Draws the debug row for the selected tab once debug mode is on and the row's code has arrived.
 */
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {NavigationTab} from '@/SCREENS';

const view = createLateModule(() => import('./DebugTabView'));

/** Only there, and only loaded, in debug mode. */
export function LateDebugTabView({selectedTab}: {selectedTab: NavigationTab}) {
    const [isDebugMode = false] = useKorundWithSnapshot(KORUNDKEYS.IS_DEBUG_MODE_ENABLED);
    const module = useLateModule(view, isDebugMode);
    // Both are checked, so the row goes when debug mode is switched off, even after its code was
    // loaded.
    return isDebugMode && module ? <module.DebugTabView selectedTab={selectedTab} /> : null;
}
