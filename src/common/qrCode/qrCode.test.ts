import {buildQRCode} from '.';

/** "ledgerra", as phones read it. */
const PICTURE = [
    '#######.##....#######',
    '#.....#.#...#.#.....#',
    '#.###.#...###.#.###.#',
    '#.###.#.#.###.#.###.#',
    '#.###.#..#....#.###.#',
    '#.....#..##...#.....#',
    '#######.#.#.#.#######',
    '........###..........',
    '#.##.###.#....#..#.##',
    '..........#.#..####.#',
    '##..###..##.####...##',
    '..##...#....##...#.#.',
    '#####.##.###...#...##',
    '........###..#.##....',
    '#######.###..####....',
    '#.....#.##.########..',
    '#.###.#..###..#..##..',
    '#.###.#.#....#.#.#.#.',
    '#.###.#.##.#.#...#...',
    '#.....#..#.##.##....#',
    '#######.##.##..##.#..',
];

test('draws a text so that cameras read it', () => {
    expect(buildQRCode('ledgerra').map((row) => row.map((isDark) => (isDark ? '#' : '.')).join(''))).toEqual(PICTURE);
});

test('takes the smallest size with room for the text, and says when there is none', () => {
    expect([14, 15, 62, 213].map((length) => buildQRCode('x'.repeat(length)).length)).toEqual([21, 25, 33, 57]);
    expect(() => buildQRCode('x'.repeat(214))).toThrow('214 bytes is too long');
});
