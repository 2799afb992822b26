/*
 * Ties command names to the parameters that go with them, purely at the type level, so nothing
 * here exists at run time. The computed keys need command constants with literal types, or the
 * compiler refuses them. Commands with the same shape are grouped in `Record`s and intersected
 * with the members written out by hand, so one lookup by command finds either kind.
 */
import type {Locale, ThemePreference} from '@/types';
import type {READ_COMMANDS} from '../read';
import type {SIDE_EFFECT_REQUEST_COMMANDS} from '../sideEffect';
import type {WRITE_COMMANDS} from '../write';
import type {CommaList, NoParameters, Read} from './shared';

/** Start, connection, measurements and preferences. */
export type AppParameters = {
    [WRITE_COMMANDS.OPEN_APP]: {enablePriorityModeFilter: boolean; policyIDList: string[]};
    [WRITE_COMMANDS.RECONNECT_APP]: {policyIDList: string[]; updateIDFrom?: number};
    /**
     * The start of the range is required here and its end may be left out, while RECONNECT_APP can
     * go without `updateIDFrom`.
     */
    [SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES]: {updateIDFrom: number; updateIDTo?: number | string};
    [WRITE_COMMANDS.PUSHER_PING]: {pingID: string; pingTimestamp: number};
    [SIDE_EFFECT_REQUEST_COMMANDS.AUTHENTICATE_PUSHER]: {
        socket_id: string;
        channel_name: string;
        shouldRetry: boolean;
        forceNetworkRequest: boolean;
    };
    [READ_COMMANDS.SEND_PERFORMANCE_TIMING]: {name: string; value: number; platform: string; version: string};
    [READ_COMMANDS.GRAPHITE]: {type: 'counter' | 'timer'; statName: string; value: number};
    [READ_COMMANDS.EXPAND_URL_PREVIEW]: {reportID: string; reportActionID: string; url?: string};
    [SIDE_EFFECT_REQUEST_COMMANDS.OPEN_VETUS_LINK]: {shouldRetry?: boolean};

    /**
     * `unknown` takes whatever is passed, so the compiler can't check that the value suits the
     * name.
     */
    [WRITE_COMMANDS.SET_NAME_VALUE_PAIR]: {name: string; value: unknown};
    [WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE]: {platformToMute: string};
    [WRITE_COMMANDS.UPDATE_CHAT_PRIORITY_MODE]: {value: string; automatic: boolean};
    [WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE]: {value: Locale};
    [WRITE_COMMANDS.UPDATE_THEME]: {value: ThemePreference};
    [WRITE_COMMANDS.RESPOND_TO_PROACTIVE_APP_REVIEW]: {
        response: 'negative' | 'positive' | 'skip';
        /** ID of the reply that the assistant posts. */
        optimisticReportActionID?: string;
    };
} & Record<Read<'GET_MAPBOX_ACCESS_TOKEN' | 'OPEN_INITIAL_SETTINGS_PAGE'>, NoParameters> &
    Record<Read<'OPEN_SEARCH_PAGE'>, {reportIDList?: CommaList}>;
