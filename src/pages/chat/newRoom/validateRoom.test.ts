import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {IntlStore} from '@/languages/IntlStore';
import {translateLocal} from '@/libs/text/Localize';
import {aRoom, aWorkspace, signInWith} from '../../../../tests/builders';
import {validateRoom} from './validateRoom';

const {id: policyID} = aWorkspace();

beforeAll(async () => {
    Korund.init({keys: KORUNDKEYS});
    await IntlStore.load('en');
    await signInWith({workspaces: [aWorkspace()], reports: [aRoom()]});
});

test.each([
    ['#', /^Please enter a room name/],
    ['#Big room', /^Room names can only/],
    ['#admins', /^#admins is a default room/],
    ['#design', /already exists$/],
    [`#${'a'.repeat(100)}`, /^Character limit exceeded \(101\/100\)$/],
])('the name %s is refused with one message', (roomName, message) => {
    expect(validateRoom({roomName, policyID}, translateLocal)).toEqual({roomName: expect.stringMatching(message)});
});

test('a name is taken only in its own workspace, and each input has its own error', () => {
    expect(validateRoom({roomName: '#design', policyID: 'OTHER'}, translateLocal)).toEqual({});
    expect(Object.keys(validateRoom({roomName: '', reportDescription: 'a'.repeat(1001)}, translateLocal))).toEqual([
        'roomName',
        'reportDescription',
        'policyID',
    ]);
});
