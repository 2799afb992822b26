export type SoundName = keyof typeof import('./files').SOUND_FILES;

const players = new Map<SoundName, HTMLAudioElement>();

/** Plays a sound from its beginning. Rejects until the person has touched the page: browsers want it so. */
export async function play(name: SoundName): Promise<void> {
    if (typeof Audio === 'undefined') {
        return;
    }
    // Programs that run the app under Node can't load these, and never get here.
    const [{Asset}, {SOUND_FILES}] = await Promise.all([import('expo-asset'), import('./files')]);
    const player = players.get(name) ?? new Audio(Asset.fromModule(SOUND_FILES[name]).uri);
    players.set(name, player);
    player.currentTime = 0;
    await player.play();
}

/** Lets go of all sounds. They are loaded again when they are needed. */
export function release(): void {
    players.clear();
}
