/*
 * Builds the inbox as HTML: a list of mails and, when people are given, a button for each of them
 * to sign in with. buildInboxPage joins the rows of buildMail and buildPerson and hands them to
 * buildPage together with a style and a script. In the browser the script asks for the mails again
 * and again, and acts on clicks by the classes "code" and "person" that the rows carry. Mails must
 * come newest first, since the script compares its own number with the first entry. Texts are
 * escaped here, because buildPage takes the body as it is.
 */
import type {PersonalDetails} from '@/types';
import type {Mail} from '../accounts/Mailbox';
import {escapeHTML} from '../records/builders';
import {buildPage} from './page';

/**
 * Stands after the shared style in the page, so it wins at equal weight: main may grow to 1000px
 * instead of 640px, and the list loses its upper margin.
 */
const STYLE = `
main { max-width: 1000px; display: grid; gap: 40px; }
.people { display: flex; flex-wrap: wrap; gap: 8px; }
.person { padding: 8px 16px; background: var(--button); border: 0; border-radius: 20px; font-weight: 600; }
.person:hover { background: var(--hover); }
.person:disabled { opacity: 0.5; cursor: default; }
.mail { display: flex; flex-wrap: wrap; justify-content: space-between; align-items: center; gap: 12px 24px; }
.words { flex: 1 1 240px; min-width: 0; overflow-wrap: anywhere; }
.small { font-size: 13px; }
.ways { display: flex; align-items: center; gap: 16px; }
.code { padding: 8px 10px 8px 16px; background: var(--ground); border: 1px solid var(--line); border-radius: 12px; font: 600 22px/1.3 ui-monospace, "SF Mono", Menlo, monospace; letter-spacing: 0.16em; }
.code:hover { background: var(--hover); }
.code.copied { color: var(--accent); border-color: var(--accent); }
.list { margin: 0; }
.empty { padding: 56px 20px; border: 1px dashed var(--line); border-radius: 16px; text-align: center; }
@media (min-width: 860px) { main { grid-template-columns: 220px 1fr; } header { grid-column: 1 / -1; } .people { flex-direction: column; } .person { text-align: left; } }
`;

/** A page that loads itself anew every few seconds would take the code from under the mouse, so it does so for new mail only. */
const buildScript = (newestID: number) => `<script>
    const readInbox = async (query = '') => (await fetch('/dev/inbox.json' + query)).json();
    setInterval(async () => {
        const [newest] = await readInbox().catch(() => []);
        if (newest && newest.mailID !== ${newestID}) location.reload();
    }, 1500);
    document.addEventListener('click', async ({target}) => {
        if (target.matches('.code')) {
            await navigator.clipboard.writeText(target.textContent);
            target.classList.add('copied');
            target.title = 'Copied';
        }
        if (target.matches('.person')) {
            target.disabled = true;
            const {login} = target.dataset;
            await fetch('/api/BeginSignIn', {method: 'POST', body: new URLSearchParams({email: login})});
            const [mail] = await readInbox('?to=' + encodeURIComponent(login));
            location.href = mail?.link ?? location.href;
        }
    });
</script>`;

/** All mails and text messages that a real server would have sent, newest first, and a quick way in for people who are there. */
export function buildInboxPage(mails: Mail[], people: PersonalDetails[], now: number): string {
    const list =
        mails.length > 0
            ? `<ul class="list">${mails.map((mail) => buildMail(mail, now)).join('')}</ul>`
            : '<p class="empty soft">Nothing yet. Sign in to the app, and your code appears here.</p>';
    // Without people the mail has to span all columns, or on a wide screen it would land in the
    // first one, which is 220px wide.
    const body = `<header><h1>Inbox</h1><p class="soft">This local server sends no mail. What it would send lies here.</p></header>
        ${people.length > 0 ? `<nav aria-label="Sign in as"><h2>Sign in as</h2><div class="people">${people.map(buildPerson).join('')}</div></nav>` : ''}
        <section aria-label="Mail"${people.length > 0 ? '' : ' style="grid-column: 1 / -1"'}>${people.length > 0 ? '<h2>Mail</h2>' : ''}${list}</section>`;
    // The script remembers the newest mail of this drawing. If that was 7 and a poll finds 8, the
    // page reloads. An empty inbox counts as 0, so the first mail with another number reloads it
    // too.
    return buildPage('Inbox of the local server', body + buildScript(mails[0]?.mailID ?? 0), STYLE);
}

/**
 * The click handler reads the login back from data-login. The empty defaults keep the word
 * "undefined" out of the page.
 */
function buildPerson({displayName = '', login = ''}: PersonalDetails): string {
    return `<button class="person" data-login="${escapeHTML(login)}" title="${escapeHTML(login)}">${escapeHTML(displayName)}</button>`;
}

/**
 * Code and link may each be missing, and then leave no element. The button holds the bare code
 * without spaces around it, because a click copies its whole text.
 */
function buildMail({recipient, subject, body, code, link, sent}: Mail, now: number): string {
    const copy = code ? `<button class="code" title="Copy" aria-label="Copy the code ${escapeHTML(code)}">${escapeHTML(code)}</button>` : '';
    return `<li class="card mail">
        <div class="words">
            <p class="soft small">${escapeHTML(recipient)} · ${describeAge(now - sent)}</p>
            <p class="subject">${escapeHTML(subject)}</p>
            <p class="soft small">${escapeHTML(body)}</p>
        </div>
        <div class="ways">${link ? `<a href="${escapeHTML(link)}">Open the link</a>` : ''}${copy}</div>
    </li>`;
}

/**
 * Rounds down at each step: 59,999 ms is "just now", 150,000 ms is "2 min ago", and 90 minutes are
 * "1 h ago". Hours are the largest unit, so two days read "48 h ago".
 */
function describeAge(milliseconds: number): string {
    const minutes = Math.floor(milliseconds / 60_000);
    if (minutes < 1) {
        return 'just now';
    }
    return minutes < 60 ? `${minutes} min ago` : `${Math.floor(minutes / 60)} h ago`;
}
