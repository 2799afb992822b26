import {screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {aRoom, aWorkspace} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {MembersPage} from './MembersPage';

const {ROOM_MEMBERS_USER_SEARCH_PHRASE} = KORUNDKEYS;
const room = aRoom();
const readSearch = () => ({phrase: Korund.get(ROOM_MEMBERS_USER_SEARCH_PHRASE) ?? ''});

describe('a search for members', () => {
    testPages(
        {
            records: () => ({workspaces: [aWorkspace()], reports: [room]}),
            // The app was ended in the members of another room.
            others: {[ROOM_MEMBERS_USER_SEARCH_PHRASE]: 'Somebody else'},
            params: {reportID: room.reportID},
            read: readSearch,
        },
        [
            ['begins anew in each room', MembersPage, [() => expect(screen.getByRole('textbox')).toHaveProperty('value', '')], [], '', {phrase: ''}],
            ['waits on the page for inviting', MembersPage, ['textbox Find member = Eve'], [], '', {phrase: 'Eve'}],
        ],
    );
});
