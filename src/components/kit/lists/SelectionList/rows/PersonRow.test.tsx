/*
 * Renders a whole `SelectionList` with a single row and checks the name that the row gives to a
 * screen reader.
 */
import {screen} from '@testing-library/react';
import {Badge} from '@/components/kit/basics/Badge';
import {renderInApp, startTestApp} from '../../../../../../tests/setup/renderInApp';
import {InviteMemberListItem, SelectionList} from '..';

test('a screen reader hears both lines of a row, and its badge', async () => {
    await startTestApp();
    const tomas = {keyForList: '1', text: 'Tomas', alternateText: 'tomas@example.com', rightElement: <Badge text="Admin" />, rightLabel: 'Admin'};
    await renderInApp(<SelectionList data={[tomas]} ListItem={InviteMemberListItem} onSelectRow={() => {}} />);
    // The order is fixed: text, second line, right label. 'Admin' comes from `rightLabel`, as the
    // label isn't read out of the badge element.
    expect(screen.getByRole('option').getAttribute('aria-label')).toBe('Tomas, tomas@example.com, Admin');
});

test('an address that stands for a missing name is shown and read once', async () => {
    await startTestApp();
    const newcomer = {keyForList: '1', text: 'new@example.com', alternateText: 'new@example.com'};
    await renderInApp(<SelectionList data={[newcomer]} ListItem={InviteMemberListItem} onSelectRow={() => {}} />);
    expect(screen.getByRole('option').getAttribute('aria-label')).toBe('new@example.com');
    // `PersonRow` leaves out a second line equal to the first, so one element remains.
    expect(screen.getAllByText('new@example.com')).toHaveLength(1);
});
