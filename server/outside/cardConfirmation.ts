import {buildPage} from '../dev/page';
import {confirmSetupIntent} from '../records/banks/setupIntents';
import {MESSAGE_SCRIPT} from './identityCheck';
import {type OutsideSystem, readSent} from './system';

const STYLE = `button { padding: 14px 20px; border: 1px solid var(--line); border-radius: 24px; background: var(--button); width: 100%; margin-top: 8px; }
button:first-of-type { background: var(--main); color: var(--on-main); font-weight: 700; }`;

/** The page of a bank on which somebody confirms a new card. It is told behind "#" which one. */
export const cardConfirmation: OutsideSystem = {
    name: 'cardConfirmation',
    pages: [
        {
            path: '/dev/cardConfirmation',
            open: () => ({
                html: buildPage(
                    'Confirm a card',
                    `<h1>Is this your card?</h1><p class="soft">A stand-in of the local server for the page of your bank.</p>
                    <button>Confirm</button><button data-exit>Leave</button>
                    <script>${MESSAGE_SCRIPT}
                    const [confirm, leave] = document.querySelectorAll('button');
                    leave.onclick = () => tell({type: 'exit'});
                    confirm.onclick = async () => {
                        const answer = await fetch(location.pathname, {method: 'POST', body: new URLSearchParams(location.hash.slice(1))});
                        tell({type: answer.ok ? 'success' : 'exit'});
                    };</script>`,
                    STYLE,
                ),
            }),
            answer: (visit) => (confirmSetupIntent(visit.services.store, readSent(visit, 'setupIntentID')) ? {json: {}} : undefined),
        },
    ],
};
