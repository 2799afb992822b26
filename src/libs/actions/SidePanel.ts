import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {SidePanelState} from '@/types';

/** The panel covers what somebody is doing, so the other devices of theirs don't hear of it. */
function saveSidePanel(changes: SidePanelState): void {
    const current = Korund.get(KORUNDKEYS.NVP_SIDE_PANEL);
    const after = {...current, ...changes};
    if (!!after.open !== !!current?.open || !!after.openNarrowScreen !== !!current?.openNarrowScreen) {
        Korund.merge(KORUNDKEYS.NVP_SIDE_PANEL, changes);
    }
}

/** Opens the help panel on the kind of layout that the user has now. */
export function openSidePanel(isNarrowScreen: boolean): void {
    saveSidePanel(isNarrowScreen ? {openNarrowScreen: true} : {open: true});
}

export function closeSidePanel(isNarrowScreen: boolean): void {
    saveSidePanel(isNarrowScreen ? {open: false, openNarrowScreen: false} : {open: false});
}
