import {isOvertaken, isStrayPress, isUnseenPress, noteSceneChange, type Press} from './rule';

type Step = 'change' | 'slow change' | 'known question' | 'slow known question' | [at: number, press?: Partial<Press>];

globalThis.requestAnimationFrame = (onFrame) => {
    onFrame(0);
    return 0;
};

/** Each case begins long after the one before. */
let start = 0;

const NEXT = {place: {x: 200, y: 800}, reach: 44};
const ROW = {place: {x: 200, y: 740}, reach: 44};
const ENTER = {place: 'Enter'};
const BACK = {place: {x: 30, y: 60}, reach: 44, isWayBack: true};

/** Plays the steps, and gives the times of the presses that were taken for the second half of a double one. */
function play(steps: Step[]): number[] {
    start += 100_000;
    let time = 0;
    return steps.flatMap((step) => {
        if (typeof step === 'string') {
            const drawnAt = start + time + (step.startsWith('slow') ? 900 : 40);
            jest.spyOn(performance, 'now')
                .mockReturnValueOnce(start + time + 20)
                .mockReturnValueOnce(drawnAt);
            noteSceneChange(step.endsWith('question'));
            return [];
        }
        const [at, press] = step;
        time = at;
        return isStrayPress({...NEXT, at: start + at, ...press}) ? [at] : [];
    });
}

test.each<[string, Step[], number[]]>([
    ['a press after the page has changed', [[0], 'change', [400]], [400]],
    ['a press a little beside the first', [[0], 'change', [200, {place: {x: 220, y: 790}}]], [200]],
    ['many presses in a row, until nobody can have missed the page', [[0], 'change', [300], [600], [900], [1200]], [300, 600, 900]],
    ['a press on a page that came late', [[0], [900], 'change', [1200]], [1200]],
    ['a press that waited while the page was drawn', [[0], [600, ROW], [700, ROW], 'change', [710, ROW]], [710]],
    ['a press before a slow device has drawn the page, or just after', [[0], 'slow change', [700], [1100]], [700, 1100]],
    ['the key that chose, pressed again or held', [[0, ENTER], 'change', [80, ENTER], [700, {...ENTER, isHeld: true}]], [80, 700]],
    ['a double press before a question that was answered before', [[0], 'known question', [200]], [200]],
    ['a press on such a question before a slow device has drawn it', [[0], 'slow known question', [700]], [700]],
    ['a double press behind such a question', [[0], 'known question', [300], 'change', [700]], [700]],
    ['a press at the place of a way back', [[0, BACK], 'change', [200, {...BACK, isWayBack: false}]], [200]],
])('means what was there before: %s', (_name, steps, stray) => {
    expect(play(steps)).toEqual(stray);
});

test.each<[string, Step[]]>([
    ['the same digit twice', [[0], [100], [200]]],
    ['another place on the new page, however soon', [[0], 'change', [60, ROW]]],
    ['the same place once the page could be seen', [[0], 'change', [600]]],
    ['the same place half a second after a slow device has drawn the page', [[0], 'slow change', [1400]]],
    ['the same place after something else was pressed or typed', [[0], 'change', [100, ROW], [200], [250, {place: 'a'}], [300]]],
    ['going on through questions that were answered before', [[0], 'known question', [300], 'known question', [600], 'known question', [900]]],
    ['going back twice', [[0, BACK], 'change', [150, BACK], 'change', [300, BACK]]],
])('counts: %s', (_name, steps) => {
    expect(play(steps)).toEqual([]);
});

test.each<[string, Step[], boolean]>([
    ['the second half of a double press', [[0], [80], 'change'], true],
    ['a single press', [[0], 'change'], false],
    ['a press at another place', [[0], [80, ROW], 'change'], false],
    ['a press long after the first', [[0], [900], 'change'], false],
    ['a press during which nothing has changed', [[0], [80]], false],
    ['the way back', [[0, BACK], [80, BACK], 'change'], false],
])('what came while the finger was down overtakes %s', (_name, steps, expected) => {
    play(steps);
    expect(isOvertaken()).toBe(expected);
});

test.each<[string, Step[], drawnAt: number, now: number, boolean]>([
    ['just after an amount has changed', [[100]], 0, 120, true],
    ['with the finger down before the amount has changed', [[0]], 200, 720, true],
    ['half a second after that', [[500]], 0, 520, false],
    ['by a screen reader, long after the last key', [[0, ENTER]], 3000, 9000, false],
])('a press %s', (_name, steps, drawnAt, now, isUnseen) => {
    play(steps);
    jest.spyOn(performance, 'now').mockReturnValue(start + now);
    expect(isUnseenPress(start + drawnAt)).toBe(isUnseen);
});
