/*
 * Shows the answers about the company for a last look before they are sent. The answers are
 * grouped into rows by question, option IDs and country codes are turned into readable names, and
 * the groups are then flattened into the items of ConfirmationStep. The place of a group in the
 * list becomes its stepIndex, by which an item points back to its question.
 */
import {ConfirmationStep} from '@/components/kit/forms/SubStepForms';
import {getCountryName} from '@/components/kit/pickers/PlaceSelector';
import {useLocalize} from '@/hooks/look/useLocalize';
import {formatAddress} from '@/libs/text/addresses';
import {SET_UP_FORM, useSetUp, useSubStepValues} from '../../form/useSetUp';
import {usePicklists} from '../picklists';
import {COMPANY_INPUTS} from './answers';
import type {CompanyStepProps} from './steps';
import {nameTaxNumber} from './taxNumber';

/**
 * Leaves out empty parts, so that no stray comma remains: 'ON' and 'Canada' give 'ON, Canada',
 * while '' and 'Germany' give 'Germany'.
 */
const join = (...parts: string[]) => parts.filter(Boolean).join(', ');

export function ConfirmationBusiness({isLoading, onNext, onMove}: CompanyStepProps) {
    const {translate} = useLocalize();
    const {error} = useSetUp();
    // The answers hold option IDs and the picklists map these to labels. An ID that is not in its
    // list, for instance while the list is empty, becomes '' and its row is left out below.
    const {getOptions} = usePicklists();
    const values = useSubStepValues(COMPANY_INPUTS);
    const country = values.companyCountryCode;
    const {companyStreetAddress: street, companyCity: city, companyState: state, companyPostalCode: zip} = values;
    const address = formatAddress({street, city, state, zip, country}, translate);
    // In the order of the questions.
    const rows: string[][][] = [
        [[translate('businessInfoStep.legalBusinessName'), values.companyName]],
        [[translate('businessInfoStep.companyWebsite'), values.websiteUrl]],
        [[translate('businessInfoStep.businessAddress'), address]],
        [
            [translate('common.phoneNumber'), values.businessContactNumber],
            [translate('businessInfoStep.confirmationEmail'), values.businessConfirmationEmail],
        ],
        [[translate('businessInfoStep.registrationNumber'), values.businessRegistrationIncorporationNumber]],
        [[nameTaxNumber(translate, country), values.taxIDEINNumber]],
        [
            [
                translate('businessInfoStep.incorporationCountry'),
                join(values.formationIncorporationState, getCountryName(values.formationIncorporationCountryCode, translate)),
            ],
        ],
        [
            [translate('businessInfoStep.businessCategory'), getOptions('NatureOfBusiness')[values.natureOfBusiness] ?? ''],
            [translate('businessInfoStep.applicantType'), getOptions('ApplicantType')[values.applicantTypeId] ?? ''],
            [translate('businessInfoStep.businessType'), getOptions('BusinessType')[values.businessTypeId] ?? ''],
        ],
        [[translate('businessInfoStep.annualVolume'), getOptions('AnnualVolumeRange')[values.annualVolume] ?? '']],
        [[translate('businessInfoStep.averageReimbursement'), getOptions('TradeVolumeRange')[values.tradeVolume] ?? '']],
    ];
    // Both contact rows sit in the group at index 3 and so share stepIndex 3, the position of
    // ContactInformation in STEPS. Answers with an empty title get no item, but their group keeps
    // its place, so the numbers of the later ones do not shift. A new question therefore needs its
    // own group at the matching position.
    return (
        <ConfirmationStep
            pageTitle={translate('personalInfoStep.isThisRight')}
            summaryItems={rows.flatMap((answers, stepIndex) =>
                answers.flatMap(([description = '', title]) => (title ? [{description, title, stepIndex}] : [])),
            )}
            isLoading={isLoading}
            error={error}
            forwardedFSClass={SET_UP_FORM.forwardedFSClass}
            onNext={onNext}
            onMove={onMove}
        />
    );
}
