import type {CommandRunner} from '../commands/CommandRunner';
import {readParameters, toSentText} from '../commands/parameters';
import {REFUSAL_CODE, Refusal} from '../commands/Refusal';
import type {Services} from '../Services';
import {bank} from './bank';
import {bankLinking} from './bankLinking';
import {billing} from './billing';
import {cardBanks} from './cardBanks';
import {cardConfirmation} from './cardConfirmation';
import {cardIssuer} from './cardIssuer';
import {corpay} from './corpay';
import {guideCalls} from './guideCalls';
import {identityCheck} from './identityCheck';
import {identityServices} from './identityServices';
import {nameService} from './nameService';
import {netSuite} from './netSuite';
import {quickbooksDesktop} from './quickbooksDesktop';
import {quickbooksOnline} from './quickbooksOnline';
import {receiptReader} from './receiptReader';
import {sageIntacct} from './sageIntacct';
import {statementPage} from './statementPage';
import {subscriptionBills} from './subscriptionBills';
import type {OutsideSystem} from './system';
import {tour} from './tour';
import {travelSite} from './travelSite';
import {uber} from './uber';
import {xero} from './xero';

/** Every system outside that the server makes up. */
export const OUTSIDE_SYSTEMS: readonly OutsideSystem[] = [
    bank,
    bankLinking,
    billing,
    cardBanks,
    cardConfirmation,
    cardIssuer,
    corpay,
    guideCalls,
    identityCheck,
    identityServices,
    nameService,
    netSuite,
    quickbooksDesktop,
    quickbooksOnline,
    receiptReader,
    sageIntacct,
    statementPage,
    subscriptionBills,
    tour,
    travelSite,
    uber,
    xero,
];

/** The systems outside take up what they were about when the server stopped. */
export function resumeOutside(services: Services): void {
    for (const {resume} of OUTSIDE_SYSTEMS) {
        resume?.(services);
    }
}

/** What a test can ask of an outside system. */
export type OutsideOrder =
    /** Something goes wrong there, every time or as often as asked. */
    | {do: 'troubleOutside'; system: string; trouble: string; times?: number}
    /** The system does something by itself. */
    | {do: 'happenOutside'; system: string; event: string; sent?: Record<string, unknown>};

export function carryOutOutsideOrder({services, runner}: {services: Services; runner: CommandRunner}, order: OutsideOrder): void {
    const system = OUTSIDE_SYSTEMS.find(({name}) => name === order.system);
    if (!system) {
        throw refuseUnknown(
            'outside system',
            order.system,
            OUTSIDE_SYSTEMS.map(({name}) => name),
        );
    }
    if (order.do === 'troubleOutside') {
        const {troubles = []} = system;
        if (!troubles.includes(order.trouble)) {
            throw refuseUnknown(`trouble of ${system.name}`, order.trouble, troubles);
        }
        services.troubles.order(system.name, order.trouble, order.times);
        return;
    }
    const {events = {}} = system;
    const event = Object.hasOwn(events, order.event) ? events[order.event] : undefined;
    if (!event) {
        throw refuseUnknown(`event of ${system.name}`, order.event, Object.keys(events));
    }
    const fields = Object.entries(order.sent ?? {}).flatMap(([name, value]) => {
        const text = toSentText(value);
        return text === undefined ? [] : [[name, text] as const];
    });
    const sent = readParameters(order.event, event.parameters, new Map(fields));
    // Read by the event's own shape, which only the list has forgotten.
    runner.change((recordsOf, now) => event.run({services, recordsOf, now}, sent as never));
}

function refuseUnknown(kind: string, name: string, known: readonly string[]): Refusal {
    return new Refusal(`There is no ${kind} "${name}". Known are: ${known.join(', ') || 'none'}.`, {jsonCode: REFUSAL_CODE.NOT_FOUND, httpStatus: 404});
}
