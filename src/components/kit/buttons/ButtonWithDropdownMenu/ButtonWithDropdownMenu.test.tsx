/*
 * Renders the dropdown button inside the app and checks, through roles a screen reader would find,
 * that its menu stays reachable and draws an option's trailing icon.
 */
import {fireEvent, screen} from '@testing-library/react';
import {LedgerraIcons} from '@/styles';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {ButtonWithDropdownMenu} from '.';

beforeEach(startTestApp);

test('a disabled first option does not lock the others away, and an option keeps the icon at its end', async () => {
    const options = [
        {value: 'approve', text: 'Approve', disabled: true},
        {value: 'export', text: 'Export', iconRight: LedgerraIcons.LinkCopy},
    ];
    await renderInApp(<ButtonWithDropdownMenu customText="3 selected" isSplitButton={false} options={options} onPress={() => {}} />);
    // Neither option runs here: without a split, two options make the button a menu opener, so the
    // disabled first option is ignored.
    fireEvent.click(screen.getByRole('button', {name: '3 selected'}));
    const option = await screen.findByRole('menuitem', {name: 'Export'});
    expect(option.querySelector('svg')).not.toBeNull();
});
