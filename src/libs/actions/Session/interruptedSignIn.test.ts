/*
 * Starts Korund on an in-memory disk that holds the waiting marks of an earlier run, then checks
 * what that disk holds after the clean-up and after a later merge.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createMemoryStorage} from '@/korund/storage/memory';
import {pause} from '../../../../tests/setup/pause';
import {forgetInterruptedSignIn} from './interruptedSignIn';

test('what the last run was waiting for is forgotten, what this one waits for is not', async () => {
    const disk = new Map<string, string>([
        [KORUNDKEYS.ACCOUNT, JSON.stringify({isLoading: true, loadingForm: 'LoginForm'})],
        [KORUNDKEYS.SESSION, JSON.stringify({accountID: 1, isAuthenticatingWithShortLivedToken: true})],
    ]);
    const read = (key: string) => JSON.parse(disk.get(key) ?? '');
    Korund.init({keys: KORUNDKEYS, storage: createMemoryStorage(disk), log: () => {}});

    forgetInterruptedSignIn();
    await pause(20);
    // The loadingForm is gone altogether, since merging null removes a field.
    expect([read(KORUNDKEYS.ACCOUNT), read(KORUNDKEYS.SESSION)]).toEqual([{isLoading: false}, {accountID: 1, isAuthenticatingWithShortLivedToken: false}]);

    // Both listeners disconnected at their first value. One that lived on would turn this new mark
    // back to false.
    await Korund.merge(KORUNDKEYS.ACCOUNT, {isLoading: true});
    await pause(20);
    expect(read(KORUNDKEYS.ACCOUNT)).toEqual({isLoading: true});
});
