import {fontFamilies} from './families';

export type FontFamilyKey = keyof typeof fontFamilies;

/** Style fragments per cut. Spread a whole fragment: family, weight and slant belong together. */
export const FontUtils = {
    fontFamily: {platform: fontFamilies},
} as const;

export {loadAppFonts, UPRIGHT_TEXT_FAMILY} from './loadAppFonts';
