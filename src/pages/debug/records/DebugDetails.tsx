/*
 * Turns a record into an edit form whose fields come from RECORD_FIELDS[formType]. The rules of
 * that table get their options from listFieldOptions, GROUPS sorts them under headings, and Field
 * picks an input for a rule. Field names serve as input IDs, which ties what is typed to the
 * properties of the record. On submit, applyChanges gets the form's values with the current record
 * and the one first opened, and its result goes to onSave. Storing and deleting are left to the
 * parent.
 */
import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {PlainTranslationKey} from '@/languages';
import {EditForm} from '@/pages/frames/EditForm';
import {applyChanges} from '../DebugUtils/applyChanges';
import {type FieldRule, type FormType, RECORD_FIELDS} from '../DebugUtils/fields';
import {findDraftErrors} from '../DebugUtils/validate';
import {korundDataToString} from '../DebugUtils/values';
import {ConstantSelector} from './ConstantSelector';
import {DateTimeSelector} from './DateTimeSelector';
import {listFieldOptions} from './fieldOptions';
import {TagSelector} from './TagSelector';

/**
 * Limit for a text field that grows with its lines. It has no effect on one that stays on a single
 * line, since autoGrowHeight is off there.
 */
const MOST_LINES_HEIGHT = 300;

type Group = readonly [title: PlainTranslationKey, isIn: (rule: FieldRule) => boolean];

/**
 * Headings in the order they appear. The tests look at options as well as type: a string field
 * with options fails the first test and passes the fourth, so it is listed among the constants and
 * not among the texts.
 */
const GROUPS: readonly Group[] = [
    ['debug.textFields', ({type, options}) => !options && (type === 'string' || type === 'object')],
    ['debug.numberFields', ({type, options}) => !options && type === 'number'],
    ['debug.booleanFields', ({type}) => type === 'boolean'],
    ['debug.constantFields', ({options}) => !!options],
    ['debug.dateTimeFields', ({type}) => type === 'date'],
];

type FieldProps = {formType: FormType; name: string; rule: FieldRule; value: unknown; policyID: string | undefined};

/**
 * The order of the tests matters. Booleans come first because a checkbox takes a real boolean and
 * not text. Options come before the type, so a string or number that has them gets a selector and
 * not a text input, which is what remains for the rest.
 */
function Field({formType, name, rule, value, policyID}: FieldProps) {
    if (rule.type === 'boolean') {
        return (
            <InputWrapper InputComponent={CheckboxWithLabel} inputID={name} label={name} accessibilityLabel={name} valueType="boolean" defaultValue={!!value} />
        );
    }
    const text = korundDataToString(value);
    // A workspace's tag can have several levels, so it is taken out before the general selector. A
    // tag that has options but no policyID goes on to ConstantSelector.
    if (rule.options && policyID && name === 'tag') {
        return <InputWrapper InputComponent={TagSelector} inputID={name} label={name} policyID={policyID} defaultValue={text} />;
    }
    if (rule.options) {
        return <InputWrapper InputComponent={ConstantSelector} inputID={name} label={name} formType={formType} policyID={policyID} defaultValue={text} />;
    }
    if (rule.type === 'date') {
        return <InputWrapper InputComponent={DateTimeSelector} inputID={name} label={name} defaultValue={text} />;
    }
    // A fixed field is disabled and stays on one line, and so does a number. Other strings and
    // objects, whose text can be long, may grow.
    const canHaveLines = !rule.isFixed && (rule.type === 'string' || rule.type === 'object');
    return (
        <InputWrapper
            InputComponent={TextInput}
            inputID={name}
            label={name}
            accessibilityLabel={name}
            forceActiveLabel
            defaultValue={text}
            disabled={rule.isFixed}
            multiline={canHaveLines}
            autoGrowHeight={canHaveLines}
            maxAutoGrowHeight={MOST_LINES_HEIGHT}
        />
    );
}

type DebugDetailsProps = {
    formType: FormType;
    data: object;
    /** Gets the whole record with what was changed in it. */
    onSave: (record: object) => void;
    onDelete: () => void;
    /** Whose categories and tags an expense can have. */
    policyID?: string;
    children?: ReactNode;
};

/** A record as a form. What is saved stays on this device. */
export function DebugDetails({formType, data, onSave, onDelete, policyID, children}: DebugDetailsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The record goes on changing while somebody types. Only what they have changed themselves is written.
    const [opened] = useState<object>(data);
    // The options found here replace those of the rule, and GROUPS and Field both go by the
    // result. A category field thus moves to the constants once the workspace has categories.
    const fields = useComputed(
        () => Object.entries(RECORD_FIELDS[formType]).map(([name, rule]) => [name, {...rule, options: listFieldOptions(formType, name, policyID)}] as const),
        [formType, policyID],
    );

    // Values aren't trimmed, so spaces at the ends of a stored text don't count as an edit. The
    // default values come from opened, while onSubmit also passes the newer data.
    return (
        <EditForm<Record<string, unknown>>
            formID={KORUNDKEYS.FORMS.DEBUG_DETAILS_FORM}
            validate={(values) => findDraftErrors(formType, values, translate)}
            onSubmit={(values) => onSave(applyChanges(formType, data, opened, values))}
            allowHTML
            shouldTrimValues={false}
            submitFlexEnabled={false}
            shouldHideFixErrorsAlert={false}
            footerContent={
                <View style={[styles.gap5, styles.pt3]}>
                    <Button danger large text={translate('common.delete')} onPress={onDelete} />
                    <Text style={[styles.textLabelSupporting, styles.textAlignCenter]}>{translate('debug.hint')}</Text>
                </View>
            }
        >
            {children}
            {GROUPS.map(([title, isIn]) => {
                // A group without members is left out together with its heading.
                const members = fields.filter(([, rule]) => isIn(rule));
                return (
                    members.length > 0 && (
                        <View key={title} style={[styles.gap4, styles.pt5]}>
                            <Text style={styles.textHeadline}>{translate(title)}</Text>
                            {members.map(([name, rule]) => (
                                <Field key={name} formType={formType} name={name} rule={rule} value={Reflect.get(opened, name)} policyID={policyID} />
                            ))}
                        </View>
                    )
                );
            })}
        </EditForm>
    );
}
