/*
 * Edits the company address of a workspace by translating between the stored shape and that of the
 * shared address form. Saving normalises the fields, sends them and goes back at once.
 */
import {useLocalize} from '@/hooks/look/useLocalize';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {updateAddress} from '@/libs/actions/Policy';
import {Navigation} from '@/libs/Navigation';
import {AddressPage} from '@/pages/frames/AddressPage';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {HomeAddressForm} from '@/types/form';

function WorkspaceAddress({policy: {id, address}, route}: WorkspacePageProps) {
    const {translate} = useLocalize();
    const [ownCountry] = useKorundWithSnapshot(KORUNDKEYS.COUNTRY);
    // A way back given in the route wins over the overview. Saving and the page itself use the
    // same one.
    const backTo = route.params.backTo || ROUTES.WORKSPACE_OVERVIEW.getRoute(id);
    const {addressStreet = '', city = '', state = '', zipCode = '', country = ''} = address ?? {};
    // Both street lines travel in one field, split by a line break that stays even if the second
    // is empty: "3 Wharf Road" alone becomes "3 Wharf Road\n". The postal code is also put in
    // capitals.
    const save = ({addressLine1 = '', addressLine2 = '', zipPostCode = '', ...typed}: HomeAddressForm) => {
        updateAddress(id, {
            addressStreet: `${addressLine1.trim()}\n${addressLine2.trim()}`,
            city: typed.city.trim(),
            state: typed.state.trim(),
            zipCode: zipPostCode.trim().toUpperCase(),
            country: typed.country,
        });
        Navigation.goBack(backTo);
    };
    return (
        <AddressPage
            title={translate('common.companyAddress')}
            address={{street: addressStreet, city: city.trim(), state: state.trim(), zip: zipCode.trim().toUpperCase(), country}}
            defaultCountry={ownCountry}
            updateAddress={save}
            isLoadingApp={false}
            backTo={backTo}
        />
    );
}

export const WorkspaceOverviewAddressPage = withWorkspace(WorkspaceAddress);
