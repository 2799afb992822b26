/*
 * Feeds a fixed set of invented chats to the sidebar's row component, once per option mode, and
 * shows the empty sidebar as a further example. The chats are written without a report ID, which
 * is added from their position while rendering. Both modes draw from the same array, so a chat
 * added there appears in both.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {EmptyLHN} from '@/components/chat/sidebar/EmptyLHN';
import type {OptionMode} from '@/components/chat/sidebar/OptionRowContent';
import {OptionRowLHN} from '@/components/chat/sidebar/OptionRowLHN';
import type {LHNOptionData} from '@/libs/model/SidebarUtils';
import {getDefaultAvatarURL} from '@/libs/model/UserAvatarUtils';
import type {Icon} from '@/types';
import type {Family} from '../types';

const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
const {DEFAULT, COMPACT} = CONST.OPTION_MODE;

/**
 * The account ID serves twice, as the icon's own `id` and as the input for its default picture.
 * Taking a single parameter lets it be handed directly to `map`, whose extra index argument is
 * then ignored.
 */
const person = (accountID: number): Icon => ({id: accountID, type: CONST.ICON_TYPE_AVATAR, source: getDefaultAvatarURL({accountID})});
const workspace: Icon = {id: 'studio', type: CONST.ICON_TYPE_WORKSPACE, name: 'Studio', source: ''};

/**
 * Used for the row's text and again to find the open row, so the two cannot drift apart.
 */
const OPEN_CHAT = 'Leo Marchetti';

/**
 * Texts have to differ from one another, because they are the React keys and also decide which row
 * is active.
 */
const ROWS: ReadonlyArray<Omit<LHNOptionData, 'reportID'>> = [
    {text: 'Priya Raman', alternateText: 'Thank you!', icons: [person(1)]},
    {text: 'Tomas Okafor', alternateText: 'Are you in on Friday?', icons: [person(2)], isBold: true, status: {emojiCode: '🌴', text: 'On holiday'}},
    {text: OPEN_CHAT, alternateText: 'You: Something with lemon, please', icons: [person(3)]},
    {text: '#design', alternateText: 'Priya: Here is the new poster', icons: [workspace], isPinned: true},
    {text: "Priya's expenses", alternateText: 'Studio owes $54.35', icons: [person(1), workspace], shouldShowSubscript: true, brickRoadIndicator: INFO},
    {text: 'Priya owes $12.00', alternateText: '$12.00 for lunch', icons: [person(1), person(2)], hasDraftComment: true},
    {
        text: 'Everybody who comes along to the poster show at the harbour',
        alternateText: 'Leo: Half past five at the door then, and bring an umbrella',
        icons: [1, 2, 3, 4].map(person),
        isBold: true,
        brickRoadIndicator: ERROR,
        hasDraftComment: true,
        isPinned: true,
    },
    {text: '#made-offline', alternateText: 'Studio', icons: [workspace], pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD},
];

/**
 * Position becomes the report ID as a string, so '#design', the fourth row, gets '3'. Moving a row
 * therefore changes its ID.
 */
function Rows({viewMode}: {viewMode: OptionMode}) {
    return (
        <View role="list">
            {ROWS.map((row, index) => (
                <OptionRowLHN key={row.text} optionItem={{...row, reportID: String(index)}} viewMode={viewMode} isActive={row.text === OPEN_CHAT} />
            ))}
        </View>
    );
}

export const inboxRows: Family = {
    name: 'InboxRows',
    isOffline: true,
    examples: [
        {name: 'Read, unread, open, pinned, to act on, with a draft, all at once, waiting', render: () => <Rows viewMode={DEFAULT} />},
        {name: 'The same in focus mode', render: () => <Rows viewMode={COMPACT} />},
        {name: 'No chats', render: () => <EmptyLHN />},
    ],
};
