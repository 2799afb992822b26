import {act, renderHook} from '@testing-library/react';
import {ComposeProviders} from '@/components/providers/ComposeProviders';
import {CurrentUserPersonalDetailsProvider} from '@/components/providers/CurrentUserPersonalDetailsProvider';
import {KorundListItemProvider} from '@/components/providers/KorundListItemProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import * as API from '@/libs/network/API';
import type {Session} from '@/types';
import {MAYA, signInWith} from '../../../tests/builders';
import {startTestApp} from '../../../tests/setup/renderInApp';
import {settle} from '../../../tests/setup/settle';
import {useAutoUpdateTimezone} from './useAutoUpdateTimezone';

beforeAll(() => startTestApp());
afterEach(() => jest.restoreAllMocks());

type Stored = {automatic: boolean; selected: string};

test.each<[string, Stored | undefined, string, string | undefined, Session?]>([
    ['not known yet', undefined, 'Europe/Lisbon', 'Europe/Lisbon'],
    ['that of a support agent', {automatic: true, selected: 'Europe/Stockholm'}, 'America/New_York', undefined, {authTokenType: 'support'}],
    ['another one', {automatic: true, selected: 'Europe/Stockholm'}, 'America/New_York', 'America/New_York'],
    ['another one, which the app calls otherwise', {automatic: true, selected: 'Europe/Stockholm'}, 'Asia/Calcutta', 'Asia/Kolkata'],
    ['the stored one', {automatic: true, selected: 'Asia/Kolkata'}, 'Asia/Calcutta', undefined],
    ['another one than the person has chosen', {automatic: false, selected: 'Europe/Stockholm'}, 'America/New_York', undefined],
])('a device whose time zone is %s', async (_, timezone, deviceZone, sent, ...[session]) => {
    await signInWith({});
    await Korund.merge(KORUNDKEYS.SESSION, session ?? {});
    await Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[MAYA.accountID]: {timezone}});
    const options = Intl.DateTimeFormat().resolvedOptions();
    jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue({...options, timeZone: deviceZone});
    const write = jest.spyOn(API, 'write').mockImplementation((_command, _parameters, lists) => Korund.update([...(lists?.optimisticData ?? [])]));

    renderHook(useAutoUpdateTimezone, {
        wrapper: ({children}) => <ComposeProviders components={[KorundListItemProvider, CurrentUserPersonalDetailsProvider]}>{children}</ComposeProviders>,
    });
    await settle();
    expect(write.mock.calls.map(([, parameters]) => parameters)).toEqual(sent ? [{timezone: JSON.stringify({automatic: true, selected: sent})}] : []);
    expect(Korund.get(KORUNDKEYS.PERSONAL_DETAILS_LIST)?.[MAYA.accountID]?.timezone?.selected).toBe(sent ?? timezone?.selected);

    // Another device of the same person, elsewhere.
    write.mockClear();
    await act(() => Korund.merge(KORUNDKEYS.PERSONAL_DETAILS_LIST, {[MAYA.accountID]: {timezone: {selected: 'Africa/Lagos'}}}));
    await settle();
    expect(write).not.toHaveBeenCalled();

    // After a flight, with the app left open.
    jest.mocked(Intl.DateTimeFormat.prototype.resolvedOptions).mockReturnValue({...options, timeZone: 'Pacific/Auckland'});
    act(() => document.dispatchEvent(new Event('visibilitychange')));
    await settle();
    const isFollowed = timezone?.automatic !== false && !session;
    expect(write.mock.calls.map(([, parameters]) => parameters)).toEqual(
        isFollowed ? [{timezone: JSON.stringify({automatic: true, selected: 'Pacific/Auckland'})}] : [],
    );
});
