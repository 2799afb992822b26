/*
 * Holds the volume in shared values and passes each change on to the current player. Both ways of
 * changing it go through updateVolume, so the player and the shared value move together.
 */
import {createContext, type ReactNode, use} from 'react';
import {type SharedValue, useSharedValue} from 'react-native-reanimated';
import {usePlaybackContext} from './PlaybackContext';

type VolumeContextValue = {
    /** From 0, which counts as muted, to 1. */
    volume: SharedValue<number>;
    lastNonZeroVolume: SharedValue<number>;
    updateVolume: (volume: number) => void;
    toggleMute: () => void;
};

const VolumeContext = createContext<VolumeContextValue | undefined>(undefined);

/** One volume for all videos. The app starts muted. */
export function VolumeContextProvider({children}: {children: ReactNode}) {
    const {currentVideoPlayerRef} = usePlaybackContext();
    const volume = useSharedValue(0);
    const lastNonZeroVolume = useSharedValue(1);

    // Without a current player nothing happens, and the shared value stays as it was. Exactly 0
    // also sets the player's mute flag, and any other number clears it.
    const updateVolume = (next: number) => {
        if (currentVideoPlayerRef.current) {
            currentVideoPlayerRef.current.setStatus({volume: next, isMuted: next === 0});
            volume.set(next);
        }
    };
    // From 0.4 the first call stores 0.4 and goes to 0, and the next brings 0.4 back. Before
    // anything was stored, unmuting gives 1.
    const toggleMute = () => {
        const now = volume.get();
        if (now !== 0) {
            lastNonZeroVolume.set(now);
        }
        updateVolume(now === 0 ? lastNonZeroVolume.get() : 0);
    };
    return <VolumeContext value={{volume, lastNonZeroVolume, updateVolume, toggleMute}}>{children}</VolumeContext>;
}

export function useVolumeContext(): VolumeContextValue {
    const value = use(VolumeContext);
    if (!value) {
        throw new Error('useVolumeContext must be used within a VolumeContextProvider');
    }
    return value;
}
