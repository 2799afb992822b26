/*
 * An editor for a new record in JSON form. It starts from the record that getFirst returns, and
 * every change goes through validate, whose error is shown under the field. The preview and the
 * Save button depend on that result and parse the text anew when they need the record.
 */
import {type ReactNode, useState} from 'react';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {PanelPage} from '@/pages/frames/PanelPage';
import {describeError} from '../DebugUtils/checks';
import {parseJSON, stringifyJSON} from '../DebugUtils/values';

/**
 * The field grows with its text up to this height.
 */
const FIELD_HEIGHT = 380;

type CreateFromJSONProps<Value> = {
    testID: string;
    title: string;
    isAllowed: boolean;
    /**
     * Called once, for the text the page opens with; a later change of this prop doesn't touch
     * what is typed.
     */
    getFirst: () => Value;
    /** Throws with what is wrong. */
    validate: (text: string) => void;
    /**
     * Gets the parsed text under a type that is merely asserted, so validate is the one check of
     * its shape.
     */
    onSave: (record: Value) => void;
    renderPreview?: (record: Value) => ReactNode;
};

/** Adds a record that is typed in as it is stored. */
export function CreateFromJSON<Value extends object>({testID, title, isAllowed, getFirst, validate, onSave, renderPreview}: CreateFromJSONProps<Value>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // This first text is not validated, and Save is enabled from the start. So getFirst has to
    // return a record that validate accepts.
    const [text, setText] = useState(() => stringifyJSON(getFirst()));
    const [error, setError] = useState('');

    // The text is stored even when it is wrong, or the field would refuse half-typed JSON. Typing
    // {"a": for instance shows an error until the value and the closing brace are there.
    const change = (typed: string) => {
        setText(typed);
        try {
            validate(typed);
            // Reached only when validate did not throw, so an old error goes away with the first
            // valid text.
            setError('');
        } catch (reason) {
            setError(describeError(reason, translate));
        }
    };
    // An emptied field is not ready either, whatever validate says of it.
    const isReady = !!text && !error;
    // Checked on every change.
    const read = () => parseJSON(text) as Value;

    // The preview calls read during rendering, where a parse error would break the page, so
    // isReady has to be tested first.
    return (
        <PanelPage testID={testID} title={`${translate('debug.debug')} - ${title}`} isAllowed={isAllowed}>
            <ScrollView contentContainerStyle={[styles.gap5, styles.ph5, styles.pb5]}>
                <Text style={styles.textLabelSupporting}>{translate('debug.editJson')}</Text>
                <TextInput
                    accessibilityLabel={translate('debug.editJson')}
                    forceActiveLabel
                    multiline
                    autoGrowHeight
                    maxAutoGrowHeight={FIELD_HEIGHT}
                    value={text}
                    errorText={error}
                    onChangeText={change}
                />
                {!!renderPreview && isReady && (
                    <>
                        <Text style={styles.textLabelSupporting}>{translate('debug.preview')}</Text>
                        {renderPreview(read())}
                    </>
                )}
                <Text style={[styles.textLabelSupporting, styles.textAlignCenter]}>{translate('debug.hint')}</Text>
                <Button success large text={translate('common.save')} isDisabled={!isReady} onPress={() => onSave(read())} />
            </ScrollView>
        </PanelPage>
    );
}
