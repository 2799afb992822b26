import {act, renderHook} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {aDM, aTask, MAYA, signInWith} from '../../../tests/builders';
import {useOnboardingTaskInformation} from './useOnboardingTaskInformation';

beforeAll(() => {
    Korund.init({keys: KORUNDKEYS});
});

test('a task of the guided set-up is found as soon as the user has been given it', async () => {
    const chat = aDM();
    const task = aTask({parentReportID: chat.reportID});
    await signInWith({reports: [chat, task]}, MAYA);
    const {result, rerender} = renderHook(() => useOnboardingTaskInformation(CONST.ONBOARDING_TASK_TYPE.SETUP_CATEGORIES));
    expect(Object.values(result.current).some(Boolean)).toBe(false);

    await act(() => Korund.merge(KORUNDKEYS.NVP_INTRO_SELECTED, {setupCategories: task.reportID}));
    const found = result.current;
    expect(found).toMatchObject({taskReport: {reportID: task.reportID}, taskParentReport: {reportID: chat.reportID}});
    rerender();
    expect(result.current).toBe(found);
});
