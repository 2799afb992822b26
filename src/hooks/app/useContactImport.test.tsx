import {act, fireEvent, renderHook, screen, waitFor} from '@testing-library/react';
import type {ReactNode} from 'react';
import {CONST} from '@/CONST';
import {ContactPermissionModal} from '@/components/account/ContactPermissionModal';
import {ImportContactButton} from '@/components/account/ImportContactButton';
import {LocaleContextProvider} from '@/components/providers/LocaleContextProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {getAllContacts, getContactPermission, requestContactPermission} from '@/platform/contacts';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {useContactImport} from './useContactImport';

jest.mock('@/platform/contacts', () => ({
    canRequestContactPermission: async () => true,
    getAllContacts: jest.fn(),
    getContactPermission: jest.fn(),
    requestContactPermission: jest.fn(),
}));

const mails = (...addresses: string[]) => addresses.map((value) => ({value}));
const wrapper = ({children}: {children: ReactNode}) => <LocaleContextProvider>{children}</LocaleContextProvider>;

test('the address book gives a row for everybody who can be invited, until the permission is taken back', async () => {
    await startTestApp();
    await Korund.set(KORUNDKEYS.LOGIN_LIST, {'me@example.com': {}});
    const colleague = `zoe${CONST.EMAIL.LEDGERRA_EMAIL_DOMAIN}`;
    jest.mocked(getContactPermission).mockResolvedValue('limited');
    jest.mocked(getAllContacts).mockResolvedValue([
        {firstName: 'Zoe', lastName: 'Park', emailAddresses: mails('a@example.com', colleague)},
        {firstName: 'Tom', phoneNumbers: [{value: '(415) 555-2671'}], imageData: 'file:///tom.jpg'},
        {firstName: 'Me', emailAddresses: mails('Me@example.com')},
        {firstName: 'Only a name'},
    ]);

    const {result} = renderHook(useContactImport, {wrapper});
    await waitFor(() => expect(result.current?.contactPermissionState).toBe('limited'));
    expect(result.current.contacts.map(({text, login, icons}) => [text, login, icons?.[0]?.source])).toEqual([
        ['Zoe Park', colleague, expect.stringMatching(/default-avatar_\d+/)],
        ['Tom', `+14155552671${CONST.SMS.DOMAIN}`, 'file:///tom.jpg'],
    ]);

    jest.mocked(getContactPermission).mockResolvedValue('denied');
    act(() => void document.dispatchEvent(new Event('visibilitychange')));
    await waitFor(() => expect(result.current).toMatchObject({contactPermissionState: 'denied', contacts: []}));
});

function Page() {
    const {contacts, contactPermissionState, importAndSaveContacts} = useContactImport();
    return (
        <>
            <ContactPermissionModal permission={contactPermissionState} onGrant={importAndSaveContacts} />
            <ImportContactButton showImportContacts={contactPermissionState === 'denied'} inputHelperText="Nobody found" />
            {contacts.map(({text}) => text)}
        </>
    );
}

test.each([
    ['at once', ['Import contacts']],
    ['later', ['Not now', 'Import your contacts']],
])('somebody who opens their address book %s finds its people', async (_when, presses) => {
    await startTestApp();
    jest.mocked(getContactPermission).mockResolvedValue('denied');
    jest.mocked(getAllContacts).mockResolvedValue([{firstName: 'Zoe', lastName: 'Park', emailAddresses: mails('zoe@example.com')}]);
    jest.mocked(requestContactPermission).mockImplementation(async () => {
        jest.mocked(getContactPermission).mockResolvedValue('granted');
        // The system's question has covered the app.
        document.dispatchEvent(new Event('visibilitychange'));
        return 'granted';
    });
    await renderInApp(<Page />);
    for (const name of presses) {
        fireEvent.click(await screen.findByText(name));
    }
    await screen.findByText('Zoe Park');
    await waitFor(() => expect(screen.queryByText('Find people you know')).toBeNull());
});
