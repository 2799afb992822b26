/*
 * Shares a full-screen flag and a pair of functions that freeze and release the window dimensions.
 * Locking stores the given dimensions in state, and a second, nested context hands them to the
 * layout hooks below; undefined there means that nothing is locked.
 */
import {createContext, type ReactNode, type RefObject, use, useRef, useState} from 'react';
import {LockedWindowDimensionsContext, type WindowDimensions} from '@/hooks/layout/useWindowDimensions';

type FullScreenContextValue = {
    /**
     * A reference, so changing it renders nothing; read it at the moment it is needed.
     */
    isFullScreenRef: RefObject<boolean>;
    lockWindowDimensions: (dimensions: WindowDimensions) => void;
    unlockWindowDimensions: () => void;
};

export const FullScreenContext = createContext<FullScreenContextValue | undefined>(undefined);

/** While a video fills the screen the app behind it keeps its layout. Another one could take the player away. */
export function FullScreenContextProvider({children}: {children: ReactNode}) {
    const isFullScreenRef = useRef(false);
    const [locked, setLocked] = useState<WindowDimensions>();
    // Created once and kept, so locking changes only the inner context and does not render the
    // users of this one again.
    const [value] = useState<FullScreenContextValue>(() => ({
        isFullScreenRef,
        lockWindowDimensions: setLocked,
        unlockWindowDimensions: () => setLocked(undefined),
    }));
    return (
        <FullScreenContext value={value}>
            <LockedWindowDimensionsContext value={locked}>{children}</LockedWindowDimensionsContext>
        </FullScreenContext>
    );
}

export function useFullScreenContext(): FullScreenContextValue {
    const value = use(FullScreenContext);
    if (!value) {
        throw new Error('useFullScreenContext must be used within a FullScreenContextProvider');
    }
    return value;
}
