import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {FESTIVAL_ID} from '../../server/demo/festival';
import {listEveryPath} from '../setup/everyPath';
import type {setUpPhoneApp} from './phoneApp';

/** Opens all pages whose address is wanted. Gives how many there are, and what is wrong on them. */
export async function drawPages({phone, signIn}: ReturnType<typeof setUpPhoneApp>, isWanted: (path: string) => boolean) {
    await signIn('maya@example.com');
    const findRoom = () => Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).find(({reportName}) => reportName === '#design');
    await phone.waitUntil('the chats', () => !!findRoom());
    const {reportID = '', policyID = ''} = findRoom() ?? {};
    // The festival has tags and taxes.
    const coding = listEveryPath({policyID: FESTIVAL_ID, categoryName: 'Travel', orderWeight: '1', tagName: 'Lisbon', taxID: 'id_VAT'});
    const ofFestival = coding.filter((path) => /^(settings|workspaces)\/F\w+\/(categor|ta[gx])/.test(path));
    const all = [...listEveryPath({reportID, policyID, accountID: '102'}), ...ofFestival];
    // The console has another address for those who are not signed in.
    const paths = all.filter((path) => isWanted(path) && path !== ROUTES.PUBLIC_CONSOLE_DEBUG.route);

    const faults: string[] = [];
    for (const path of paths) {
        await phone.during(async () => Navigation.navigate(path));
        // Its code is fetched, then it is laid out.
        await phone.wait(20);
        await phone.wait(20);
        faults.push(...[...(phone.has('GenericErrorPage') ? ['fails'] : []), ...phone.findBadStyles()].map((fault) => `${path}: ${fault}`));
        await phone.during(async () => Navigation.resetToHome());
    }
    return {count: paths.length, faults};
}

export const isOfAccounting = (path: string) => /^workspaces\/.*accounting/.test(path);
export const isOfWorkspace = (path: string) => path.startsWith('workspaces/') && !isOfAccounting(path);
export const isOfSettings = (path: string) => path.startsWith('settings/');
