/*
 * Edits the free text in which a workspace writes down its own rules. The text is kept as HTML but
 * typed as Markdown, so it is converted before it reaches the field, and the typed Markdown goes
 * to the action as it is.
 */
import {CONST} from '@/CONST';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateCustomRules} from '@/libs/actions/Policy/rules';
import {inWorkspace} from '@/libs/actions/settings';
import {Parser} from '@/libs/text/Parser';
import {LongTextInput} from '@/pages/frames/LongTextInput';
import {readMarks} from '@/pages/frames/readMarks';
import {ValuePage} from '@/pages/frames/ValuePage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {RulesCustomFormInputIDs} from '@/types/form';

/**
 * Missing rules count as an empty text, which gives the converter a string in every case where the
 * field is undefined. Stored "No <strong>taxis</strong>" is edited as "No *taxis*".
 */
function CustomRules({policy}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const {id, customRules = ''} = policy;
    return (
        <ValuePage
            {...readMarks(policy, inWorkspace(id))('customRules')}
            testID="RulesCustomPage"
            title={translate('workspace.rules.customRules.title')}
            formID={KORUNDKEYS.FORMS.RULES_CUSTOM_FORM}
            inputID={RulesCustomFormInputIDs.CUSTOM_RULES}
            label={translate('workspace.rules.customRules.title')}
            value={Parser.htmlToMarkdown(customRules)}
            InputComponent={LongTextInput}
            inputProps={{maxLength: CONST.DESCRIPTION_LIMIT, role: CONST.ROLE.PRESENTATION}}
            onSave={(typed) => updateCustomRules(id, typed)}
        />
    );
}

/** Workspaces that have no other rules can still write some down. */
export const RulesCustomPage = withWorkspace(CustomRules);
