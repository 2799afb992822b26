/*
 * Checks how FormValues and getShownValue choose between what was typed, what is stored and what a
 * page sets. Each table row plays a list of happenings on one input, whose stored value starts as
 * Ada, and compares the text shown last with the text handed over. The tests after the table cover
 * a draft and the submitted flag.
 */
import {FormValues, getShownValue} from './FormValues';

type Happening = {typed: string} | {stored: string} | {replaced: Record<string, unknown>} | {submitted: true};

/** A form with one input, which is drawn after each thing that happens. Tells what the input shows in the end, and what is submitted then. */
function live(happenings: readonly Happening[], draft?: string) {
    const form = new FormValues(() => {});
    let stored = 'Ada';
    // Does what InputWrapper does on each render: works out the shown value, then lets the form
    // follow the store. A true result means the shown value is outdated, so the stored one counts.
    const draw = () => {
        const shown = getShownValue(form.all.name, draft, {defaultValue: stored, shouldSaveDraft: true});
        return form.follow('name', shown, stored) ? stored : shown;
    };
    // The first draw makes the stored value known; without it a later one would not count as news.
    draw();
    for (const happening of happenings) {
        if ('typed' in happening) {
            form.change('name', happening.typed);
        } else if ('stored' in happening) {
            stored = happening.stored;
        } else if ('replaced' in happening) {
            form.replace(happening.replaced);
        } else {
            // Settling comes first, as in the provider's submit, since handOver trims only inputs
            // still noted as changed.
            form.settle();
            form.handOver(true);
        }
        draw();
    }
    // Read before settling, which can swap the value: typed "Ada " is still shown while Augusta is
    // submitted.
    const shown = draw();
    form.settle();
    return {shown, submitted: form.handOver(true).name};
}

test.each<[string, readonly Happening[], shown: string, submitted: string]>([
    ['is handed over as it is stored', [], 'Ada', 'Ada'],
    ['follows the store', [{stored: 'Augusta '}], 'Augusta ', 'Augusta '],
    ['keeps what was typed, whatever others save', [{typed: ' Ida '}, {stored: 'Augusta'}], ' Ida ', 'Ida'],
    ['that was changed and changed back is unchanged', [{typed: 'Ida'}, {stored: 'Augusta'}, {typed: 'Ada '}], 'Ada ', 'Augusta'],
    ['follows the store again once that is submitted', [{typed: 'Ida'}, {typed: 'Ada'}, {submitted: true}, {stored: 'Augusta'}], 'Augusta', 'Augusta'],
    ['keeps what was submitted', [{typed: 'Ida'}, {submitted: true}, {stored: 'Augusta'}], 'Ida', 'Ida'],
    ['that was emptied stays empty', [{typed: ''}, {stored: 'Augusta'}], '', ''],
    ['takes a value that the page gives it', [{replaced: {name: 'Ida'}}, {stored: 'Augusta'}], 'Ida', 'Ida'],
    ['starts anew when the page gives it none', [{typed: 'Ida'}, {replaced: {}}, {stored: 'Augusta'}], 'Augusta', 'Augusta'],
])('an input %s', (_name, happenings, shown, submitted) => {
    expect(live(happenings)).toEqual({shown, submitted});
});

test('what was typed the last time is there again, and counts as typed', () => {
    expect(live([{stored: 'Augusta'}], 'Ida')).toEqual({shown: 'Ida', submitted: 'Ida'});
});

test('values that were submitted are so until one changes', () => {
    const draw = jest.fn();
    const form = new FormValues(draw);
    form.change('name', 'Ida');
    form.change('age', null);
    // Null counts as a held value, so neither the draft 8 nor the default 7 replaces it.
    expect([form.isSubmitted, getShownValue(form.all.age, '8', {defaultValue: '7', shouldSaveDraft: true}), draw.mock.lastCall]).toEqual([
        false,
        null,
        [{name: 'Ida', age: null}],
    ]);
    form.handOver(true);
    expect(form.isSubmitted).toBe(true);
    form.change('name', 'Ada');
    expect(form.isSubmitted).toBe(false);
});
