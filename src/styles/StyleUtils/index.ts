/*
 * Joins the style helpers into one object for a given theme and sheet. Helpers that need neither
 * are spread in as they are, the others are built by their factories.
 */
import {StyleVariables} from '../StyleVariables';
import type {ThemeStyles} from '../sheet';
import type {ThemeColors} from '../themes';
import {createAvatarUtils} from './avatars';
import {getBackgroundColorWithOpacityStyle} from './colorMath';
import {createControlUtils} from './controls';
import {eReceiptUtils} from './eReceipts';
import {createMessageUtils} from './messages';
import {safeAreaUtils} from './safeArea';
import {sizeUtils} from './sizes';

/**
 * When two groups share a name, the later spread wins.
 */
const buildStyleUtils = (theme: ThemeColors, styles: ThemeStyles) => ({
    ...sizeUtils,
    ...safeAreaUtils,
    ...eReceiptUtils,
    ...createControlUtils(theme, styles),
    ...createAvatarUtils(theme, styles),
    ...createMessageUtils(theme, styles),
    getBackgroundColorWithOpacityStyle,
    searchHeaderDefaultOffset: StyleVariables.searchHeaderDefaultOffset,
});

/**
 * Derived from the builder, so a helper added to a group shows up in the type by itself.
 */
export interface StyleUtilsType extends ReturnType<typeof buildStyleUtils> {}

/** Styles that are computed from arguments, bound to one theme and its sheet. */
export const createStyleUtils = (theme: ThemeColors, styles: ThemeStyles): StyleUtilsType => buildStyleUtils(theme, styles);

export type {SafeAreaInsets} from './safeArea';
