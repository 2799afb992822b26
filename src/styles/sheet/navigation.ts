/*
 * Maps a theme to the styles of the tab bar, in a row and a column form, and of the top bar,
 * loading bar and modal card. The row draws its border on top, while the column is pinned to the
 * left edge at full height and leaves the right border to its content. The loading bar clips its
 * absolutely placed segment, so a segment can slide in and out past the ends. The modal card is
 * 480 by 680 but at most 92% of its container: in one 400 wide it becomes 368.
 */
import {FontUtils} from '../fonts';
import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {webStyle} from '../utils/webStyle';
import type {NamedStyles} from './types';

/**
 * Needed by the two label entries. The selected one carries just a font and a colour, so it goes
 * on top of the plain label and keeps its size and line height. avatarRing, too, is a partial
 * style: it sets insets but no position, and once placed absolutely it makes a box of 40 into one
 * of 46.
 */
const font = FontUtils.fontFamily.platform;

/** The tab bar, and the frames in which navigators place their pages. */
export const navigation = (theme: ThemeColors) =>
    ({
        navigationTabBarRow: {
            backgroundColor: theme.appBG,
            borderColor: theme.border,
            borderTopWidth: 1,
            flexDirection: 'row',
            paddingHorizontal: 4,
        },
        navigationTabBarColumn: {
            backgroundColor: theme.sidebar,
            bottom: 0,
            left: 0,
            position: 'absolute',
            top: 0,
            width: StyleVariables.navigationTabBarSize,
        },
        navigationTabBarColumnContent: {alignItems: 'center', borderColor: theme.border, borderRightWidth: 1, flex: 1, gap: 4, paddingVertical: 12},
        navigationTabBarItem: {
            alignItems: 'center',
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            gap: 2,
            height: 64,
            justifyContent: 'center',
            width: '100%',
        },
        navigationTabBarIcon: {
            alignItems: 'center',
            borderRadius: 16,
            height: 32,
            justifyContent: 'center',
            width: 48,
        },
        navigationTabBarLabel: {
            ...font.LEDGERRA_NEUE_MEDIUM,
            color: theme.textSupporting,
            fontSize: StyleVariables.fontSizeSmall,
            lineHeight: 14,
            // Japanese letters then take only the room that they need
            ...webStyle({fontFeatureSettings: '"palt"'}),
        },
        navigationTabBarLabelSelected: {...font.LEDGERRA_NEUE_BOLD, color: theme.text},
        /** Stands a little outside the picture that it surrounds. */
        avatarRing: {bottom: -3, left: -3, right: -3, top: -3},
        topBar: {
            alignItems: 'center',
            flexDirection: 'row',
            gap: 8,
            height: StyleVariables.contentHeaderHeight,
            paddingHorizontal: StyleVariables.gutterWidth,
        },
        loadingBar: {bottom: 0, height: 2, left: 0, overflow: 'hidden', position: 'absolute', right: 0},
        loadingBarSegment: {backgroundColor: theme.success, borderRadius: 1, height: 2, position: 'absolute'},
        settingsPageContent: {gap: 20, padding: StyleVariables.gutterWidth},
        modalCardContainer: {alignItems: 'center', flex: 1, justifyContent: 'center'},
        modalCard: {
            backgroundColor: theme.appBG,
            borderRadius: StyleVariables.componentBorderRadiusLarge,
            boxShadow: `0px 12px 40px ${theme.shadow}`,
            height: 680,
            maxHeight: '92%',
            maxWidth: '92%',
            overflow: 'hidden',
            width: 480,
        },
    }) as const satisfies NamedStyles;
