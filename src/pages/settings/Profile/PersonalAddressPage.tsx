import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {updateAddress} from '@/libs/actions/User/profile';
import {getCurrentAddress, normalizeCountryCode} from '@/libs/model/PersonalDetailsUtils';
import {AddressPage} from '@/pages/frames/AddressPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {ROUTES} from '@/ROUTES';

/** Where the person lives. @param backTo the page that has asked for it */
export function PersonalAddress({backTo}: {backTo: string}) {
    const {translate} = useLocalize();
    const [details] = useKorund(KORUNDKEYS.PRIVATE_PERSONAL_DETAILS);
    const [isLoadingApp] = useKorund(KORUNDKEYS.IS_LOADING_APP);
    const [country, {status}] = useKorund(KORUNDKEYS.COUNTRY);
    const leaveAfter = useLeaveAfter({backTo});
    if (status !== 'loaded') {
        return <FullScreenLoadingIndicator />;
    }
    return (
        <AddressPage
            backTo={backTo}
            title={translate('privatePersonalDetails.address')}
            address={normalizeCountryCode(getCurrentAddress(details))}
            // Nothing that is known has to wait
            isLoadingApp={!details && (isLoadingApp ?? true)}
            defaultCountry={country}
            updateAddress={(form) =>
                leaveAfter(() =>
                    updateAddress({
                        ...form,
                        addressLine1: form.addressLine1?.trim(),
                        addressLine2: form.addressLine2?.trim(),
                        city: form.city?.trim(),
                        state: form.state?.trim(),
                        zipPostCode: form.zipPostCode?.trim().toUpperCase(),
                    }),
                )
            }
        />
    );
}

export const PersonalAddressPage = () => <PersonalAddress backTo={ROUTES.SETTINGS_PROFILE.getRoute()} />;
