/*
 * Asks a yes or no question outside of any form: the answer lives in local state and reaches the
 * flow through a callback. Pressing a radio button changes that state alone, and the confirm
 * button hands the answer over. YesNoStep wraps the Question component to give each title a state
 * of its own. Confirming without an answer shows an error instead of moving on.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {RadioButtons} from '@/components/kit/buttons/RadioButtons';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';

export type YesNoStepProps = {
    title: string;
    description?: string;
    /** What was answered before. Without it nothing is chosen. */
    defaultValue?: boolean;
    /**
     * Called on confirming, not on choosing, and never with undefined.
     */
    onSelectedValue: (isYes: boolean) => void;
    isLoading?: boolean;
    /** Why the server has refused the answer, if it is sent from here. */
    error?: string;
};

/** One question of a flow whose answer decides the way on. */
function Question({title, description, defaultValue, onSelectedValue, isLoading = false, error}: YesNoStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Three states: true, false, and undefined for no answer yet. The default is read on mounting
    // alone, so a later change of defaultValue under the same title has no effect.
    const [isYes, setIsYes] = useState(defaultValue);
    // Set by the first confirmation without an answer and not reset. The error goes away because
    // it also requires isYes to be undefined.
    const [isMissing, setIsMissing] = useState(false);
    const answers = [
        {value: 'yes', label: translate('common.yes')},
        {value: 'no', label: translate('common.no')},
    ];
    const confirm = () => {
        // Compared with undefined and not tested for truth, since false is the valid answer no.
        if (isYes === undefined) {
            setIsMissing(true);
        } else {
            onSelectedValue(isYes);
        }
    };
    // Also gives no when nothing is chosen, so the radio buttons test isYes for undefined before
    // they use it.
    const chosen = isYes ? 'yes' : 'no';

    return (
        <View style={styles.flex1}>
            <ScrollView style={styles.flex1} contentContainerStyle={[styles.ph5, styles.gap3]}>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={styles.textHeadlineLineHeightXXL}>
                    {title}
                </Text>
                {!!description && <Text style={styles.textSupporting}>{description}</Text>}
                <RadioButtons
                    items={answers}
                    value={isYes === undefined ? '' : chosen}
                    onPress={(answer) => setIsYes(answer === 'yes')}
                    errorText={isMissing && isYes === undefined ? translate('additionalDetailsStep.chooseAnswer') : undefined}
                    accessibilityLabel={title}
                />
            </ScrollView>
            <FixedFooter style={[styles.pt3, styles.gap3]}>
                <FormHelpMessage message={error} />
                <Button success large pressOnEnter text={translate('common.confirm')} isLoading={isLoading} onPress={confirm} />
            </FixedFooter>
        </View>
    );
}

/** Flows ask several such questions in one place, and the answer to one must not stand under the next. */
export function YesNoStep(props: YesNoStepProps) {
    // A new key makes React discard the old Question with its answer and its error. Two questions
    // in a row with the same title would share both.
    return <Question key={props.title} {...props} />;
}
