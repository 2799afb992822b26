import {createContext, useContext, useSyncExternalStore} from 'react';
import {getTopModalLayer, subscribeToModalLayers} from '@/libs/ui/modalLayers';

/** The layer of the modal in which a component stands; nothing on a page. */
export const OwnModalContext = createContext<string | undefined>(undefined);

/** Whether a modal lies over what stands in the given one, or that one is on the way out. */
export function isCoveredByModal(ownID: string | undefined): boolean {
    const top = getTopModalLayer();
    return !!top && (top.id !== ownID || top.isLeaving);
}

/** Whether a modal lies over the component, or its own is on the way out. Keys are not meant for it then. */
export function useIsCoveredByModal(): boolean {
    const ownID = useContext(OwnModalContext);
    const getIsCovered = () => isCoveredByModal(ownID);
    return useSyncExternalStore(subscribeToModalLayers, getIsCovered, getIsCovered);
}
