/*
 * Turns a modal type and the screen width into everything BaseModal needs to draw it: where the
 * panel stands, its look, its default animations, whether the page is dimmed and which window
 * edges it meets. The edges matter beyond looks, since BaseModal derives from them the padding for
 * the device's bars, the insets handed to the content and whether the panel avoids the keyboard.
 * It keeps no state, so the same input gives an equal result.
 */
import type {ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {StyleVariables, type ThemeStyles} from '@/styles';
import type {ModalAnimation, ModalProps, ModalType} from './types';

type Presentation = {
    /** Where the panel stands in the window. */
    placement: ViewStyle;
    panel: ViewStyle;
    /**
     * Both animations are defaults: BaseModal prefers the ones its caller passes.
     */
    animationIn: ModalAnimation;
    animationOut: ModalAnimation;
    /** The page behind steps back. A menu leaves it as bright as it is. */
    isDimmed: boolean;
    /** Edges of the window that the panel touches, where the device's own bars may lie over it. */
    touches: {top: boolean; bottom: boolean};
};

const {MODAL_TYPE} = CONST.MODAL;
const DIALOG_WIDTH = 400;
const SHEET_MAX_WIDTH = 560;
const CENTERED_MARGIN = 40;

const SLIDE_UP = {animationIn: 'slideInUp', animationOut: 'slideOutDown'} as const;
const SLIDE_ASIDE = {animationIn: 'slideInRight', animationOut: 'slideOutRight'} as const;
const POP = {animationIn: 'popIn', animationOut: 'popOut'} as const;

export function getPresentation(
    type: ModalType,
    styles: ThemeStyles,
    {isSmallScreenWidth, popoverAnchorPosition}: {isSmallScreenWidth: boolean} & Pick<ModalProps, 'popoverAnchorPosition'>,
): Presentation {
    // Shared look of panels that float or rise from the edge. Hidden overflow clips the content to
    // the rounded corners.
    const card: ViewStyle = {
        ...styles.defaultModalContainer,
        ...styles.floatingShadow,
        borderRadius: StyleVariables.componentBorderRadiusLarge,
        overflow: 'hidden',
    };
    // Meets the top as well, so BaseModal leaves the keyboard to the content.
    const wholeWindow: Presentation = {
        placement: {},
        panel: {...styles.appBG, flex: 1, overflow: 'hidden'},
        ...SLIDE_UP,
        isDimmed: true,
        touches: {top: true, bottom: true},
    };

    switch (type) {
        // The anchor is spread before overflow and position, so it can place the menu but can't
        // override those two.
        case MODAL_TYPE.POPOVER:
            return {
                placement: {},
                panel: {...styles.popoverSurface, ...popoverAnchorPosition, overflow: 'hidden', position: 'absolute'},
                ...POP,
                isDimmed: false,
                touches: {top: false, bottom: false},
            };
        // Aligned to the end, the panel sits at the right with a fixed width, or fills the window
        // on a small screen, while flex gives it the full height.
        case MODAL_TYPE.RIGHT_DOCKED:
            return {
                placement: {alignItems: 'flex-end'},
                panel: {...styles.appBG, flex: 1, overflow: 'hidden', width: isSmallScreenWidth ? '100%' : StyleVariables.sideBarWidth},
                ...SLIDE_ASIDE,
                isDimmed: true,
                touches: {top: true, bottom: true},
            };
        // Width is all that the padding leaves, up to 400. A tall dialog stops at the padding too.
        case MODAL_TYPE.CONFIRM:
        case MODAL_TYPE.CENTERED_SMALL:
            return {
                placement: {alignItems: 'center', justifyContent: 'center', padding: StyleVariables.gutterWidth},
                panel: {...card, maxHeight: '100%', maxWidth: DIALOG_WIDTH, width: '100%'},
                ...POP,
                isDimmed: true,
                touches: {top: false, bottom: false},
            };
        case MODAL_TYPE.CENTERED:
        case MODAL_TYPE.CENTERED_UNSWIPEABLE:
            // A small screen has no room for margins, so these types change entirely: they slide
            // up and must mind the device's bars.
            if (isSmallScreenWidth) {
                return wholeWindow;
            }
            // Nothing sets a width, so the card stretches: a window of 1000 by 800 gives a panel
            // of 920 by 720.
            return {
                placement: {padding: CENTERED_MARGIN},
                panel: {...card, flex: 1},
                ...POP,
                isDimmed: true,
                touches: {top: false, bottom: false},
            };
        case MODAL_TYPE.FULLSCREEN:
            return wholeWindow;
        default:
            // Bottom-docked sheets land here, as does a type without a case of its own. The lower
            // corners are square because the sheet stands on the window's edge. On a window 1200
            // wide it is 560 wide and centred, on a small screen it takes the full width. The top
            // padding keeps a strip free above even the tallest sheet.
            return {
                placement: {alignItems: 'center', justifyContent: 'flex-end', paddingTop: StyleVariables.minimalTopBarOffset},
                panel: {
                    ...card,
                    borderBottomLeftRadius: 0,
                    borderBottomRightRadius: 0,
                    maxHeight: '100%',
                    maxWidth: isSmallScreenWidth ? undefined : SHEET_MAX_WIDTH,
                    width: '100%',
                },
                ...SLIDE_UP,
                isDimmed: true,
                touches: {top: false, bottom: true},
            };
    }
}
