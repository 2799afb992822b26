/**
 * Makes input for trying out a text parser, in two kinds. Random texts join pieces from this list,
 * picked by a seeded generator, so a failing text can be made again from its seed and count.
 * Hostile texts use no chance: they repeat each piece of a second list to a wanted length. Pieces
 * that occur several times here, such as the space, are picked more often, and changing the list
 * changes what a seed yields.
 */
const PIECES = [
    ...[
        '*',
        '*',
        '_',
        '_',
        '~',
        '`',
        '```',
        '```\n',
        '\n```',
        '[',
        ']',
        '(',
        ')',
        '](',
        '!',
        '# ',
        '> ',
        '>> ',
        '#',
        '@',
        '&',
        '<',
        '>',
        '"',
        "'",
        '.',
        ',',
        '?',
        '-',
        '/',
    ],
    ...[' ', ' ', ' ', ' ', ' ', ' ', '\n', '\n', '\n\n', '\t', '\r\n', '&amp;', '&#10;', '<b>', '</a>'],
    ...['taxi', 'Lisbon', 'a', '42', 'café', 'שלום', '日本', '*bold*', '_slanted_', '~gone~', '`code`', '\n```\nlet *a*\n\n> b\n```\n'],
    ...['example.com', 'https://example.com/a_b_(c)', 'www.example.org/?a=1&b=2', 'http://localhost:8080/x#y', '[the *site*](example.com/x)'],
    ...['![cat](https://example.com/cat.png)', '!(example.com/film.mp4)', 'maya@example.com', '[write](mailto:leo@example.com)'],
    ...['@maya@example.com', '@+14155552671', '@here', '@maya', '#travel-costs', '😀', '👍🏽', '👩‍👩‍👧', '🇩🇪', '1️⃣'],
];

/** The same numbers from 0 up to 1 in every run. */
export function createRandom(seed: number): () => number {
    let state = seed;
    return () => {
        // `Math.imul` keeps the low 32 bits and `>>> 0` makes the sum unsigned; a negative state
        // would give `pick` a negative index. Seed 1 gives about 0.236 first.
        state = (Math.imul(state, 1_664_525) + 1_013_904_223) >>> 0;
        return state / 2 ** 32;
    };
}

/** Marks, links, mentions and emoji, thrown together without regard for what makes sense. */
export function generateTexts(count: number, seed = 1): string[] {
    const random = createRandom(seed);
    const pick = () => PIECES[Math.floor(random() * PIECES.length)];
    // The length is drawn before the pieces, 1 to 14 of them: 0.236 makes 4. A larger count with
    // the same seed begins with the same texts.
    return Array.from({length: count}, () => Array.from({length: 1 + Math.floor(random() * 14)}, pick).join(''));
}

const HOSTILE_PIECES = [
    ...[
        '*',
        '*a ',
        '*a* ',
        '_~*',
        '*_~a~_* ',
        '`',
        '`a',
        '`a` ',
        '```\n',
        '[',
        '[]',
        '](',
        '[a](',
        '[a](a.co/',
        '[a](a.co) ',
        '![',
        '!(',
        '![a](a.co/(',
        '(',
        '<',
        '<a ',
        '&',
        '"',
    ],
    ...[
        'a',
        'a.',
        'a.co',
        'a.co ',
        'a-',
        '.co_',
        'a.co/(',
        'a.co/.',
        'http://',
        'http://a ',
        'www.',
        'a@',
        '@',
        '@a',
        '@a.',
        'a@a.',
        'a@a-',
        'a@a.co ',
        '@a@a.co ',
        '@+1',
        '@here ',
        '#',
        '#a ',
    ],
    ...['>', '> ', '> a\n', '>>> # *a*\n', '# a\n', '\n', ' ', '😀', '😀 ', '👩‍', '_😀_ ', '*a.co* #a @here `a` 😀 ~a~ _a_\n'],
];

/** Texts made to keep a parser busy: one piece over and over, alone and behind each beginning that never finds its end. */
export function getHostileTexts(length: number): string[] {
    const end = ' *_~`a`~_* ](a.co) @ #';
    // `length` must be at least that of `end`, 22 characters. The repeated part is cut to leave
    // room for it, perhaps in the middle of a piece, so every text has exactly `length`
    // characters.
    return HOSTILE_PIECES.flatMap((piece) =>
        ['', '[', 'a@', 'http://a.co/', '*'].map((start) => (start + piece.repeat(length)).slice(0, length - end.length) + end),
    );
}
