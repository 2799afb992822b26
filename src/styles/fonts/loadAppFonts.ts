/*
 * Lists the font files of the app in one table and hands them to the platform loader in a single
 * call. Each row carries both ways of naming a cut, so phones and browsers share the table. The
 * names have to match `families.ts` to the letter, and the families the first entry of the stacks
 * in `families.web.ts`. The regular text file stands in it twice, the second time under the
 * upright family.
 */
import {JetBrainsMono_400Regular} from '@expo-google-fonts/jetbrains-mono/400Regular';
import {JetBrainsMono_400Regular_Italic} from '@expo-google-fonts/jetbrains-mono/400Regular_Italic';
import {JetBrainsMono_700Bold} from '@expo-google-fonts/jetbrains-mono/700Bold';
import {JetBrainsMono_700Bold_Italic} from '@expo-google-fonts/jetbrains-mono/700Bold_Italic';
import {PlusJakartaSans_400Regular} from '@expo-google-fonts/plus-jakarta-sans/400Regular';
import {PlusJakartaSans_400Regular_Italic} from '@expo-google-fonts/plus-jakarta-sans/400Regular_Italic';
import {PlusJakartaSans_600SemiBold} from '@expo-google-fonts/plus-jakarta-sans/600SemiBold';
import {PlusJakartaSans_700Bold} from '@expo-google-fonts/plus-jakarta-sans/700Bold';
import {PlusJakartaSans_700Bold_Italic} from '@expo-google-fonts/plus-jakarta-sans/700Bold_Italic';
import {type FontFace, loadFontFaces} from '@/platform/fonts';

/**
 * If this differs from the first family of the web stack, nothing fails: the browser just moves on
 * to the next family that it has.
 */
const TEXT = 'Plus Jakarta Sans';
/**
 * Shared by the four code rows, which cover 400 and 700 only, so code has no medium cut.
 */
const CODE = 'JetBrains Mono';

/** Has only the upright file, so that a browser slants it without changing the width of a letter. For the markdown field. */
export const UPRIGHT_TEXT_FAMILY = 'Plus Jakarta Sans Upright';

/** `name` is the family on phones, `family` with weight and slant the one in the browser (see `families`). */
const FACES: readonly FontFace[] = [
    {name: 'PlusJakartaSans-Regular', family: TEXT, weight: 400, isItalic: false, isOnEveryPage: true, file: PlusJakartaSans_400Regular},
    {name: 'PlusJakartaSans-Italic', family: TEXT, weight: 400, isItalic: true, file: PlusJakartaSans_400Regular_Italic},
    {name: 'PlusJakartaSans-SemiBold', family: TEXT, weight: 600, isItalic: false, isOnEveryPage: true, file: PlusJakartaSans_600SemiBold},
    {name: 'PlusJakartaSans-Bold', family: TEXT, weight: 700, isItalic: false, isOnEveryPage: true, file: PlusJakartaSans_700Bold},
    {name: 'PlusJakartaSans-BoldItalic', family: TEXT, weight: 700, isItalic: true, file: PlusJakartaSans_700Bold_Italic},
    {name: 'PlusJakartaSans-Upright', family: UPRIGHT_TEXT_FAMILY, weight: 400, isItalic: false, file: PlusJakartaSans_400Regular},
    {name: 'JetBrainsMono-Regular', family: CODE, weight: 400, isItalic: false, file: JetBrainsMono_400Regular},
    {name: 'JetBrainsMono-Italic', family: CODE, weight: 400, isItalic: true, file: JetBrainsMono_400Regular_Italic},
    {name: 'JetBrainsMono-Bold', family: CODE, weight: 700, isItalic: false, file: JetBrainsMono_700Bold},
    {name: 'JetBrainsMono-BoldItalic', family: CODE, weight: 700, isItalic: true, file: JetBrainsMono_700Bold_Italic},
];

/** Called once at start-up. */
export function loadAppFonts(): Promise<void> {
    // Nothing is caught here, so a rejection from the loader reaches whoever awaits the start-up
    // call.
    return loadFontFaces(FACES);
}
