import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {ROUTES} from '@/ROUTES';
import {ADA, anExpenseReport, aWorkspace, signInWith} from '../../../../../tests/builders';
import {watchNavigation} from '../../../../../tests/network/watchNavigation';
import {explainAutoSubmission} from './explainAutoSubmission';

const {STATE_NUM, STATUS_NUM} = CONST.REPORT;
const {INSTANT, WEEKLY} = CONST.POLICY.AUTO_REPORTING_FREQUENCIES;

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
    jest.useFakeTimers();
});
afterAll(() => void jest.useRealTimers());

test.each([
    ['a workspace that submits at once', INSTANT, true, false, true],
    ['the same, for somebody who has heard enough of it', INSTANT, true, true, false],
    ['an expense on a report that was open before', INSTANT, false, false, false],
    ['a workspace that submits every week', WEEKLY, true, false, false],
])('%s', async (_case, autoReportingFrequency, isSubmitted, isDismissed, isExplained) => {
    await signInWith({}, ADA);
    await Korund.set(KORUNDKEYS.NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION, isDismissed);
    const {steps} = watchNavigation();
    const state = isSubmitted ? {stateNum: STATE_NUM.SUBMITTED, statusNum: STATUS_NUM.SUBMITTED} : {stateNum: STATE_NUM.OPEN, statusNum: STATUS_NUM.OPEN};
    explainAutoSubmission(aWorkspace({autoReporting: true, autoReportingFrequency}), anExpenseReport({reportID: 'R1', ...state}));
    jest.runAllTimers();
    expect(steps).toEqual(isExplained ? [ROUTES.AUTO_SUBMIT_MODAL] : []);
});
