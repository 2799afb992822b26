import {mergeValues} from '@/korund/merge';
import {METHOD} from '@/korund/types';
import type {ApiResponse} from '@/types';
import {findValue, TestClient} from './TestClient';

/** What somebody has written somewhere: a comment with a file, whose content is the same word. */
export type Mark = {word: string; reportID: string; reportActionID: string; file: string};

/** Somebody with a device that has been on since before the story began, and a second one that asks for everything anew. */
export class Onlooker extends TestClient {
    private held: unknown = {};

    private lastUpdateID = 0;

    /** What the device has by now, laid together as the app does it. */
    private take({korundData = [], lastUpdateID}: ApiResponse): void {
        this.lastUpdateID = Number(lastUpdateID ?? this.lastUpdateID);
        for (const {korundMethod, key, value} of korundData) {
            const changes = korundMethod === METHOD.MERGE_COLLECTION ? value : {[key]: value};
            const former = korundMethod === METHOD.SET ? mergeValues(this.held, {[key]: null}) : this.held;
            this.held = mergeValues(former, changes);
        }
    }

    /** A device that has missed an answer asks with the same ID. */
    private open = (reportID: string) => this.send('OpenReport', {reportID, writeID: `open ${reportID}`});

    /** Starts the app and opens a chat, if they may. Without an account they become a visitor of it. */
    async look(reportID: string): Promise<void> {
        const opened = await this.open(reportID);
        this.authToken ??= String(findValue(opened, 'session').authToken ?? '') || undefined;
        this.take(await this.send('OpenApp'));
        this.take(opened);
    }

    /** Everything that the device has by now. */
    async readDevice(): Promise<string> {
        this.take(await this.send('GetMissingKorundMessages', {updateIDFrom: this.lastUpdateID}));
        return JSON.stringify(this.held);
    }

    /** The ways by which this person comes upon a mark. A file is asked for at its address, which everybody may have noted. */
    async findWays({file, reportActionID, reportID, word}: Mark): Promise<string[]> {
        const filters = {operator: 'eq', left: 'keyword', right: word};
        const jsonQuery = JSON.stringify({type: 'chat', status: 'all', filters});
        const device = await this.readDevice();
        const opened = await this.send('OpenReport', {reportID});
        const answers: Record<string, unknown> = {
            'an old device': device,
            'missed updates': await this.send('GetMissingKorundMessages', {updateIDFrom: 1}),
            'a new device': await this.send('OpenApp'),
            'the search': await this.send('Search', {hash: 1, jsonQuery}),
            'older messages': await this.send('GetOlderActions', {reportID, reportActionID}),
            'a lost answer': await this.open(reportID),
            'a doubt': await this.send('RecheckRecords', {placeList: `report_${reportID},reportActions_${reportID}/${reportActionID}`}),
            'newer messages': await this.send('GetNewerActions', {reportID, reportActionID}),
            'the file': await (await fetch(`${this.url.slice(0, -1)}${file}?encryptedAuthToken=${this.authToken ?? ''}`)).text(),
            'its page': opened,
        };
        this.take(opened);
        return Object.entries(answers).flatMap(([way, answer]) => (JSON.stringify(answer).includes(word) ? way : []));
    }
}
