/*
 * Types into the selector as a person would and reads the rows it then shows.
 */
import {fireEvent, screen} from '@testing-library/react';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {IndustryCodeSelector} from './IndustryCodeSelector';

test('an industry is found by the beginning of its code, and by a word of its name', async () => {
    await startTestApp();
    await renderInApp(<IndustryCodeSelector />);
    const search = (text: string) => {
        fireEvent.change(screen.getByRole('textbox'), {target: {value: text}});
        return screen.queryAllByRole('option').map(({textContent}) => textContent);
    };
    expect(search('722')[0]).toMatch(/^722 - /);
    const bakeries = search('baker');
    // An empty list would pass the next check without proving anything.
    expect(bakeries).not.toEqual([]);
    // No row may be left in which the word does not begin with "baker".
    expect(bakeries.filter((text) => !/\bbaker/i.test(text ?? ''))).toEqual([]);
});
