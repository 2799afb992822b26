import '../setup/wideWindow';
import {act, fireEvent, screen} from '@testing-library/react';
import type {ComponentType, JSXElementConstructor} from 'react';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {BetasProvider} from '@/hooks/account/useBetas';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {type Records, signInWith, WORKSPACE_ID} from '../builders';
import {ADA} from '../builders/people';
import {watchNavigation} from '../network/watchNavigation';
import {renderInApp, startTestApp} from '../setup/renderInApp';
import {settle} from '../setup/settle';

/** A command, or a command with some of what it carries. */
type Sent = string | readonly [command: string, parameters: object];

export type PageCase = readonly [
    name: string,
    Page: JSXElementConstructor<never>,
    /**
     * In order: "option Savings", "button Save", "switch Auto-sync". A field is filled in with "textbox Days = 30", a row ticked with "tick VAT".
     * A function does what somebody else does meanwhile, or looks at the page.
     */
    presses: ReadonlyArray<string | (() => unknown)>,
    sent: readonly Sent[],
    /** Where the one step of navigation goes, as `watchNavigation` tells it. Empty: the page stays. */
    leadsTo: RegExp | '',
    /** What the store has afterwards, as far as it matters. */
    stored?: object,
];

type Settings = {
    /** What is in the store. Ada is signed in, the admin of the workspace that the builders make. */
    records: () => Records;
    /** Other records, by their keys. */
    others?: Parameters<typeof Korund.multiSet>[0];
    /** What the last column of the table is compared with. */
    read?: () => unknown;
    params?: object;
};

const MOST_ROUNDS = 100;

const nameOf = (wanted: string) => (name: string) => name === wanted || name.startsWith(`${wanted}, `);

async function settleUntil(isThere: () => boolean): Promise<void> {
    for (let round = 0; !isThere() && round < MOST_ROUNDS; round++) {
        await settle();
    }
}

/** Nobody can press what lies behind a dialog, or in one that is leaving. */
function isInFront(control: Element): boolean {
    const dialog = [...document.querySelectorAll('[aria-modal]:not([inert])')].at(-1);
    return !control.closest('[inert]') && (!dialog || dialog.contains(control));
}

async function press(step: string): Promise<void> {
    const [, verb = '', name = '', text] = /^(\w+) (.+?)(?: = (.*))?$/s.exec(step) ?? [];
    const isTick = verb === 'tick';
    const role = isTick ? 'button' : verb;
    // Rows without controls of their own are options.
    const roles = isTick ? ['button', 'option'] : [verb];
    const find = () => roles.flatMap((one) => screen.queryAllByRole(one, {name: nameOf(name)})).filter(isInFront);
    // A dialog comes once the menu before it has gone.
    await settleUntil(() => find().length > 0);
    const [control, ...others] = find();
    if (!control || others.length > 0) {
        const names = screen.queryAllByRole(role).map((element) => element.getAttribute('aria-label') ?? element.textContent);
        throw new Error(`"${step}" needs one ${role} of that name. The page has: ${names.join('; ') || 'none'}.`);
    }
    if (isTick) {
        fireEvent.keyDown(control, {key: ' '});
    } else if (text === undefined) {
        fireEvent.click(control);
    } else {
        fireEvent.change(control, {target: {value: text}});
    }
    await settle();
}

/** What waits to be sent, in order. */
const listSent = () =>
    Object.entries(Korund.getAll(KORUNDKEYS.COLLECTION.QUEUED_WRITE))
        .sort(([a], [b]) => a.localeCompare(b, 'en', {numeric: true}))
        .map(([, {command, data}]) => ({command, data}));

/**
 * Runs a table of pages. Each row opens a page, presses what a person would press, and says what is sent, where that leads and what the store
 * has. The device is offline, so everything stays in the queue.
 *
 *     testPages({records, read: readConfig}, [
 *         ['chosen', AccountSelectPage, ['option Savings'], ['UpdateAccount'], /export$/, {account: {id: '2'}}],
 *         ['chosen again', AccountSelectPage, ['option Checking'], [], /export$/],
 *     ]);
 */
export function testPages({records, others, read, params}: Settings, cases: readonly PageCase[]): void {
    test.each(cases.map((one) => ({name: one[0], one})))('$name', async ({one: [, Page, presses, sent, leadsTo, stored]}) => {
        await startTestApp();
        await signInWith(records(), ADA);
        await Korund.multiSet({
            [KORUNDKEYS.NETWORK]: {isOffline: true},
            [KORUNDKEYS.NVP_PREFERRED_LOCALE]: 'en',
            [KORUNDKEYS.IS_LOADING_REPORT_DATA]: false,
            [KORUNDKEYS.HAS_LOADED_APP]: true,
            ...others,
        });
        const {steps} = watchNavigation();
        const ShownPage = Page as ComponentType<{route: object}>;
        const {unmount} = await renderInApp(
            <BetasProvider>
                <ModalProvider>
                    <ShownPage route={{params: {policyID: WORKSPACE_ID, ...params}}} />
                </ModalProvider>
            </BetasProvider>,
        );
        for (const step of presses) {
            await settle();
            await (typeof step === 'string' ? press(step) : act(async () => void (await step())));
        }
        // An answer counts when its dialog has gone.
        await settleUntil(() => listSent().length >= sent.length && (!leadsTo || steps.length > 0));
        expect(listSent()).toEqual(
            sent.map((one) => (typeof one === 'string' ? expect.objectContaining({command: one}) : {command: one[0], data: expect.objectContaining(one[1])})),
        );
        expect(steps).toEqual(leadsTo ? [expect.stringMatching(leadsTo)] : []);
        if (stored) {
            expect(read?.()).toMatchObject(stored);
        }
        act(unmount);
    });
}
