import {CONST} from '@/CONST';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import type {NamedStyles} from './types';

const CARD_WIDTH = CONST.REPORT.TRANSACTION_PREVIEW.CAROUSEL.MIN_WIDE_WIDTH;
/** Room for a total beside the widest button. */
const ONE_EXPENSE_WIDTH = 400;
const CARD_HEIGHT = 220;
const PADDING = 16;
const HEAD_HEIGHT = 44;
const FOOT_HEIGHT = 44;
const GAP = 12;

/** The cards of expenses and reports in a chat, and the view of one expense. A card's height is known before its content, so no row jumps. */
export const expenseCards = (theme: ThemeColors) =>
    ({
        expenseCard: {
            backgroundColor: theme.appBG,
            borderColor: theme.border,
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            borderWidth: 1,
            minHeight: CARD_HEIGHT,
            overflow: 'hidden',
        },
        expenseCardHovered: {borderColor: theme.icon},
        expenseCardAlone: {marginTop: 4, maxWidth: CARD_WIDTH, width: '100%'},
        /** Takes what the lines beneath it leave. */
        expenseCardPicture: {backgroundColor: theme.hoverComponentBG, flexGrow: 1, minHeight: 72},
        expenseCardLines: {gap: 4, paddingHorizontal: PADDING, paddingVertical: GAP},
        reportCard: {
            backgroundColor: theme.cardBG,
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            gap: GAP,
            marginTop: 4,
            maxWidth: ONE_EXPENSE_WIDTH,
            minHeight: HEAD_HEIGHT + CARD_HEIGHT + FOOT_HEIGHT + 2 * (GAP + PADDING),
            overflow: 'hidden',
            padding: PADDING,
            width: '100%',
        },
        reportCardWide: {maxWidth: CONST.REPORT.CAROUSEL_MAX_WIDTH_WIDE},
        reportCardHead: {alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: HEAD_HEIGHT},
        reportCardFoot: {alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: GAP, justifyContent: 'space-between', minHeight: FOOT_HEIGHT},
        reportCardCarousel: {flexGrow: 0, marginHorizontal: -PADDING},
        reportCardCarouselContent: {gap: 8, paddingHorizontal: PADDING},
        pagingArrow: {alignItems: 'center', backgroundColor: theme.buttonDefaultBG, borderRadius: 16, height: 32, justifyContent: 'center', width: 32},
        expenseViewReceipt: {
            backgroundColor: theme.hoverComponentBG,
            borderColor: theme.border,
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            borderWidth: 1,
            height: 200,
            maxWidth: 400,
            overflow: 'hidden',
        },
        expenseViewReceiptFull: {flex: 1, height: 'auto', maxWidth: '100%'},
        expenseViewReceiptPane: {borderColor: theme.border, borderRightWidth: 1, flex: 1, paddingVertical: 20},
        expenseViewBesideReceipt: {width: StyleVariables.sideBarWidth},
    }) satisfies NamedStyles;
