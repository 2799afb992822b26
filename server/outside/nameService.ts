import type {KorundKey} from '@/korund/types';
import {text} from '../commands/parameters';
import {buildPage} from '../dev/page';
import {escapeHTML} from '../records/builders';
import type {RecordStore} from '../records/RecordStore';
import type {Services} from '../Services';
import {meets, type OutsideSystem, outsideEvent, type PageReply, readSent, type Visit} from './system';

/** The text records of a domain. They belong to the outside world, so nobody is told of them. */
const keyOf = (name: string) => `nameService_${name.trim().toLowerCase()}` as KorundKey<string[]>;

function publish(store: RecordStore, name: string, value: string): void {
    store.set(keyOf(name), [...new Set([...(store.get(keyOf(name)) ?? []), value.trim()])]);
}

function withdraw(store: RecordStore, name: string, value?: string): void {
    const left = value === undefined ? [] : (store.get(keyOf(name)) ?? []).filter((known) => known !== value.trim());
    store.set(keyOf(name), left.length > 0 ? left : undefined);
}

/** What the world can read about a domain, or nothing when nobody answers. */
export function findTextRecords(services: Pick<Services, 'store' | 'troubles'>, name: string): readonly string[] | undefined {
    return meets(services, nameService, 'noAnswer') ? undefined : (services.store.get(keyOf(name)) ?? []);
}

const STYLE =
    'input { width: 100%; margin: 4px 0 12px; padding: 12px; font: inherit; color: inherit; background: var(--card); border: 1px solid var(--line); border-radius: 8px; }';

function open({services, url}: Visit): PageReply {
    const name = url.searchParams.get('domain') ?? '';
    const rows = (name ? (services.store.get(keyOf(name)) ?? []) : []).map(
        (
            value,
        ) => `<li><form method="post"><input type="hidden" name="domain" value="${escapeHTML(name)}"><input type="hidden" name="withdrawn" value="${escapeHTML(value)}">
            <button class="card"><span class="subject">TXT</span> ${escapeHTML(value)}<br><span class="soft">Press to take it away</span></button></form></li>`,
    );
    return {
        html: buildPage(
            'Name service',
            `<h1>Name service</h1><p class="soft">A stand-in of the local server. Here a company publishes the text records of its domain.</p>
            <ul class="list">${rows.join('')}</ul><br><form method="post"><label>Domain<input name="domain" required value="${escapeHTML(name)}"></label>
            <label>Text record<input name="value" required></label><button class="card">Publish</button></form>`,
            STYLE,
        ),
    };
}

function answer(visit: Visit): PageReply {
    const {store} = visit.services;
    const [domain, value, withdrawn] = ['domain', 'value', 'withdrawn'].map((name) => readSent(visit, name)) as [string, string, string];
    if (domain && withdrawn) {
        withdraw(store, domain, withdrawn);
    } else if (domain && value) {
        publish(store, domain, value);
    }
    return {goTo: visit.url.pathname, query: {domain}};
}

/** Where companies publish what belongs to their domains. */
export const nameService: OutsideSystem<'noAnswer'> = {
    name: 'nameService',
    troubles: ['noAnswer'],
    events: {
        publish: outsideEvent({domain: text, value: text}, ({services}, {domain, value}) => publish(services.store, domain, value)),
        withdraw: outsideEvent({domain: text}, ({services}, {domain}) => withdraw(services.store, domain)),
    },
    pages: [{path: '/dev/nameService', open, answer}],
};
