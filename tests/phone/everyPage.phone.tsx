import {findFocusedRoute} from '@react-navigation/core';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {linkingConfig, Navigation} from '@/libs/Navigation';
import {isPageBuilt} from '@/navigators/pages';
import {ROUTES} from '@/ROUTES';
import {listEveryPath} from '../setup/everyPath';
import {setUpPhoneApp} from './phoneApp';

const {phone, signIn} = setUpPhoneApp();

const isBuilt = (path: string) => isPageBuilt(findFocusedRoute(linkingConfig.getStateFromPath(path))?.name ?? '');

test('every page that is built draws on a phone', async () => {
    await signIn('maya@example.com');
    const findRoom = () => Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).find(({reportName}) => reportName === '#design');
    await phone.waitUntil('the chats', () => !!findRoom());
    const {reportID = '', policyID = ''} = findRoom() ?? {};
    const paths = listEveryPath({reportID, policyID, accountID: '102'}).filter(isBuilt);
    expect(paths).toContain(ROUTES.SETTINGS_ADD_DELEGATE);

    const faults: string[] = [];
    for (const path of paths) {
        await phone.during(async () => Navigation.navigate(path));
        // Its code is fetched, then it is laid out.
        await phone.wait(20);
        await phone.wait(20);
        faults.push(...[...(phone.has('GenericErrorPage') ? ['fails'] : []), ...phone.findBadStyles()].map((fault) => `${path}: ${fault}`));
        await phone.during(async () => Navigation.resetToHome());
    }
    expect(faults).toEqual([]);
});
