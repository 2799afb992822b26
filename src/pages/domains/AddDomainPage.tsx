import {useEffect, useState} from 'react';
import {Str} from '@/common/Str';
import {Text} from '@/components/kit/basics/Text';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import type {Translate} from '@/languages';
import {createDomain, resetCreateDomainForm} from '@/libs/actions/Domain';
import {clearDraftValues} from '@/libs/actions/FormActions';
import {adminAccountIDsSelector, domainNameSelector, isUserValidatedSelector} from '@/libs/model/selectors';
import {Navigation} from '@/libs/Navigation';
import {getFieldRequiredErrors, isPublicDomain} from '@/libs/text/ValidationUtils';
import {PanelPage} from '@/pages/frames/PanelPage';
import {VerifyAccountPageBase} from '@/pages/settings/VerifyAccountPageBase';
import {ROUTES} from '@/ROUTES';
import type {Domain} from '@/types';
import {type CreateDomainForm, CreateDomainFormInputIDs} from '@/types/form';

const FORM = KORUNDKEYS.FORMS.CREATE_DOMAIN_FORM;
const {DOMAIN_NAME} = CreateDomainFormInputIDs;

function validate(values: Partial<CreateDomainForm>, translate: Translate) {
    const name = values[DOMAIN_NAME];
    if (!name) {
        return getFieldRequiredErrors(values, [DOMAIN_NAME]);
    }
    if (!Str.isValidDomainName(name)) {
        return {[DOMAIN_NAME]: translate('iou.invalidDomainError')};
    }
    return isPublicDomain(name) ? {[DOMAIN_NAME]: translate('iou.publicDomainError')} : {};
}

/** Claims the domain of a company. It waits for the server, which knows whose it is. */
export function AddDomainPage() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const [form] = useKorund(FORM);
    const [domains] = useKorund(KORUNDKEYS.COLLECTION.DOMAIN);
    const [session] = useKorund(KORUNDKEYS.SESSION);
    const [submittedName, setSubmittedName] = useState('');

    useEffect(() => {
        resetCreateDomainForm();
        return () => clearDraftValues(FORM);
    }, []);

    // People of a company see its domain too, and may claim it in place of admins who have left.
    const isOwn = (domain: Domain | undefined) =>
        Str.caseInsensitiveEquals(domainNameSelector(domain) ?? '', submittedName) && adminAccountIDsSelector(domain).includes(session?.accountID ?? 0);
    const created = form?.hasCreationSucceeded && submittedName ? Object.values(domains ?? {}).find(isOwn) : undefined;
    const createdID = created?.accountID;
    useEffect(() => {
        if (createdID) {
            Navigation.navigate(ROUTES.WORKSPACES_DOMAIN_ADDED.getRoute(createdID), {forceReplace: true});
        }
    }, [createdID]);

    const submit = ({domainName}: CreateDomainForm) => {
        if (!isUserValidatedSelector(account)) {
            Navigation.navigate(ROUTES.WORKSPACES_ADD_DOMAIN_VERIFY_ACCOUNT);
            return;
        }
        setSubmittedName(domainName);
        createDomain(domainName);
    };
    return (
        <PanelPage testID="AddDomainPage" title={translate('domain.add.title')} backTo={ROUTES.WORKSPACES_LIST.route}>
            <FormProvider<CreateDomainForm>
                formID={FORM}
                validate={validate}
                onSubmit={submit}
                submitButtonText={translate('common.continue')}
                style={[styles.flexGrow1, styles.ph5]}
                shouldHideFixErrorsAlert
            >
                <Text style={[styles.textSupportingNormal, styles.pb5]}>{translate('domain.add.prompt')}</Text>
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={DOMAIN_NAME}
                    label={translate('domain.add.name')}
                    inputMode="url"
                    autoCapitalize="none"
                    autoCorrect={false}
                    ref={inputCallbackRef}
                />
            </FormProvider>
        </PanelPage>
    );
}

/** Domains are only for people whose own address is confirmed. */
export function AddDomainVerifyAccountPage() {
    return <VerifyAccountPageBase navigateBackTo={ROUTES.WORKSPACES_ADD_DOMAIN} />;
}
