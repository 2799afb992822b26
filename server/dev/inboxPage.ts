import type {Mail} from '../accounts/Mailbox';
import {escapeHTML} from '../records/builders';
import {buildPage} from './page';

/** A page that loads itself anew every few seconds would take the code from under the mouse. */
const buildWatcher = (newestID: number) => `<script>
    setInterval(async () => {
        const [newest] = await (await fetch('/dev/inbox.json')).json();
        if (newest && newest.mailID !== ${newestID}) location.reload();
    }, 1500);
</script>`;

/** All mails and text messages that a real server would have sent, newest first. */
export function buildInboxPage(mails: Mail[], now: number): string {
    const list =
        mails.length > 0
            ? `<ul class="list">${mails.map((mail) => buildMail(mail, now)).join('')}</ul>`
            : '<p class="empty soft">Nothing yet. Sign in to the app, and your code appears here.</p>';
    const body = `<h1>Inbox</h1><p class="soft">This local server sends no mail. What it would send lies here.</p>${list}`;
    return buildPage('Inbox of the local server', body + buildWatcher(mails[0]?.mailID ?? 0));
}

function buildMail({recipient, subject, body, code, link, sent}: Mail, now: number): string {
    return `<li class="card">
        <p class="head soft"><span>To ${escapeHTML(recipient)}</span><span>${describeAge(now - sent)}</span></p>
        <p class="subject">${escapeHTML(subject)}</p>
        <p class="soft">${escapeHTML(body)}</p>
        ${code ? `<span class="code">${escapeHTML(code)}</span>` : ''}${link ? `<a href="${escapeHTML(link)}">Open the link</a>` : ''}
    </li>`;
}

function describeAge(milliseconds: number): string {
    const minutes = Math.floor(milliseconds / 60_000);
    if (minutes < 1) {
        return 'just now';
    }
    return minutes < 60 ? `${minutes} min ago` : `${Math.floor(minutes / 60)} h ago`;
}
