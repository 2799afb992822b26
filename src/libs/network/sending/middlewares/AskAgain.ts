import {CONST} from '@/CONST';
import {splitByRecord} from '@/libs/records/updatesByRecord';
import type {ApiRequest} from '@/types';
import {getChangedKeys, watchChanges} from '../../answers/changesMeanwhile';
import {waitForIdle} from '../../queue/SequentialQueue';
import {watchSession} from '../../sessionGuard';
import {cancelledError} from '../HttpsError';
import {type Middleware, processAgain} from '../Request';

/** Somebody who never stops changing a record still sees the rest of the page. */
const MOST_ATTEMPTS = 3;

/** Other reads do something too, such as a sync or a sign-in at a bank, which must not be done twice. */
const OPENS_PAGE = /^Open.*(Page|Workspace|View|Feed)$/;

const attempts = new WeakMap<ApiRequest, number>();

/** The answer to a read may show a record as it was before its latest change, and would undo that on the screen. So it is asked for again. */
export const AskAgain: Middleware = async (responsePromise, request, isFromSequentialQueue) => {
    if (request.data?.apiRequestType !== CONST.API_REQUEST_TYPE.READ || !OPENS_PAGE.test(request.command)) {
        return responsePromise;
    }
    const isSameSession = watchSession();
    const {changes, stop} = watchChanges();
    const response = await responsePromise.finally(stop);
    const changed = getChangedKeys(changes);
    const updates = changed.size > 0 ? splitByRecord(response?.korundData ?? []) : [];
    const attempt = (attempts.get(request) ?? 0) + 1;
    if (attempt === MOST_ATTEMPTS || !updates.some(({key}) => changed.has(key))) {
        return response;
    }
    attempts.set(request, attempt);
    await waitForIdle();
    if (!isSameSession()) {
        throw cancelledError();
    }
    try {
        return await processAgain(request, isFromSequentialQueue, AskAgain);
    } catch {
        return {...response, korundData: updates.filter(({key}) => !changed.has(key))};
    }
};
