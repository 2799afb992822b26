/*
 * Gives the steps of a flow their common frame: heading, optional disclaimer, fields, optional
 * links, footer, server error and submit button. The concrete steps pass in their fields as
 * children and a validate function, and FormProvider gets the form ID, the validation and the
 * submit handler. The content is built once and then placed in one of two layouts, depending on
 * whether the footer scrolls with it or stays fixed.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, type FormProviderProps} from '@/components/kit/forms/Form';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import type {SubStepProps} from '@/hooks/input/useSubStep';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {FormHelpMessage} from '../FormHelpMessage';
import {HelpLinks} from './HelpLinks';
import {PatriotActLink} from './PatriotActLink';

/** The values of the flow's form, of which a step knows its own. */
export type StepValues = Readonly<Record<string, unknown>>;

/** What every reusable step takes from its flow. */
export type ReusableStepProps<Values> = SubStepProps<Partial<Values>> & {
    /**
     * Names the form that holds the answers of the step; the input IDs of the fields are keys of
     * that form's values.
     */
    formID: FormProviderProps<Values>['formID'];
    onSubmit: FormProviderProps<Values>['onSubmit'];
};

/**
 * Both links are off unless asked for, and stand below the fields, the Patriot Act link first.
 */
export type StepLinks = {
    shouldShowHelpLinks?: boolean;
    shouldShowPatriotActLink?: boolean;
};

/**
 * Steps spread their whole stepProps into StepForm. What is not picked here, such as onNext, is
 * ignored, so moving on is up to onSubmit.
 */
type StepFormProps<Values> = Pick<ReusableStepProps<Values>, 'formID' | 'onSubmit' | 'isEditing'> &
    StepLinks &
    Pick<FormProviderProps<Values>, 'enabledWhenOffline' | 'isLoading' | 'isSubmitDisabled' | 'submitButtonText' | 'validate'> & {
        title: string;
        /**
         * Empty or absent shows nothing. The double negation further down matters, as React Native
         * can't render a bare empty string outside a Text.
         */
        disclaimer?: string;
        /** Why the server has refused the answers, if they are sent from here. */
        error?: string;
        children: ReactNode;
        footer?: ReactNode;
        /** Long content scrolls above the footer and the button. */
        isFooterFixed?: boolean;
    };

/** One question of a flow: what is asked, the fields, and the way on. */
export function StepForm<Values>({
    formID,
    onSubmit,
    isEditing,
    validate,
    isSubmitDisabled,
    isLoading,
    enabledWhenOffline = true,
    submitButtonText,
    title,
    disclaimer = '',
    error,
    shouldShowHelpLinks = false,
    shouldShowPatriotActLink = false,
    children,
    footer,
    isFooterFixed = false,
}: StepFormProps<Values>) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();

    // Kept apart from the layout so that both branches below show the same things in the same
    // order.
    const content = (
        <>
            <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.mb6]}>
                {title}
            </Text>
            {!!disclaimer && <Text style={[styles.textSupporting, styles.mb6]}>{disclaimer}</Text>}
            {children}
            {shouldShowPatriotActLink && <PatriotActLink containerStyles={styles.mt5} />}
            {shouldShowHelpLinks && <HelpLinks containerStyles={styles.mt5} />}
        </>
    );

    // Just one container should scroll. With a fixed footer the provider's own scroll view is
    // turned off and a ScrollView around the content takes over; its negative margin and equal
    // padding let it span the full width while the text stays inset. The button says confirm when
    // an earlier answer is edited and next otherwise, unless the step names its own text. Steps
    // can be submitted offline by default, whereas ConfirmationStep has to be told so.
    return (
        <FormProvider<Values>
            formID={formID}
            validate={validate}
            onSubmit={onSubmit}
            isSubmitDisabled={isSubmitDisabled}
            isLoading={isLoading}
            submitButtonText={submitButtonText ?? translate(isEditing ? 'common.confirm' : 'common.next')}
            style={[styles.mh5, styles.flexGrow1]}
            submitButtonStyles={styles.mb0}
            enabledWhenOffline={enabledWhenOffline}
            footerContent={<FormHelpMessage message={error} style={styles.mb3} />}
            shouldRenderFooterAboveSubmit
            shouldUseScrollView={!isFooterFixed}
            submitFlexEnabled={!isFooterFixed}
        >
            {isFooterFixed ? (
                <>
                    <ScrollView style={[styles.flex1, styles.mhn5]} contentContainerStyle={styles.ph5}>
                        {content}
                    </ScrollView>
                    {footer}
                </>
            ) : (
                <View>
                    {content}
                    {footer}
                </View>
            )}
        </FormProvider>
    );
}
