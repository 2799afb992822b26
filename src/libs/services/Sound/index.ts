import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getPlatform} from '@/platform/appInfo';
import {play, release, type SoundName} from '@/platform/sound';

export type {SoundName} from '@/platform/sound';

export const SOUNDS = {
    /** Money has been paid or a task is done. */
    SUCCESS: 'success',
    /** Somebody wants something of this person. */
    ATTENTION: 'attention',
    /** A message has come. */
    RECEIVE: 'receive',
    /** The person's own message or expense is on its way. */
    DONE: 'done',
} as const satisfies Record<string, SoundName>;

/** Plays a short sound, unless the person has muted the app on this kind of device. */
export function playSound(name: SoundName): void {
    if (!Korund.get(KORUNDKEYS.NVP_MUTED_PLATFORMS)?.[getPlatform()]) {
        // A sound that can't be played is not worth a word.
        play(name).catch(() => {});
    }
}

/** Frees the memory of the loaded sounds, as when the app is reset. */
export function clearSoundAssetsCache(): void {
    release();
}
