import {type AudioPlayer, createAudioPlayer, setAudioModeAsync} from 'expo-audio';
import {SOUND_FILES} from './files';

export type SoundName = keyof typeof SOUND_FILES;

const players = new Map<SoundName, AudioPlayer>();

let preparation: Promise<void> | undefined;

/** Plays a sound from its beginning. A phone that is switched to silent stays silent, and somebody's music goes on. */
export async function play(name: SoundName): Promise<void> {
    preparation ??= setAudioModeAsync({playsInSilentMode: false, interruptionMode: 'mixWithOthers'});
    await preparation;
    const player = players.get(name) ?? createAudioPlayer(SOUND_FILES[name]);
    players.set(name, player);
    await player.seekTo(0);
    player.play();
}

/** Lets go of all sounds. They are loaded again when they are needed. */
export function release(): void {
    for (const player of players.values()) {
        player.remove();
    }
    players.clear();
}
