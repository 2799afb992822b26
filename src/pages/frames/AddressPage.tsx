/*
 * Shows an address in a form and passes a changed one to the caller. The stored address is split
 * into the form's fields, and on submit `save` compares the values with it: equal ones just close
 * the page, different ones go to `updateAddress`. While the address may still be loading, an
 * indicator stands in place of the form. Note that `isLoadingApp` defaults to true, so a caller
 * that leaves it out shows the indicator.
 */
import {CONST} from '@/CONST';
import {AddressForm} from '@/components/account/AddressForm';
import {DelegateNoAccessWrapper} from '@/components/account/DelegateNoAccessWrapper';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {isEqual} from '@/korund';
import type {HomeAddressForm} from '@/types/form';
import {PanelPage, type PanelPageProps} from './PanelPage';
import {useLeaveAfter} from './useLeaveAfter';

/**
 * Kept outside the component so that the wrapper gets the same array in each render.
 */
const DENIED = [CONST.DELEGATE.DENIED_ACCESS_VARIANTS.DELEGATE] as const;

type AddressPageProps = Pick<PanelPageProps, 'backTo' | 'title'> & {
    /** The lines of the street are joined by a line break. */
    address?: {street?: string; city?: string; state?: string; zip?: string; country?: string};
    /** Gets an address that somebody has changed. */
    updateAddress: (values: HomeAddressForm) => void;
    /** The address may still come. */
    isLoadingApp?: boolean;
    /** Where an address without a country probably lies. */
    defaultCountry?: string;
};

/** Edits an address. Whoever acts for somebody else has no business with it. */
export function AddressPage({address, updateAddress, isLoadingApp = true, defaultCountry = '', ...page}: AddressPageProps) {
    const {translate} = useLocalize();
    const {street = '', city = '', state = '', zip = '', country} = address ?? {};
    // A street of `Main Road 1\nFlat 2` fills both fields; one without a line break leaves the
    // second empty.
    const [street1 = '', street2 = ''] = street.split('\n');
    const leaveAfter = useLeaveAfter(page);
    const save = (values: HomeAddressForm) => {
        // The stored address in the shape of the form, with empty strings for what is absent, so
        // that an absent field and an empty one compare as equal.
        const stored: HomeAddressForm = {addressLine1: street1, addressLine2: street2, city, state, zipPostCode: zip, country: country ?? ''};
        // Fields that the form did not give keep their stored value and so count as unchanged. A
        // country that was merely suggested does count as a change: with none stored and `US`
        // submitted, `US` is compared with an empty string and the address is saved.
        if (isEqual({...stored, ...values}, stored)) {
            leaveAfter(() => {});
        } else {
            // Unlike the branch above, this one does not leave the page, so that is up to
            // `updateAddress`.
            updateAddress(values);
        }
    };
    return (
        <DelegateNoAccessWrapper accessDeniedVariants={DENIED}>
            <PanelPage {...page} testID="AddressPage">
                {isLoadingApp ? (
                    <FullScreenLoadingIndicator />
                ) : (
                    <AddressForm
                        formID={KORUNDKEYS.FORMS.HOME_ADDRESS_FORM}
                        onSubmit={save}
                        submitButtonText={translate('common.save')}
                        street1={street1}
                        street2={street2}
                        city={city}
                        state={state}
                        zip={zip}
                        country={country || defaultCountry}
                    />
                )}
            </PanelPage>
        </DelegateNoAccessWrapper>
    );
}
