import type {TextStyle} from 'react-native';

type FontFragment = Pick<TextStyle, 'fontFamily' | 'fontStyle' | 'fontWeight'>;

/** On phones every cut is a family of its own: Android finds the file by the family name and would thicken a bold cut again. */
const cut = (fontFamily: string): FontFragment => ({fontFamily, fontStyle: 'normal', fontWeight: 'normal'});

export const fontFamilies = {
    LEDGERRA_NEUE: cut('PlusJakartaSans-Regular'),
    LEDGERRA_NEUE_ITALIC: cut('PlusJakartaSans-Italic'),
    LEDGERRA_NEUE_MEDIUM: cut('PlusJakartaSans-SemiBold'),
    LEDGERRA_NEUE_BOLD: cut('PlusJakartaSans-Bold'),
    LEDGERRA_NEUE_BOLD_ITALIC: cut('PlusJakartaSans-BoldItalic'),
    LEDGERRA_NEW_KANSAS_MEDIUM: cut('PlusJakartaSans-SemiBold'),
    MONOSPACE: cut('JetBrainsMono-Regular'),
    MONOSPACE_ITALIC: cut('JetBrainsMono-Italic'),
    MONOSPACE_BOLD: cut('JetBrainsMono-Bold'),
    MONOSPACE_BOLD_ITALIC: cut('JetBrainsMono-BoldItalic'),
};
