import {fireEvent, screen} from '@testing-library/react';
import {HTMLEngineProvider} from '@/components/messages/HTMLEngineProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {aComment, aDM, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {ReportActionsListItemRenderer} from './ReportActionsListItemRenderer';

const EVENTS = [
    {id: 'trip', summary: 'Lisbon', start: '2026-03-02', end: '2026-03-04'},
    {id: 'dentist', summary: 'Dentist', start: '2026-03-09 14:00:00.000', end: '2026-03-09 15:30:00.000'},
    {id: 'unknown', summary: 'Away'},
];

test("the calendar bot's message lists the days away, and one of them can be taken off", async () => {
    await startTestApp();
    const {reportID} = aDM();
    const action = aComment('Out of office', {originalMessage: {events: EVENTS}});
    await signInWith({reports: [aDM()], actions: {[reportID]: [action]}});
    const {container} = await renderInApp(
        <HTMLEngineProvider>
            <ReportActionsListItemRenderer reportID={reportID} action={action} />
        </HTMLEngineProvider>,
    );
    await settle();
    expect(container.textContent).toContain('Lisbon for 3 days until Wednesday, March 4, 2026');
    expect(container.textContent?.replaceAll('\u202F', ' ')).toMatch(/Dentist from \d+:00 [AP]M - \d+:30 [AP]M on \w+day, March \d+, 2026/);

    fireEvent.click(screen.getByRole('button', {name: /^Remove Dentist/}));
    await settle();
    const stored = Korund.get(memberKey(KORUNDKEYS.COLLECTION.REPORT_ACTIONS, reportID))?.[action.reportActionID];
    expect(stored?.originalMessage).toMatchObject({events: [EVENTS[0], EVENTS[2]]});
});
