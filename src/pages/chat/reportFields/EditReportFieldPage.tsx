/*
 * Lets a user edit one field of an expense report, or its title, and delete a field that may be
 * deleted. The route's fieldID is resolved to a field, whose type picks the editor; the editor
 * submits its value under fieldKey, and save passes that value on. A title is written to the
 * report's name and another field to the field itself, in both cases only when the value differs
 * from the one shown. Saving and confirmed deletion both leave the page.
 */
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {useComputed} from '@/hooks/store/useComputed';
import {deleteReportField, updateReportField} from '@/libs/actions/ExpenseReport';
import {updateReportName} from '@/libs/actions/Report';
import {
    getAvailableReportFields,
    getReportFieldKey,
    isMoneyRequestReport,
    isReportFieldDisabledForUser,
    isReportFieldOfTypeTitle,
} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import {NotFoundPage} from '@/pages/NotFoundPage';
import {LedgerraIcons} from '@/styles';
import type {PolicyReportField} from '@/types';
import {type ChatPageProps, withChat} from '../withChat';
import {EditReportFieldDatePage, EditReportFieldDropdownPage, EditReportFieldTextPage, type FieldEditorProps} from './editors';

const {DATE, LIST} = CONST.REPORT_FIELD_TYPES;

function FieldEditor({field, ...props}: FieldEditorProps & {field: PolicyReportField}) {
    // Values and disabledOptions run in parallel, so a value is dropped by its position, not by
    // its text. Values A, B, C with disabledOptions false, true, false leave A and C. A position
    // that disabledOptions does not cover counts as enabled.
    if (field.type === LIST) {
        return <EditReportFieldDropdownPage {...props} options={(field.values ?? []).filter((_value, index) => !field.disabledOptions?.[index])} />;
    }
    return field.type === DATE ? <EditReportFieldDatePage {...props} /> : <EditReportFieldTextPage {...props} />;
}

/** The title of an expense report, or one of the fields that its workspace has given it. */
function EditReportField({report, policy, route}: ChatPageProps<{fieldID: string}>) {
    const {translate} = useLocalize();
    const {showConfirmModal} = useConfirmModal();
    const {reportID} = report;
    const {fieldID, backTo} = route.params;
    const fieldKey = getReportFieldKey(fieldID);
    const ofPolicy = policy?.fieldList?.[fieldKey];
    // The policy's field is only a candidate here; it is taken directly when the search finds no
    // field with this ID. If the policy has none either, field stays undefined and the not-found
    // page is shown.
    const field = getAvailableReportFields(report, ofPolicy ? [ofPolicy] : []).find((candidate) => candidate.fieldID === fieldID) ?? ofPolicy;
    // This hook must stay above the early return below, since React needs the same hooks in the
    // same order on each render. It therefore also runs while field is still undefined.
    const isAllowed = useComputed(() => isMoneyRequestReport(report) && !isReportFieldDisabledForUser(report, field, policy), [report, field, policy]);
    const goBack = () => Navigation.goBack(backTo);
    if (!field) {
        return <NotFoundPage onBackButtonPress={goBack} />;
    }

    const isTitle = isReportFieldOfTypeTitle(field);
    const fieldName = isTitle ? translate('common.title') : field.name;
    // The name is decoded so that save compares like with like: a stored "A &amp; B" is edited as
    // "A & B" and counts as unchanged when submitted that way. Other fields fall back to their
    // default value, then to an empty string.
    const fieldValue = isTitle ? Str.htmlDecode(report.reportName ?? '') : (field.value ?? field.defaultValue ?? '');

    const save = (value: string) => {
        if (value !== fieldValue && isTitle) {
            updateReportName(reportID, value);
        } else if (value !== fieldValue) {
            updateReportField(reportID, field, value);
        }
        goBack();
    };
    const askAndDelete = async () => {
        const {action} = await showConfirmModal({
            title: translate('workspace.reportFields.delete'),
            prompt: translate('reportDetailsPage.deleteFieldConfirmation'),
            confirmText: translate('common.delete'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Any answer but a confirmation leaves the field and the page as they are. Going back is
        // called before the deletion, because once neither report nor policy yields the field,
        // this page renders as not found.
        if (action === ModalActions.CONFIRM) {
            goBack();
            deleteReportField(reportID, field);
        }
    };

    // The delete menu needs a deletable field that the report itself holds under fieldKey; one
    // known only through the policy gets no menu. A field that cannot be deleted cannot be emptied
    // either, which is what isRequired passes on.
    return (
        <PanelPage
            testID="EditReportFieldPage"
            title={fieldName}
            isAllowed={isAllowed}
            onBackButtonPress={goBack}
            shouldShowThreeDotsButton={!isTitle && !!field.deletable && !!report.fieldList?.[fieldKey]}
            threeDotsMenuItems={[{icon: LedgerraIcons.Trashcan, text: translate('common.delete'), onSelected: askAndDelete, shouldCallAfterModalHide: true}]}
        >
            <FieldEditor
                field={field}
                fieldName={fieldName}
                fieldKey={fieldKey}
                fieldValue={fieldValue}
                isRequired={isTitle || !field.deletable}
                onSubmit={(values) => save(values[fieldKey] ?? '')}
            />
        </PanelPage>
    );
}

export const EditReportFieldPage = withChat(EditReportField);
