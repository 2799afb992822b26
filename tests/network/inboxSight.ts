import {CONST} from '@/CONST';
import {describeStates} from '@/components/chat/sidebar/describeStates';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {getChatsBrickRoad, InboxOrder, initDerivedValues} from '@/libs/KorundDerived';
import {getOptionData} from '@/libs/model/SidebarUtils';
import {getMiniReport} from '@/libs/model/SidebarUtils/lists/inclusion';
import {getReportAttributes} from '@/libs/records/reportAttributes';
import {getReport} from '@/libs/records/reports';
import {getUnreadReportsForUnreadIndicator} from '@/libs/services/UnreadIndicatorUpdater';
import {translateLocal} from '@/libs/text/Localize';

// What the person at a device reads. Each device has its own copy of this module.

const {REPORT} = KORUNDKEYS.COLLECTION;

let order: InboxOrder | undefined;

const settle = async () => {
    for (let turn = 0; turn < 40; turn++) {
        await new Promise((resolve) => setTimeout(resolve, 0));
    }
};

function begin(): InboxOrder {
    if (!order) {
        initDerivedValues();
        order = new InboxOrder((left, right) => left.localeCompare(right));
        order.start();
    }
    return order;
}

/** The inbox from top to bottom, with the dot on its tab and the count on the app's icon. */
export async function readInbox(): Promise<string[]> {
    const shown = begin();
    await Korund.load();
    await settle();
    const rows = shown.getReportIDs().map((reportID) => {
        const option = getOptionData(getReport(reportID));
        return option ? `${reportID} ${option.text} ${describeStates(option, translateLocal)}: ${option.alternateText}` : `${reportID} nothing`;
    });
    const unread = getUnreadReportsForUnreadIndicator(Korund.getAll(REPORT)).map(({reportID}) => `${reportID} ${getReportAttributes(reportID)?.reportName}`);
    return [`tab: ${getChatsBrickRoad() ?? ''}`, `badge: ${unread.sort().join(', ')}`, ...rows];
}

/** What tells somebody of a chat: "no row", or how its row looks, and whether the app's icon counts it. */
export function readMarks(reportID: string): string[] {
    begin();
    const report = getReport(reportID);
    const option = getOptionData(report);
    if (!report || !option || !getMiniReport(report, getReportAttributes(reportID))) {
        return ['no row'];
    }
    const {ERROR, INFO} = CONST.BRICK_ROAD_INDICATOR_STATUS;
    const marks = {
        bold: option.isBold,
        green: option.brickRoadIndicator === INFO,
        red: option.brickRoadIndicator === ERROR,
        counted: getUnreadReportsForUnreadIndicator({[memberKey(REPORT, reportID)]: report}).length > 0,
    };
    return Object.entries(marks).flatMap(([name, isSet]) => (isSet ? name : []));
}
