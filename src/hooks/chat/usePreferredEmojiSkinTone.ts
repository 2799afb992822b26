/*
 * Gives the chosen skin tone as a number, or the default if none is stored, with a setter that
 * saves a new choice.
 */
import {CONST} from '@/CONST';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updatePreferredSkinTone} from '@/libs/actions/User';

export function usePreferredEmojiSkinTone(): [skinTone: number, setSkinTone: (skinTone: number) => void] {
    const [stored] = useKorundWithSnapshot(KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE);
    // Older versions stored it as a text.
    const skinTone = Number(stored ?? CONST.EMOJI_DEFAULT_SKIN_TONE);
    const setSkinTone = (chosen: number) => {
        // Both sides are numbers, so choosing 3 when '3' is stored saves nothing.
        if (chosen !== skinTone) {
            updatePreferredSkinTone(chosen);
        }
    };
    return [skinTone, setSkinTone];
}
