/*
 * Holds the two typed questions of a commercial feed: the name of the cards and the identifiers
 * that the issuer has given. Both use the same form ID and pass their answers on through the
 * flow's data. The title stored by the first, or by the choice of a bank, is put together with the
 * identifiers by the second into feedDetails. StatementCloseDateStep needs that object to create
 * the feed.
 */
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {setAddNewCompanyCardStepAndData} from '@/libs/actions/Card';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {EditForm} from '@/pages/frames/EditForm';
import {PanelPage} from '@/pages/frames/PanelPage';
import {type AddNewCardFeedForm, AddNewCardFeedInputIDs} from '@/types/form';
import type {AddFeedStepProps} from './types';

const {BANKS, STEP} = CONST.COMPANY_CARDS;
const {AMEX, MASTER_CARD} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const {BANK_ID, CARD_TITLE, COMPANY_ID, DELIVERY_FILE_NAME, DISTRIBUTION_ID, PROCESSOR_ID} = AddNewCardFeedInputIDs;

/**
 * The title is left out because it has a page of its own and is added to the details separately.
 */
type InputID = Exclude<keyof AddNewCardFeedForm, 'cardTitle'>;

/** What an issuer tells of a feed. */
function listInputs(feedType: string | undefined): readonly InputID[] {
    switch (feedType) {
        case AMEX:
            return [DELIVERY_FILE_NAME];
        case MASTER_CARD:
            return [DISTRIBUTION_ID];
        // Visa feeds come here, and so does a feed without a type, which matches the Visa default
        // of CardInstructionsStep. The order of the list is the order of the fields on the page.
        default:
            return [PROCESSOR_ID, BANK_ID, COMPANY_ID];
    }
}

/**
 * The heading inside a form, set as level two below the page's title.
 */
function Question({text}: {text: string}) {
    const styles = useThemeStyles();
    return (
        <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.pb5]}>
            {text}
        </Text>
    );
}

/** What the cards are called, where no bank was named. */
export function CardNameStep({data}: AddFeedStepProps) {
    // A title is required, so an empty field stops the form before the step changes. An earlier
    // title is filled in again when the user comes back.
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    return (
        <PanelPage
            testID="CardNameStep"
            title={translate('workspace.companyCards.addNewCard.title')}
            onBackButtonPress={() => setAddNewCompanyCardStepAndData({step: STEP.CARD_INSTRUCTIONS})}
        >
            <EditForm<AddNewCardFeedForm>
                formID={KORUNDKEYS.FORMS.ADD_NEW_CARD_FEED_FORM}
                submitButtonText={translate('common.next')}
                validate={(values) => getFieldRequiredErrors(values, [CARD_TITLE])}
                onSubmit={({cardTitle}) => setAddNewCompanyCardStepAndData({step: STEP.CARD_DETAILS, data: {cardTitle}})}
            >
                <Question text={translate('workspace.companyCards.addNewCard.cardName.title')} />
                <InputWrapper
                    InputComponent={TextInput}
                    inputID={CARD_TITLE}
                    label={translate('workspace.companyCards.addNewCard.cardName.label')}
                    hint={translate('workspace.companyCards.addNewCard.cardName.hint')}
                    defaultValue={data.cardTitle ?? ''}
                    maxLength={CONST.STANDARD_LENGTH_LIMIT}
                    ref={inputCallbackRef}
                />
            </EditForm>
        </PanelPage>
    );
}

/** What the issuer has told about the feed. */
export function DetailsStep({data}: AddFeedStepProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {inputCallbackRef} = useAutoFocusInput();
    const {cardTitle, feedDetails, feedType, selectedBank} = data;
    // One list drives the fields, the validation and the saved answers, so the three can't drift
    // apart. A new identifier has to be added in listInputs, and it needs a label under the same
    // key.
    const inputs = listInputs(feedType);
    const save = (values: AddNewCardFeedForm) => {
        // Takes only the fields of this feed type, so values that the shared form may hold for
        // others stay out. For Mastercard the list has one entry, and the result is an object with
        // the distribution ID alone. A missing value becomes an empty string.
        const answers = Object.fromEntries(inputs.map((inputID) => [inputID, values[inputID] ?? '']));
        // An empty or missing title adds no key at all, since spreading a falsy value gives
        // nothing. With the title "Travel" and a Mastercard feed, the details hold two entries:
        // the title and the distribution ID. The answers are spread last.
        setAddNewCompanyCardStepAndData({
            step: STEP.SELECT_STATEMENT_CLOSE_DATE,
            data: {feedDetails: {...(cardTitle && {[CARD_TITLE]: cardTitle}), ...answers}},
        });
    };
    // Back leads to the card's name only for the "other" bank, the one case in which
    // CardInstructionsStep has sent the user through it. All fields are required, and only the
    // first takes the focus and goes without a top margin.
    return (
        <PanelPage
            testID="DetailsStep"
            title={translate('workspace.companyCards.addNewCard.title')}
            onBackButtonPress={() => setAddNewCompanyCardStepAndData({step: selectedBank === BANKS.OTHER ? STEP.CARD_NAME : STEP.CARD_INSTRUCTIONS})}
        >
            <EditForm<AddNewCardFeedForm>
                formID={KORUNDKEYS.FORMS.ADD_NEW_CARD_FEED_FORM}
                submitButtonText={translate('common.next')}
                validate={(values) => getFieldRequiredErrors(values, inputs)}
                onSubmit={save}
            >
                <Question text={translate('workspace.companyCards.addNewCard.details.title')} />
                {inputs.map((inputID, index) => (
                    <InputWrapper
                        key={inputID}
                        InputComponent={TextInput}
                        inputID={inputID}
                        label={translate(`workspace.companyCards.addNewCard.details.${inputID}`)}
                        defaultValue={feedDetails?.[inputID] ?? ''}
                        containerStyles={index > 0 && styles.mt5}
                        autoCapitalize="none"
                        ref={index === 0 ? inputCallbackRef : undefined}
                    />
                ))}
            </EditForm>
        </PanelPage>
    );
}
