import {StyleVariables} from '../StyleVariables';
import type {ThemeColors} from '../themes';
import {layout} from '../utils/layout';
import {utilityMaps} from '../utils/maps';
import {spacing} from '../utils/spacing';
import {buttons} from './buttons';
import {chat} from './chat';
import {expenseCards} from './expenseCards';
import {styleFunctions} from './functions';
import {inputs} from './inputs';
import {lists} from './lists';
import {media} from './media';
import {messageHtml} from './messageHtml';
import {messageRows} from './messageRows';
import {navigation} from './navigation';
import {pickers} from './pickers';
import {receiptScan} from './receiptScan';
import {routeMaps} from './routeMaps';
import {screens} from './screens';
import {surfaces} from './surfaces';
import {typography} from './typography';

const buildSheet = (theme: ThemeColors) => ({
    // Without a prototype it is a plain table from the start. Otherwise a browser makes a new shape for each of the thousand names.
    __proto__: null as never,
    ...utilityMaps,
    ...spacing,
    ...layout,
    ...typography(theme),
    ...surfaces(theme),
    ...buttons(theme),
    ...inputs(theme),
    ...lists(theme),
    ...chat(theme),
    ...screens(theme),
    ...media(theme),
    ...expenseCards(theme),
    ...messageHtml(theme),
    ...messageRows(theme),
    ...pickers(theme),
    ...receiptScan(theme),
    ...routeMaps(theme),
    ...navigation(theme),
    ...styleFunctions(theme),
    reportStatusBadge: theme.reportStatusBadge,
    /** The route line on maps, and the same as the description of a map layer. */
    mapDirection: {lineColor: theme.success, lineWidth: 7},
    mapDirectionLayer: {
        layout: {'line-join': 'round', 'line-cap': 'round'},
        paint: {'line-color': theme.success, 'line-width': 7},
    } as const,
    searchTopBarZIndexStyle: {zIndex: StyleVariables.searchTopBarZIndex},
});

/** An interface and not a type, so that the compiler's message about an unknown name is short. */
export interface ThemeStyles extends ReturnType<typeof buildSheet> {}

/** Builds the sheet of one theme: every style of the app by name. */
export const styles = (theme: ThemeColors): ThemeStyles => buildSheet(theme);
