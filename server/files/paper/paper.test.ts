import {readPDF} from '../../testing';
import {writeSheet} from './writeSheet';

test('a long table goes on over pages with all its letters, and heads on each', () => {
    const rows = Array.from({length: 60}, (_, index) => [
        {text: `No. ${index}`},
        {text: 'Wrocław, Łódź 東京駅 直', note: 'office 夕食'},
        {text: '1 234,00 zł'},
    ]);
    // Longer than a page
    const story = Array.from({length: 900}, (_, index) => `w${index}`);
    const columns = [
        {name: 'Tag', share: 1},
        {name: 'Händler', share: 2},
        {name: '金額', share: 1, isAmount: true},
    ];
    const pages = readPDF(
        writeSheet({
            locale: 'ja',
            title: '経費 Łódź',
            sender: {text: 'Žižkov'},
            facts: [{name: 'Привет', text: '报销'}],
            columns,
            rows: [...rows, [{text: ''}, {text: 'Long', note: story.join(' ')}]],
            sums: [{name: 'Summe', amount: '12,00 €', isMain: true}],
        }),
    );
    expect(pages.length).toBeGreaterThan(3);
    // The last one may have the sum only.
    for (const page of pages.slice(0, -1)) {
        expect(page).toContain('Tag Händler 金額');
    }
    const all = pages.join(' ');
    expect(all).toMatch(/^経費 Łódź Žižkov Привет 报销/);
    expect(all.match(/Wrocław, Łódź 東京駅 直/g)).toHaveLength(60);
    expect(all.match(/office 夕食/g)).toHaveLength(60);
    expect(all.match(/\bw\d+/g)).toEqual(story);
    expect(all).toMatch(/Summe 12,00 €/);
});
