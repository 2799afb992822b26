import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {KorundUpdate} from '@/korund/types';
import type {Onboarding} from '@/types';
import type {SingleSignOn} from '../accounts/Accounts';
import {getUserChannelName} from '../channel/names';
import type {CommandRunner} from '../commands/CommandRunner';
import {REFUSAL_CODE, Refusal} from '../commands/Refusal';
import {addLongChat} from '../demo/longChat';
import {fillState, type StateName} from '../demo/states';
import {carryOutOutsideOrder, type OutsideOrder, resumeOutside} from '../outside';
import {takeAutomaticStepsEachDay} from '../records/reports/automaticSteps';
import type {Services} from '../Services';
import type {Controls, Trouble} from './Controls';

/** A person is named by one of their logins. */
export type ControlOrder =
    | Trouble
    /** Ends all troubles and brings the clock back. */
    | {do: 'clear'}
    /** Fills the server anew. Everybody is signed out. */
    | {do: 'reset'; state?: StateName}
    /** Makes the tokens of one person, or all, invalid. Their devices can get new ones. */
    | {do: 'expireTokens'; login?: string}
    /** Signs a person's devices out for good. */
    | {do: 'signOut'; login: string}
    /** Uses up a number without any change, so that the next change shows a gap. */
    | {do: 'skipUpdateNumber'; login: string}
    /** The next messages to a person are lost. Their changes can still be asked for. */
    | {do: 'losePushes'; login: string; count?: number}
    /** Breaks the connections of the real-time channel, as a failing network does. */
    | {do: 'disconnectChannel'; login?: string}
    /** Asks a person's app for a full reconnect. */
    | {do: 'askForReconnect'; login: string}
    /** Tells a person of any changes, as if they had come about on the server. They are not saved in the records. */
    | {do: 'tell'; login: string; korundData: KorundUpdate[]}
    /** How a person can sign in. */
    | {do: 'person'; login: string; singleSignOn?: SingleSignOn; hasDeliveryFailure?: boolean}
    /** Somebody begins on one of our sign-up pages, which say what kind of customer they are. */
    | {do: 'signUpOnSite'; login: string; signupQualifier: Onboarding['signupQualifier']}
    /** Adds a group of two with 10,000 numbered messages, or as many as asked. Its IDs stand in `demo/longChat.ts`. */
    | {do: 'addLongChat'; logins: [string, string]; messages?: number}
    /** What was to happen in that time has happened. */
    | {do: 'moveClock'; milliseconds: number}
    | OutsideOrder;

type Parts = {services: Services; runner: CommandRunner; controls: Controls};

/** Carries out an order of a test. */
export function carryOutOrder({services, runner, controls}: Parts, order: ControlOrder): void {
    const findID = (login: string): number => {
        const account = services.accounts.findByLogin(login);
        if (!account) {
            throw Refusal.notFound('person', login);
        }
        return account.accountID;
    };
    switch (order.do) {
        case 'refuse':
        case 'delay':
        case 'drop':
            controls.order(order);
            return;
        case 'clear':
            controls.clear();
            services.troubles.clear();
            services.clock.reset();
            return;
        case 'reset':
            controls.clear();
            services.troubles.clear();
            services.clock.clear();
            services.clock.reset();
            fillState(services, order.state ?? 'demo');
            resumeOutside(services);
            takeAutomaticStepsEachDay(services);
            services.channel.disconnect();
            return;
        case 'expireTokens':
            services.sessions.expireTokens(order.login === undefined ? undefined : findID(order.login));
            return;
        case 'signOut':
            services.sessions.signOutEverywhere(findID(order.login));
            return;
        case 'skipUpdateNumber':
            services.updateLog.add(findID(order.login), []);
            return;
        case 'losePushes':
            controls.losePushes(findID(order.login), order.count ?? 1);
            return;
        case 'disconnectChannel':
            services.channel.disconnect(order.login === undefined ? undefined : getUserChannelName(findID(order.login)));
            return;
        case 'askForReconnect':
            services.channel.send(getUserChannelName(findID(order.login)), 'multipleEvents', {updates: [{eventType: 'reconnectApp', data: []}]});
            return;
        case 'tell': {
            const accountID = findID(order.login);
            runner.change((recordsOf) => recordsOf(accountID).tell(accountID, ...order.korundData));
            return;
        }
        case 'person': {
            const {singleSignOn, hasDeliveryFailure} = order;
            services.accounts.update(findID(order.login), {
                ...(singleSignOn !== undefined && {singleSignOn}),
                ...(hasDeliveryFailure !== undefined && {hasDeliveryFailure: Number(hasDeliveryFailure)}),
            });
            return;
        }
        case 'signUpOnSite': {
            const {accountID} = services.accounts.ensure(order.login);
            runner.change((recordsOf) => recordsOf(accountID).mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {signupQualifier: order.signupQualifier}));
            return;
        }
        case 'addLongChat': {
            const [first, second] = order.logins;
            runner.change((recordsOf) => addLongChat(recordsOf(0), [findID(first), findID(second)], services.clock.now(), order.messages));
            return;
        }
        case 'moveClock':
            services.clock.moveForward(order.milliseconds);
            return;
        case 'troubleOutside':
        case 'happenOutside':
            carryOutOutsideOrder({services, runner}, order);
            return;
        default:
            throw new Refusal(`There is no order "${(order as {do: unknown}).do}".`, {jsonCode: REFUSAL_CODE.NOT_FOUND});
    }
}
