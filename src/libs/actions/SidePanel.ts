import {WRITE_COMMANDS} from '@/COMMANDS';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, mergeUpdate} from '@/korund';
import {writeWithNoDuplicatesConflictAction} from '@/libs/network/API';
import {buildFailureData} from '@/libs/records/buildFailureData';
import type {SidePanelState} from '@/types';

function saveSidePanel(changes: SidePanelState): void {
    const current = Korund.get(KORUNDKEYS.NVP_SIDE_PANEL);
    const after = {...current, ...changes};
    if (!!after.open === !!current?.open && !!after.openNarrowScreen === !!current?.openNarrowScreen) {
        return;
    }
    const name = KORUNDKEYS.NVP_SIDE_PANEL;
    writeWithNoDuplicatesConflictAction(
        WRITE_COMMANDS.SET_NAME_VALUE_PAIR,
        {name, value: JSON.stringify(after)},
        {optimisticData: [mergeUpdate(name, changes)], failureData: buildFailureData(name, current, changes)},
        (request) => request.command === WRITE_COMMANDS.SET_NAME_VALUE_PAIR && request.data?.name === name,
    );
}

/** Opens the help panel on the kind of layout that the user has now. */
export function openSidePanel(isNarrowScreen: boolean): void {
    saveSidePanel(isNarrowScreen ? {openNarrowScreen: true} : {open: true});
}

export function closeSidePanel(isNarrowScreen: boolean): void {
    saveSidePanel(isNarrowScreen ? {open: false, openNarrowScreen: false} : {open: false});
}
