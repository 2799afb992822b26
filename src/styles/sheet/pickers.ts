/*
 * Builds the style objects for a select control in a normal and a small size. Unlike plain style
 * entries, both are functions, called with the disabled state and a background. Those two
 * arguments reach the web input alone: the iOS and Android inputs keep a transparent background
 * and get no cursor.
 */
import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {layout} from '../utils/layout';
import {webStyle} from '../utils/webStyle';

const font = FontUtils.fontFamily.platform;
const ICON_CONTAINER = {...layout.pointerEventsNone} as const;

/** The slots of the platform's select control: one per platform, the arrow, and the wheel that phones show. */
export const pickers = (theme: ThemeColors) => {
    // Top padding 23 and bottom 8 push the text low in the field, and 25 on the right keeps it
    // clear of the arrow. The web input must set its background after this spread, or the
    // transparent one here would win. The arrow's top follows the same height: for 52 it is 26 -
    // 11 = 15.
    const input = {
        backgroundColor: theme.transparent,
        color: theme.text,
        ...font.LEDGERRA_NEUE,
        fontSize: StyleVariables.fontSizeNormal,
        lineHeight: StyleVariables.fontSizeNormalHeight,
        paddingBottom: 8,
        paddingTop: 23,
        paddingLeft: 0,
        paddingRight: 25,
        height: StyleVariables.inputHeight,
        borderWidth: 0,
        textAlign: 'left',
    } as const;
    // Height 26 less 6 of padding above and below leaves 14 for the text. No background here: each
    // slot adds its own.
    const smallInput = {
        ...font.LEDGERRA_NEUE,
        fontSize: StyleVariables.fontSizeSmall,
        paddingLeft: 0,
        paddingRight: 17,
        paddingTop: 6,
        paddingBottom: 6,
        borderWidth: 0,
        color: theme.text,
        height: 26,
        opacity: 1,
    } as const;
    const wheel = {done: {color: theme.text}, doneDepressed: {fontSize: 17}, modalViewBottom: {backgroundColor: theme.highlightBG}} as const;
    const cursor = (isDisabled: boolean) => (isDisabled ? layout.cursorDisabled : layout.cursorPointer);
    // Takes away the browser's own select look, arrow included, so that the arrow drawn in
    // iconContainer is the one seen.
    const plainSelect = webStyle({appearance: 'none'});

    return {
        picker: (isDisabled = false, backgroundColor: string = theme.appBG) => ({
            iconContainer: {top: Math.round(StyleVariables.inputHeight * 0.5) - 11, right: 0, ...ICON_CONTAINER},
            inputWeb: {...plainSelect, ...cursor(isDisabled), ...input, backgroundColor},
            inputIOS: input,
            inputAndroid: input,
            ...wheel,
            modalViewMiddle: {backgroundColor: theme.border, borderTopWidth: 0},
        }),
        pickerSmall: (isDisabled = false, backgroundColor: string = theme.highlightBG) => ({
            inputIOS: {...smallInput, backgroundColor: 'transparent'},
            inputAndroid: {...smallInput, backgroundColor: 'transparent'},
            inputWeb: {...smallInput, ...plainSelect, backgroundColor, ...cursor(isDisabled)},
            ...wheel,
            modalViewMiddle: {position: 'relative', backgroundColor: theme.border, borderTopWidth: 0} as const,
            iconContainer: {top: 7, ...ICON_CONTAINER},
            icon: {width: StyleVariables.iconSizeExtraSmall, height: StyleVariables.iconSizeExtraSmall},
            chevronContainer: {pointerEvents: 'none', opacity: 0} as const,
        }),
    };
};
