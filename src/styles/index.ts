export {isIllustrationLottieAnimation, type LottieAnimation, LottieAnimations} from './animations/LottieAnimations';
export {getFirstAlphaNumericCharacter, getLetterAvatar, getLetterAvatarColors, LETTER_AVATAR_COLOR_OPTIONS} from './avatars/letterAvatars';
export {PRESET_AVATAR_CATALOG, PRESET_AVATAR_CATALOG_ORDERED} from './avatars/presetAvatars';
export type {LoadedAsset} from './chunkLoader';
export {colors} from './colors';
export {SceneMotion, ThemeContext, ThemeStylesContext} from './contexts';
export {DefaultStyleUtils, defaultStyles} from './defaults';
export {type FontFamilyKey, FontUtils, loadAppFonts, UPRIGHT_TEXT_FAMILY} from './fonts';
export {LedgerraIcons} from './icons/LedgerraIcons';
export {merchantCategoryIcons} from './icons/merchantCategoryIcons';
export {
    type ImageAsset,
    isVectorAsset,
    type VectorAsset,
    /** @deprecated Nothing uses this. It stays because its name is agreed. */ type VectorAssetProps,
} from './icons/types';
export {eReceiptBackgrounds} from './illustrations/eReceiptBackgrounds';
export {defaultIllustrations, type ThemeIllustrations, themeIllustrations} from './illustrations/themeIllustrations';
export * from './lazyAssets';
export {createStyleUtils, type SafeAreaInsets, type StyleUtilsType} from './StyleUtils';
export {isDarkColor} from './StyleUtils/colorMath';
export {StyleVariables} from './StyleVariables';
export {styles, type ThemeStyles} from './sheet';
export * from './standalone';
export {defaultTheme, isThemeName, type StatusBarStyle, type ThemeColors, themes} from './themes';
export * from './utils/floatingLabel';
export {webStyle} from './utils/webStyle';
