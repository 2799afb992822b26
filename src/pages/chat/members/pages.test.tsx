/*
 * Opens the members page of a room with a search phrase already in the store, then checks that the
 * text field shows this phrase and that typing another one replaces it in the store.
 */
import {screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {aRoom, aWorkspace} from '../../../../tests/builders';
import {testPages} from '../../../../tests/pages/testPages';
import {MembersPage} from './MembersPage';

const {ROOM_MEMBERS_USER_SEARCH_PHRASE} = KORUNDKEYS;
const room = aRoom();
/**
 * Reads the store and not the field, so a phrase that was typed but not saved would show up as a
 * difference.
 */
const readSearch = () => ({phrase: Korund.get(ROOM_MEMBERS_USER_SEARCH_PHRASE) ?? ''});

describe('a search for members', () => {
    testPages(
        {
            records: () => ({workspaces: [aWorkspace()], reports: [room]}),
            others: {[ROOM_MEMBERS_USER_SEARCH_PHRASE]: 'Ada'},
            params: {reportID: room.reportID},
            read: readSearch,
        },
        [
            [
                'goes on when the page is opened again',
                MembersPage,
                [() => expect(screen.getByRole('textbox')).toHaveProperty('value', 'Ada')],
                [],
                '',
                {phrase: 'Ada'},
            ],
            ['is kept as it is typed', MembersPage, ['textbox Find member = Eve'], [], '', {phrase: 'Eve'}],
        ],
    );
});
