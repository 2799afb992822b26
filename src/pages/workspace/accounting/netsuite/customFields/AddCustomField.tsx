/*
 * Runs the steps for adding a custom field of any kind and saves the result. The answers live in a
 * draft in the store, which belongs to one workspace; the steps get them as props, and
 * `buildEntry` turns them into the entry at the end. The draft has to be loaded and opened for
 * this workspace before the steps appear, and it is cleared after adding or on leaving.
 */
import {type ComponentType, useEffect, useState} from 'react';
import {CONST} from '@/CONST';
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {draftKeyOf} from '@/KORUNDKEYS/keys';
import {Korund} from '@/korund';
import {addNetSuiteCustomField, type CustomField, type CustomFieldKind} from '@/libs/actions/connections/netsuiteCustomFields';
import {clearDraftValues, openDraftOfWorkspace} from '@/libs/actions/FormActions';
import {isLoadingKorundValue} from '@/libs/base/isLoadingKorundValue';
import {StepsPage} from '@/pages/frames/StepsPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import type {NetsuiteCustomFieldForm} from '@/types/form';
import type {Page} from '../parts';
import {getListRoute} from './entries';
import {FORMS, type SegmentType, type StepExtra, type StepProps} from './steps';

type Values = Partial<NetsuiteCustomFieldForm>;

type AddCustomFieldProps = {
    page: Page;
    kind: CustomFieldKind;
    testID: string;
    steps: ReadonlyArray<ComponentType<StepProps>>;
    buildEntry: (values: Values) => CustomField;
};

const NO_VALUES: Values = {};
const {CUSTOM_SEGMENT} = CONST.NETSUITE_CUSTOM_RECORD_TYPES;

/** Asks for a new custom list, segment or record. What has been answered outlasts the page until it is added, or given up at the first step. */
export function AddCustomField({page, kind, testID, steps, buildEntry}: AddCustomFieldProps) {
    const {policyID, translate} = page;
    const formID = FORMS[kind];
    const [draft, draftState] = useKorundWithSnapshot(draftKeyOf(formID));
    // The segment type chosen on this visit. Until there is one, the type in the draft counts, and
    // after that CUSTOM_SEGMENT.
    const [chosenType, setCustomSegmentType] = useState<SegmentType>();
    const [added, setAdded] = useState<Values>();
    const leaveAfter = useLeaveAfter({backTo: getListRoute(policyID, kind)});
    const isLoading = isLoadingKorundValue(draftState);
    // Waits until the draft has been read, so that opening it does not run ahead of what is
    // stored.
    useEffect(() => {
        if (!isLoading) {
            openDraftOfWorkspace(formID, policyID);
        }
    }, [isLoading, formID, policyID]);
    // Answers that belong to another workspace must not show here, so the loading sign stays until
    // the draft carries this policy ID. No draft at all passes, and the steps start empty.
    if (isLoading || (draft && draft.policyID !== policyID)) {
        return <FullScreenLoadingIndicator />;
    }

    const add = () => {
        // Reads the store at this moment and not the draft of the last render, which may lack an
        // answer saved just before.
        const values: Values = Korund.get(draftKeyOf(formID)) ?? NO_VALUES;
        // The page shows the answers until it has gone.
        setAdded(values);
        // The entry is built from the values taken above, so clearing the draft afterwards cannot
        // touch it.
        const save = () => {
            addNetSuiteCustomField(policyID, kind, buildEntry(values));
            clearDraftValues(formID);
        };
        // The promise resolves only once the save has run, and that waits for running interactions
        // to end.
        leaveAfter(
            () =>
                new Promise<void>((resolve) => {
                    runAfterInteractions(() => resolve(save()));
                }),
        );
    };
    // `added` goes first: once the draft is cleared, the steps would otherwise turn empty while
    // the page is still closing.
    const values = added ?? (draft as Values | null | undefined) ?? NO_VALUES;
    return (
        <StepsPage<NetsuiteCustomFieldForm, StepExtra>
            testID={testID}
            title={translate(`workspace.netsuite.import.importCustomFields.${kind}.addText`)}
            formID={formID}
            steps={steps}
            stepNames={steps.map((_step, index) => String(index + 1))}
            stepProps={{
                page,
                netSuiteCustomFieldFormValues: values,
                customSegmentType: chosenType ?? (values.segmentType as SegmentType | undefined) ?? CUSTOM_SEGMENT,
                setCustomSegmentType,
            }}
            onFinish={add}
            onLeave={() => leaveAfter(() => clearDraftValues(formID))}
        />
    );
}
