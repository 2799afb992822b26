/*
 * Makes an expense report by requests to the server, without a browser. The client signs in,
 * creates the report, adds the expenses in turn and submits last if asked to. The caller gets the
 * IDs, the signed-in client and `add`, and can go on with the same report.
 */
import {WORKSPACE_ID} from '../../server/demo/studio';
import {createID} from '../../server/records/builders';
import {type RunningServer, TestClient} from '../../server/testing';
import {CONST} from '../../src/CONST';

export const OWNER_LOGIN = 'priya@example.com';

export type Spent = {
    merchant: string;
    amount: number;
    currency?: string;
    created?: string;
    category?: string;
    tag?: string;
    comment?: string;
    reimbursable?: boolean;
    taxCode?: string;
    taxAmount?: number;
};

/**
 * A refusal comes back as an ordinary answer, so it is turned into an error here; otherwise a
 * journey would go on with a report that lacks something.
 */
async function send(client: TestClient, ...request: Parameters<TestClient['send']>): Promise<void> {
    const {jsonCode, message} = await client.send(...request);
    if (jsonCode !== CONST.JSON_CODE.SUCCESS) {
        throw new Error(`${request[0]} was refused: ${message}`);
    }
}

/** A report of Priya's in the demo's studio, unless told otherwise, made as another device of hers would. */
export async function makeReport(
    server: RunningServer,
    expenses: readonly Spent[],
    {isSubmitted = false, reportName = 'Lisbon', policyID = WORKSPACE_ID, login = OWNER_LOGIN} = {},
) {
    const owner = new TestClient(server.url);
    await owner.signIn(login);
    const reportID = createID();
    await send(owner, 'CreateAppReport', {
        reportName,
        policyID,
        reportID,
        reportActionID: createID(),
        reportPreviewReportActionID: createID(),
    });
    // The chat is known only once the report exists, and each expense has to name it.
    const chatReportID = server.services.store.getReport(reportID)?.chatReportID;
    // The expense comes last and wins over the defaults: one with `currency: 'EUR'` keeps the date
    // and the category given here.
    const add = (expense: Spent) =>
        send(owner, 'RequestMoney', {
            transactionID: createID(),
            reportActionID: createID(),
            transactionThreadReportID: createID(),
            iouReportID: reportID,
            chatReportID,
            currency: 'USD',
            created: '2024-03-01',
            category: 'Travel',
            ...expense,
        });
    for (const expense of expenses) {
        await add(expense);
    }
    if (isSubmitted) {
        await send(owner, 'SubmitReport', {reportID, reportActionID: createID()});
    }
    return {reportID, chatReportID, owner, add};
}
