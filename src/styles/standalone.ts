import type {ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {StyleVariables} from './StyleVariables';
import type {ThemeStyles} from './sheet';
import type {ThemeColors} from './themes';
import {platformLength} from './utils/webStyle';

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const containerComposeStyles = (styles: ThemeStyles): ViewStyle[] => [styles.textInputComposeSpacing];
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const compactContentContainerStyles = (styles: ThemeStyles): ViewStyle => styles.alignItemsCenter;
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const getNavigationModalCardStyles = () => ({height: '100%'}) as const;
/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const getSuccessReportCardLostIllustrationStyle = () => ({height: '60%'}) as const;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const getReceiptDropZoneViewStyle = (theme: ThemeColors, margin: number, paddingVertical: number): ViewStyle => ({
    borderRadius: StyleVariables.componentBorderRadiusLarge,
    borderColor: theme.borderFocus,
    borderStyle: 'dotted',
    marginBottom: margin,
    marginLeft: margin,
    marginRight: margin,
    justifyContent: 'center',
    alignItems: 'center',
    paddingVertical,
    gap: 4,
    flex: 1,
});

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const createReportActionContextMenuStyleUtils = ({theme, styles}: {theme: ThemeColors; styles: ThemeStyles}) => ({
    getReportActionContextMenuStyles: (isMini: boolean, shouldRemovePadding: boolean): ViewStyle[] => {
        if (isMini) {
            return [
                styles.flexRow,
                {backgroundColor: theme.componentBG},
                {
                    alignItems: 'center',
                    justifyContent: 'center',
                    paddingHorizontal: 4,
                    height: 36,
                    borderRadius: StyleVariables.buttonBorderRadius,
                    borderWidth: 1,
                    borderColor: theme.border,
                },
            ];
        }
        return [styles.flexColumn, {backgroundColor: theme.componentBG}, shouldRemovePadding ? {} : styles.pv4];
    },
});

const NARROW_PREVIEW_WIDTH = 256;
const WIDE_PREVIEW_WIDTH = 1000;
/** How much of the next expense looks in, so that one sees that there are more. */
const PEEK = 32;

/** Widths of the row of expenses in a report's preview. */
export function getMoneyRequestReportPreviewStyle(
    styles: ThemeStyles,
    shouldUseNarrowLayout: boolean,
    expenseCount: number,
    narrowWidth = NARROW_PREVIEW_WIDTH,
    wideWidth = WIDE_PREVIEW_WIDTH,
) {
    const common = {flatListStyle: [styles.mhn4], wrapperStyle: styles.p4, contentContainerStyle: styles.gap4};
    const padding = styles.p4.padding;
    const peek = expenseCount === 1 || (!shouldUseNarrowLayout && expenseCount < 1) ? padding : PEEK;

    if (shouldUseNarrowLayout) {
        const width = narrowWidth - padding - peek;
        return {
            ...common,
            transactionPreviewCarouselStyle: {width, maxWidth: width},
            transactionPreviewStandaloneStyle: {width: '100%', maxWidth: '100%'},
            componentStyle: [styles.mw100, styles.w100],
            expenseCountVisible: false,
        };
    }

    const itemWidth = CONST.REPORT.TRANSACTION_PREVIEW.CAROUSEL.MIN_WIDE_WIDTH;
    const threshold = itemWidth + padding + peek;
    const availableWidth = wideWidth - padding - peek;
    const widest = Math.min(threshold + (itemWidth + styles.gap2.gap) * (Math.max(expenseCount, 1) - 1), CONST.REPORT.CAROUSEL_MAX_WIDTH_WIDE);
    const standaloneWidth = platformLength(`min(100%, ${itemWidth}px)`, '100%');
    return {
        ...common,
        transactionPreviewCarouselStyle: {width: wideWidth > threshold || wideWidth === 0 ? itemWidth : availableWidth},
        transactionPreviewStandaloneStyle: {width: standaloneWidth, maxWidth: standaloneWidth},
        componentStyle: [
            {maxWidth: platformLength(`min(${widest}px, 100%)`, '100%')},
            {width: wideWidth > threshold ? platformLength('min-content', 'auto') : '100%'},
        ],
        expenseCountVisible: availableWidth >= itemWidth,
    };
}
