import {SIDE_EFFECT_REQUEST_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getPusherSocketID} from '../Pusher';
import {processWithMiddleware} from '../sending/Request';
import {getLastUpdateIDAppliedToClient} from './lastUpdateID';

/** The connection on which the server has told of everything since this device last knew that it had missed nothing. */
let knownConnection: string | undefined;

/** For whoever has just asked for all that was missed. */
export function noteCaughtUp(): void {
    knownConnection = getPusherSocketID();
}

/** For moments after which something may have been missed without a new connection. */
export function forgetCaughtUp(): void {
    knownConnection = undefined;
}

/** Asks what others have done while this device didn't hear of it. Rejects like any request that can't be sent. */
export async function catchUp(): Promise<void> {
    const updateIDFrom = getLastUpdateIDAppliedToClient();
    if (!updateIDFrom || (knownConnection && knownConnection === getPusherSocketID())) {
        return;
    }
    const connection = getPusherSocketID();
    const response = await processWithMiddleware({
        command: SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES,
        data: {updateIDFrom, apiRequestType: CONST.API_REQUEST_TYPE.MAKE_REQUEST_WITH_SIDE_EFFECTS},
    });
    if (response?.jsonCode === CONST.JSON_CODE.SUCCESS) {
        knownConnection = connection;
    }
}
