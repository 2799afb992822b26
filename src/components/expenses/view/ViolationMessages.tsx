/*
 * Turns a list of violations into a column of error messages, one for each violation and in the
 * order given. It filters nothing, so the caller decides which violations belong here.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {MessageText} from '@/components/kit/basics/MessageText';
import {FormHelpMessage} from '@/components/kit/forms/FormHelpMessage';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {getViolationTranslation} from '@/libs/model/ViolationsUtils';
import type {TransactionViolations} from '@/types';

type ViolationMessagesProps = {
    violations: TransactionViolations;
    /** Nothing follows it in its box. */
    isLast?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
    textStyle?: StyleProp<TextStyle>;
    canEdit: boolean;
    companyCardPageURL?: string;
};

export function ViolationMessages({violations, isLast = false, containerStyle, textStyle, canEdit, companyCardPageURL}: ViolationMessagesProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The caller's containerStyle comes last and so wins over the margins set here. isLast only
    // picks the larger bottom margin.
    return (
        <View style={[styles.mtn1, isLast ? styles.mb2 : styles.mb1, styles.gap1, containerStyle]}>
            {violations.map((violation) => {
                // The text is worked out ahead of the element because it is needed twice: as the
                // message, and in the key that tells violations of one name apart.
                const message = getViolationTranslation(violation, translate, canEdit, undefined, companyCardPageURL);
                // An expense can break two rules of the workspace's own, which have one name.
                return (
                    <FormHelpMessage key={`violationMessages.${violation.name}.${message}`} style={styles.mt0}>
                        <MessageText isHTML message={message} style={[styles.formError, textStyle]} />
                    </FormHelpMessage>
                );
            })}
        </View>
    );
}
