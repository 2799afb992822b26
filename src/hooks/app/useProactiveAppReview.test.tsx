import {isAppReviewDue} from './useProactiveAppReview';

const NOW = Date.UTC(2026, 5, 30);

test.each([
    [undefined, false],
    [{}, false],
    [{trigger: 'approved'}, true],
    [{trigger: 'approved', response: 'negative', lastPrompt: '2020-01-01 00:00:00.000'}, false],
    [{trigger: 'approved', response: 'skip', lastPrompt: '2026-06-01 00:00:00.000'}, false],
    [{trigger: 'approved', response: 'skip', lastPrompt: '2026-05-31 00:00:00.000'}, true],
    [{trigger: 'approved', lastPrompt: '2026-06-20 00:00:00.000'}, false],
    [{trigger: 'approved', response: 'skip', lastPrompt: 'unreadable'}, true],
] as const)('with %j the app asks for an opinion: %s', (review, expected) => {
    expect(isAppReviewDue(review, NOW)).toBe(expected);
});
