/*
 * Offers the ten cuts of the phone variant under the same keys, but as two font stacks that differ
 * by weight and slant. The keys must stay equal in both variants, because `FontFamilyKey` is read
 * from './families'.
 */
import type {TextStyle} from 'react-native';

type FontFragment = Pick<TextStyle, 'fontFamily' | 'fontStyle' | 'fontWeight'>;

/** The browser shows the first family that it has, so text is there before the fonts have arrived. */
const TEXT = '"Plus Jakarta Sans", "Color Emoji", system-ui, -apple-system, "Segoe UI", Roboto, "Helvetica Neue", Arial, sans-serif';
const CODE = '"JetBrains Mono", "Color Emoji", ui-monospace, SFMono-Regular, Menlo, Consolas, monospace';

/**
 * Slant is upright unless given, and the weight alone tells regular from bold within one stack.
 */
const cut = (fontFamily: string, fontWeight: TextStyle['fontWeight'], fontStyle: TextStyle['fontStyle'] = 'normal'): FontFragment => ({
    fontFamily,
    fontStyle,
    fontWeight,
});

/**
 * MEDIUM is 600, not 500, since `FACES` lists a 600 file and none at 500.
 */
export const fontFamilies = {
    LEDGERRA_NEUE: cut(TEXT, '400'),
    LEDGERRA_NEUE_ITALIC: cut(TEXT, '400', 'italic'),
    LEDGERRA_NEUE_MEDIUM: cut(TEXT, '600'),
    LEDGERRA_NEUE_BOLD: cut(TEXT, '700'),
    LEDGERRA_NEUE_BOLD_ITALIC: cut(TEXT, '700', 'italic'),
    LEDGERRA_NEW_KANSAS_MEDIUM: cut(TEXT, '600'),
    MONOSPACE: cut(CODE, '400'),
    MONOSPACE_ITALIC: cut(CODE, '400', 'italic'),
    MONOSPACE_BOLD: cut(CODE, '700'),
    MONOSPACE_BOLD_ITALIC: cut(CODE, '700', 'italic'),
};
