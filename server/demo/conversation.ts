/** What the two designers of the studio write to each other: a text, whether the first of them wrote it, and whether it begins with something new. */
export type Line = {isFirst: boolean; html: string; isOpening: boolean};

const CLIENTS = [
    'Northlight Books',
    'Harbour Tea',
    'Fernhill Clinic',
    'Pico Bikes',
    'Juniper Hotel',
    'Atlas Maps',
    'Sundial Radio',
    'Oak & Iron',
    'Mossway Parks',
    'Kestrel Air',
    'Willow Bakery',
    'Tideline Surf',
];

type Exchange = (client: string) => [speaker: 'first' | 'second', html: string][];

const EXCHANGES: Exchange[] = [
    (client) => [
        ['first', `Morning! How far are we with <strong>${client}</strong>?`],
        ['second', 'Layouts are done, I am waiting for their photos.'],
        ['second', 'They promised them for Thursday 🤞'],
        ['first', 'Great. Tell me if they are late, I will give them a call.'],
    ],
    (client) => [
        ['second', `${client} asked for a third direction.`],
        ['first', 'Was that in the quote?'],
        ['second', 'No, we had agreed on two.'],
        ['first', 'Then offer it for half a day. I would rather do it well than argue.'],
    ],
    (client) => [
        ['first', `Who is going to the ${client} workshop?`],
        ['second', 'Me. Train at 7:40, back in the evening.'],
        ['first', 'Put the tickets on your travel report, please.'],
        ['second', 'Already there, with the receipt.'],
        ['first', '👏'],
    ],
    (client) => [
        ['second', `Printed the first ${client} proofs. The green is too dull on uncoated paper.`],
        ['first', 'Can we see it beside the old one?'],
        ['second', 'On your desk at two.'],
    ],
    (client) => [
        ['first', `${client} just signed! 🎉`],
        ['second', 'Yes!! Lunch is on you.'],
        ['first', 'Fair. Ramen at half past twelve?'],
        ['second', 'See you there.'],
    ],
    (client) => [
        ['second', `Small thing about the ${client} invoice: they need the order number on it.`],
        ['first', 'Tomas can add that. I will ask him.'],
        ['second', 'Thank you!'],
    ],
];

/** Enough talk for several pages, oldest first. What they talk about takes turns, and so do the clients. */
export function writeConversation(): Line[] {
    return CLIENTS.flatMap((_, index) =>
        EXCHANGES.flatMap((exchange, round) => {
            const client = CLIENTS[(index + round * 5) % CLIENTS.length] ?? '';
            // Every second client comes up in each round, so that no two pages look alike.
            return (index + round) % 2 === 0
                ? exchange(client).map(([speaker, html], place) => ({isFirst: speaker === 'first', html, isOpening: place === 0}))
                : [];
        }),
    );
}
