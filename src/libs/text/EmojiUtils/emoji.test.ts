import {CONST} from '@/CONST';
import {FULLY_SUPPORTED_LOCALES} from '@/languages/locales';
import {
    buildEmojisTrie,
    containsOnlyEmojis,
    emojiTries,
    findEmojiByCode,
    findEmojiByName,
    getEmojiList,
    getEmojiReactionDetails,
    getLocalEmojiName,
    getRemovedSkinToneEmoji,
    getZWNJCursorOffset,
    importEmojiLocale,
    insertZWNJBetweenDigitAndEmoji,
    isEmojiEntry,
    isHeaderEntry,
    localeEmojis,
    mergeEmojisWithFrequentlyUsedEmojis,
    processFrequentlyUsedEmojis,
    replaceAndExtractEmojis,
    replaceEmojis,
    suggestEmojis,
} from '.';

const beforeLoading = {replaced: replaceEmojis(':wave:'), suggested: suggestEmojis(':wave')};
const allEmojis = () => getEmojiList()?.filter(isEmojiEntry) ?? [];

beforeAll(async () => {
    for (const locale of FULLY_SUPPORTED_LOCALES) {
        await importEmojiLocale(locale);
        buildEmojisTrie(locale);
    }
});

test('typing goes on as usual while the tables are not there', () => {
    expect(beforeLoading).toEqual({replaced: {text: ':wave:', emojis: []}, suggested: []});
});

test('every emoji can be typed by its name in all languages', () => {
    expect(allEmojis().length).toBeGreaterThan(1900);
    const unreachable = FULLY_SUPPORTED_LOCALES.flatMap((locale) =>
        allEmojis().filter(({name, code}) => replaceEmojis(`:${localeEmojis[locale]?.[code]?.name ?? name}:`, -1, locale).text !== `${code} `),
    );
    expect(unreachable).toEqual([]);
    const fire = findEmojiByName('fire');
    expect(fire && [getLocalEmojiName(fire, 'en'), getLocalEmojiName(fire, 'es'), getLocalEmojiName(fire, 'de')]).toEqual(['fire', 'fuego', 'feuer']);
});

test('every skin tone is found as its emoji, the darkest first', () => {
    const toned = allEmojis().filter(({types}) => types);
    expect(toned.length).toBeGreaterThan(300);
    const wrong = toned.filter(
        ({code, types = []}) =>
            !types[0]?.includes('\u{1F3FF}') || !types[4]?.includes('\u{1F3FB}') || types.some((type) => findEmojiByCode(type)?.code !== code),
    );
    expect(wrong).toEqual([]);
    expect(getRemovedSkinToneEmoji('✌🏽')).toBe(getRemovedSkinToneEmoji('✌️'));
});

test.each([
    ['hi :wave:', -1, 'en', 'hi 👋 ', 6],
    [':wave: :wave:you', 0, 'en', '👋🏿 👋🏿 you', 10],
    [':+1: yes', 4, 'en', '👍🏻 yes', 5],
    [':fire:', 2, 'de', '🔥 ', 3],
    [':arbol_de_navidad: :árbol_de_navidad: :wave:', -1, 'es', '🎄 🎄 👋 ', 9],
    ['at 10:30:15 :constructor: :happy: :fuego:', -1, 'en', 'at 10:30:15 :constructor: :happy: :fuego:', undefined],
] as const)('%s in tone %d (%s) becomes %s', (typed, tone, locale, text, cursorPosition) => {
    const replaced = replaceEmojis(typed, tone, locale);
    expect([replaced.text, replaced.cursorPosition]).toEqual([text, cursorPosition]);
});

test('the emoji of a text are the new ones and then those that were there', () => {
    expect(replaceAndExtractEmojis('👍🏽 :fire: 👍\uFE0F').emojis.map(({name}) => name)).toEqual(['fire', '+1', '+1']);
    expect(findEmojiByName('constructor')).toBeUndefined();
});

test('suggestions begin with the name itself, hold each emoji once and keep their limit', () => {
    const names = suggestEmojis('so :Smile').map(({name}) => name);
    expect(names.slice(0, 2)).toEqual(['smile', 'smiley']);
    expect(new Set(names).size).toBe(CONST.AUTO_COMPLETE_SUGGESTER.MAX_AMOUNT_OF_SUGGESTIONS);
    expect(suggestEmojis(':thumbs_u')[0]?.code).toBe('👍');
    expect(suggestEmojis(':hea')[0]?.code).toBe('❤️');
    expect(suggestEmojis(':corazon_roj', 'es')).toEqual([{code: '❤️', name: 'corazón_rojo'}]);
    expect(suggestEmojis(':herz', 'de').map(({code}) => code)).toContain('❤️');
    expect(suggestEmojis(':ハート', 'ja').map(({code}) => code)).toContain('❤️');
    expect(suggestEmojis(':smile please')).toEqual([]);
    expect(emojiTries.en?.search('smil')).toBeUndefined();
});

test.each([
    ['👍🏽 🇩🇪\n❤️', true],
    ['1️⃣\u2060', true],
    ['', false],
    [' \n', false],
    ['👍\t👍', false],
    ['1 👍', false],
])('%j is only emoji: %s', (text, expected) => {
    expect(containsOnlyEmojis(text)).toBe(expected);
});

test('a digit is kept apart from the emoji behind it, once, and a key stays whole', () => {
    const text = insertZWNJBetweenDigitAndEmoji('1😀 2😀 3️⃣');
    expect(text).toBe('1\u200C😀 2\u200C😀 3️⃣');
    expect(insertZWNJBetweenDigitAndEmoji(text)).toBe(text);
    expect([1, 3, 7].map((cursor) => getZWNJCursorOffset('1😀 2😀', cursor))).toEqual([0, 1, 2]);
});

test('frequently used emoji count over all tones and stand first, and each header has a row of its own', () => {
    const frequent = processFrequentlyUsedEmojis([
        {code: '🔥', count: 3, lastUpdatedAt: 1},
        {code: '👍🏽', count: 1, lastUpdatedAt: 5},
        {name: '+1', count: 2, lastUpdatedAt: 2},
        {name: 'gone', count: 9, lastUpdatedAt: 9},
    ]);
    expect(frequent).toMatchObject([
        {code: '👍', count: 3, lastUpdatedAt: 5},
        {code: '🔥', count: 3},
    ]);
    const cells = mergeEmojisWithFrequentlyUsedEmojis(getEmojiList() ?? [], frequent);
    const headers = cells.flatMap((cell, index) => (isHeaderEntry(cell) ? [[index % 8, cells.slice(index, index + 8).some(isEmojiEntry)]] : []));
    expect(headers).toEqual(Array(10).fill([0, false]));
    expect(cells[8]).toBe(frequent[0]);
});

test('a reaction counts each tone of each person, in the order of time', () => {
    const users = {1: {skinTones: {0: '2026-01-03', '-1': '2026-01-02'}}, 2: {skinTones: {0: '2026-01-01'}}, 3: {skinTones: {}}};
    expect(getEmojiReactionDetails('+1', {createdAt: '2026-01-05', users}, 3)).toMatchObject({
        emojiCodes: ['👍🏿', '👍'],
        reactionCount: 3,
        hasUserReacted: false,
        userAccountIDs: [2, 1],
        oldestTimestamp: '2026-01-01+1',
    });
});
