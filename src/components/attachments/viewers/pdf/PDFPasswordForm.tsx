/*
 * Stands in for a locked PDF: first a message with a link, then, once the link is pressed, a field
 * for the password. The typed text lives here and goes to the parent on submit; the parent answers
 * through the props for a wrong password and for loading. Each edit is told to the parent too, so
 * that it can take back the error.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {getGap} from '@/common/joinTexts';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Button} from '@/components/kit/buttons/Button';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LedgerraIcons, StyleVariables} from '@/styles';

const SIDE = StyleVariables.iconSizeSuperLarge;
/**
 * Fills a narrow screen and stops growing at 340.
 */
const FORM = {width: '100%', maxWidth: 340} as const;

function PDFInfoMessage({onShowForm}: {onShowForm: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // One sentence in three translated pieces, so that only the middle one is a link. getGap
    // supplies what goes between two neighbours, so the pieces needn't bring their own spaces.
    const [before, link, after] = [
        translate('attachmentView.pdfPasswordForm.beforeLinkText'),
        translate('attachmentView.pdfPasswordForm.linkText'),
        translate('attachmentView.pdfPasswordForm.afterLinkText'),
    ];
    return (
        <View style={styles.alignItemsCenter}>
            <Icon src={LedgerraIcons.EyeDisabled} width={SIDE} height={SIDE} />
            <Text style={[styles.textHeadline, styles.mv3]}>{translate('attachmentView.pdfPasswordForm.title')}</Text>
            <Text>{translate('attachmentView.pdfPasswordForm.infoText')}</Text>
            <Text>
                {before + getGap(before, link)}
                <TextLink onPress={onShowForm}>{link}</TextLink>
                {getGap(link, after) + after}
            </Text>
        </View>
    );
}

/**
 * The parent owns the outcome of a try; this form holds only the text and whether the field is
 * open.
 */
type PDFPasswordFormProps = {
    isFocused: boolean;
    isPasswordInvalid: boolean;
    shouldShowLoadingIndicator: boolean;
    onSubmit: (password: string) => void;
    onPasswordUpdated: () => void;
};

export function PDFPasswordForm({isFocused, isPasswordInvalid, shouldShowLoadingIndicator, onSubmit, onPasswordUpdated}: PDFPasswordFormProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Kept apart from isFocused: a page that is swiped away shows the message again, and on its
    // return the field comes back without another press. The field is mounted only on the focused
    // page, so its autoFocus can't call up the keyboard for a neighbour.
    const [isFormShown, setIsFormShown] = useState(false);
    // Held above the field, so the text outlives the field's unmounting.
    const [password, setPassword] = useState('');
    const submit = () => {
        // The button is disabled while the field is empty, but the keyboard's return key comes
        // here as well.
        if (password) {
            onSubmit(password);
        }
    };
    return (
        <ScrollView
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.flexGrow1, styles.alignItemsCenter, styles.justifyContentCenter, styles.p5]}
        >
            {isFormShown && isFocused ? (
                <View style={[FORM, styles.gap4]}>
                    <Text>{translate('attachmentView.pdfPasswordForm.infoText')}</Text>
                    <TextInput
                        label={translate('common.password')}
                        accessibilityLabel={translate('common.password')}
                        autoFocus
                        secureTextEntry
                        autoComplete="off"
                        value={password}
                        errorText={isPasswordInvalid ? translate('attachmentView.passwordIncorrect') : undefined}
                        onChangeText={(text) => {
                            // Both calls are needed: the first keeps the controlled field in step,
                            // the second lets PDFView go from 'wrongPassword' back to 'locked',
                            // which clears the error.
                            setPassword(text);
                            onPasswordUpdated();
                        }}
                        submitBehavior="submit"
                        onSubmitEditing={submit}
                    />
                    <Button success large text={translate('common.confirm')} isDisabled={!password} isLoading={shouldShowLoadingIndicator} onPress={submit} />
                </View>
            ) : (
                <PDFInfoMessage onShowForm={() => setIsFormShown(true)} />
            )}
        </ScrollView>
    );
}
