import {CONST} from '@/CONST';
import type {Scene, Step} from '../scene';

const {ADMIN, USER} = CONST.POLICY.ROLE;

/** Guests come and go, while those who keep the books stay. A device makes up an ID for whom it doesn't know, and nobody knows the last one. */
const GUESTS: Readonly<Record<string, number>> = {'leo@example.com': 990_000, 'noor@example.com': 990_001};
/** Colleagues stay, but are admins only some of the time. */
const COLLEAGUES = ['priya@example.com', 'tomas@example.com'];

/** The guests whom the device has, or hasn't, in its workspace. Nobody can touch a row that is on its way or has an error. */
function findGuest({dice, policy: {employeeList = {}}}: Scene, isMember: boolean): string | undefined {
    return dice.pick(Object.keys(GUESTS).filter((login) => !!employeeList[login] === isMember && !employeeList[login]?.errors));
}

function findAccountID({device: {app}}: Scene, login: string): number {
    const people = Object.values(app.Korund.get(app.KORUNDKEYS.PERSONAL_DETAILS_LIST) ?? {});
    return people.find((person) => person?.login === login)?.accountID ?? GUESTS[login] ?? 0;
}

const forAdmins =
    (step: Step): Step =>
    (scene) =>
        scene.policy.role === ADMIN && step(scene);

export const peopleSteps: Record<string, Step> = {
    invite: forAdmins((scene) => {
        const {device, dice, policy} = scene;
        const login = findGuest(scene, false);
        const role = dice.roll(3) ? USER : ADMIN;
        return login !== undefined && (() => device.actions.people.addMembersToWorkspace({[login]: findAccountID(scene, login)}, 'Welcome', policy.id, role));
    }),
    remove: forAdmins((scene) => {
        const login = findGuest(scene, true);
        return login !== undefined && (() => scene.device.actions.people.removeMembers(scene.policy.id, [login]));
    }),
    'change a role': forAdmins((scene) => {
        const {device, dice, policy} = scene;
        const login = (dice.roll(2) ? findGuest(scene, true) : undefined) ?? dice.pick(COLLEAGUES) ?? '';
        const role = policy.employeeList?.[login]?.role === ADMIN ? USER : ADMIN;
        const isOwn = device.app.Korund.get(device.app.KORUNDKEYS.SESSION)?.email === login;
        return !isOwn && dice.roll(2) === 0 && (() => device.actions.people.updateWorkspaceMembersRole(policy.id, [login], role));
    }),
};
