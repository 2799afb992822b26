import {splitTextWithEmojis} from './textRuns';

test.each([
    ['', []],
    ['no emoji', []],
    ['🎉 done', ['[🎉]', ' done']],
    ['see you 👋🏽 soon', ['see you ', '[👋🏽]', ' soon']],
    ['👨‍👩‍👧', ['[👨‍👩‍👧]']],
])('%j is cut into %j', (text, expected) => {
    expect(splitTextWithEmojis(text).map((run) => (run.isEmoji ? `[${run.text}]` : run.text))).toEqual(expected);
});
