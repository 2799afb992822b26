/** The app's short sounds. `scripts/makeSounds.ts` makes the files. */
export const SOUND_FILES = {
    success: require('../../../assets/sounds/success.wav') as number,
    attention: require('../../../assets/sounds/attention.wav') as number,
    receive: require('../../../assets/sounds/receive.wav') as number,
    done: require('../../../assets/sounds/done.wav') as number,
};
