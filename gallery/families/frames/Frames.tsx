/*
 * Renders selection, settings and value pages in plain, waiting and refused states, each inside a
 * PageBox. The marks in CHANGING and REFUSED are spread into the same components, so one component
 * serves several states. Accounts and AutoSync keep their own state so that a choice or a switch
 * takes effect, while the other pages get fixed values. TableFrames borrows the two sets of marks,
 * and FramesOffline picks examples from here by the ending of their names.
 */
import {useState} from 'react';
import {CONST} from '@/CONST';
import {AmountForm} from '@/components/kit/inputs/AmountForm';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import type {FieldMarks} from '@/pages/frames/readMarks';
import {SelectionScreen} from '@/pages/frames/SelectionScreen';
import {SettingRow} from '@/pages/frames/SettingRow';
import {SettingSwitch} from '@/pages/frames/SettingSwitch';
import {ValuePage} from '@/pages/frames/ValuePage';
import {RulesMaxExpenseAgeFormInputIDs, RulesMaxExpenseAmountFormInputIDs} from '@/types/form';
import {PageBox} from '../../PageBox';
import type {Example, Family} from '../../types';

/**
 * Handler for pages whose value is fixed: it stores nothing and returns false, the same answer
 * that choose in Accounts gives after storing the account.
 */
const stay = () => false;
/**
 * Declared above REFUSED because that object reads it while the module loads; further down, the
 * read would throw.
 */
const nothing = () => {};
const {FORMS} = KORUNDKEYS;

/**
 * Accounts and AutoSync test pendingAction to decide which texts to leave out, so this set of
 * marks changes the content as well as the look.
 */
export const CHANGING: FieldMarks = {pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE};
/**
 * Has errors but no pendingAction, so the descriptions and the subtitle stay beside the message.
 * Closing the error calls a function that does nothing, so the message is still passed afterwards.
 */
export const REFUSED: FieldMarks = {errors: {1700000000000000: 'Maya has disconnected QuickBooks Online already.'}, onCloseError: nothing};

/**
 * The label doubles as the value, so the labels must differ from each other. The index lands in
 * the middle of the code: Checking gets 1000, Savings 1010 and Petty cash 1040.
 */
const ACCOUNTS = ['Checking', 'Savings', 'Payroll', 'Travel float', 'Petty cash'].map((label, index) => ({value: label, label, description: `10${index}0`}));
const EXPORTS = [
    {value: 'check', label: 'Check', description: "We'll create an itemized check for each report and send it from the bank account below."},
    {
        value: 'bill',
        label: 'Vendor bill',
        description: "We'll create an itemized vendor bill with the date of the last expense, and add it to the account below.",
    },
];
/**
 * Values count from 0 and labels from 1, so the value 25 chosen in the long example is Vendor 26
 * with the code 4025.
 */
const VENDORS = Array.from({length: 40}, (_vendor, index) => ({value: `${index}`, label: `Vendor ${index + 1}`, description: `${4000 + index}`}));

// Muted texts are hard to read once they have faded too, so what waits for the connection is shown without them.
function Accounts(marks: FieldMarks) {
    // Has to equal one of the values in ACCOUNTS, or no account would be marked as chosen at the
    // start.
    const [value, setValue] = useState('Savings');
    const choose = (account: string) => {
        setValue(account);
        return false;
    };
    // The marks are spread first, so the props written after them win. The shortened choices keep
    // value and label, which is enough for the choice to work as before.
    return (
        <SelectionScreen
            {...marks}
            testID="Accounts"
            title="Account"
            choices={marks.pendingAction ? ACCOUNTS.map(({value: id, label}) => ({value: id, label})) : ACCOUNTS}
            value={value}
            onChoose={choose}
        />
    );
}

function AutoSync(marks: FieldMarks) {
    // Shared by all three states of the example: the switch starts on and can be turned off even
    // while it carries marks.
    const [isOn, setIsOn] = useState(true);
    // The marks go to the first switch and to the row nested in it. The second switch and the
    // company row stay unmarked, so marked and unmarked settings can be compared on one page. The
    // second switch is fixed to off.
    return (
        <ConnectionLayout testID="AutoSync" title="Advanced">
            <SettingSwitch
                {...marks}
                title="Auto-sync"
                subtitle={marks.pendingAction ? undefined : 'Ledgerra syncs with QuickBooks Online every day.'}
                isActive={isOn}
                onToggle={setIsOn}
            >
                <SettingRow {...marks} description="When to Export" title="Accrual" route="method" />
            </SettingSwitch>
            <SettingSwitch title="Create vendors" isActive={false} onToggle={nothing} />
            <SettingRow description="Company" title="Larkspur Studio" />
        </ConnectionLayout>
    );
}

/**
 * Props common to both age examples. The value is left out, so each example has to add its own.
 */
const age = {
    testID: 'Age',
    title: 'Max expense age',
    text: 'Flag expenses that are older than this many days.',
    hint: 'Leave this empty to allow expenses of any age.',
    label: 'Days',
    formID: FORMS.RULES_MAX_EXPENSE_AGE_FORM,
    inputID: RulesMaxExpenseAgeFormInputIDs.MAX_EXPENSE_AGE,
    onSave: stay,
};

/**
 * FramesOffline selects by name: an example ending in "on its way" or "on their way" is shown
 * there too. Renaming such an example drops it from that family without an error, and a new name
 * with that ending adds it.
 */
const settingExamples: readonly Example[] = [
    {
        name: 'choice',
        render: () => (
            <PageBox>
                <Accounts />
            </PageBox>
        ),
    },
    {
        name: 'choice, on its way',
        render: () => (
            <PageBox>
                <Accounts {...CHANGING} />
            </PageBox>
        ),
    },
    {
        name: 'choice, refused',
        render: () => (
            <PageBox>
                <Accounts {...REFUSED} />
            </PageBox>
        ),
    },
    {
        name: 'choice with explanations',
        render: () => (
            <PageBox>
                <SelectionScreen
                    testID="Exports"
                    title="Export"
                    text="How out-of-pocket expenses reach your books."
                    choices={EXPORTS}
                    value="bill"
                    onChoose={stay}
                />
            </PageBox>
        ),
    },
    {
        name: 'long choice',
        render: () => (
            <PageBox>
                <SelectionScreen testID="Vendors" title="Default vendor" choices={VENDORS} value="25" onChoose={stay} />
            </PageBox>
        ),
    },
    {
        name: 'no choice',
        // An empty list with no value, together with the text and button to show in place of
        // choices.
        render: () => (
            <PageBox>
                <SelectionScreen
                    testID="NoAccounts"
                    title="Account"
                    choices={[]}
                    value={undefined}
                    empty={{
                        title: 'No accounts found',
                        subtitle: 'Add the account in QuickBooks Online and sync the connection again.',
                        button: {text: 'Sync now', onPress: nothing},
                    }}
                    onChoose={stay}
                />
            </PageBox>
        ),
    },
    {
        name: 'settings',
        render: () => (
            <PageBox>
                <AutoSync />
            </PageBox>
        ),
    },
    {
        name: 'settings, on their way',
        render: () => (
            <PageBox>
                <AutoSync {...CHANGING} />
            </PageBox>
        ),
    },
    {
        name: 'settings, refused',
        render: () => (
            <PageBox>
                <AutoSync {...REFUSED} />
            </PageBox>
        ),
    },
    {
        name: 'value',
        render: () => (
            <PageBox>
                <ValuePage {...age} value="90" />
            </PageBox>
        ),
    },
    {
        name: 'value, refused',
        render: () => (
            <PageBox>
                <ValuePage {...age} {...REFUSED} value="" />
            </PageBox>
        ),
    },
    {
        name: 'amount',
        // Hands ValuePage another input: AmountForm as the component, with its own settings in
        // inputProps. The currency is fixed to euros and can't be pressed.
        render: () => (
            <PageBox>
                <ValuePage
                    testID="Amount"
                    title="Max expense amount"
                    label="Amount"
                    value="250.00"
                    formID={FORMS.RULES_MAX_EXPENSE_AMOUNT_FORM}
                    inputID={RulesMaxExpenseAmountFormInputIDs.MAX_EXPENSE_AMOUNT}
                    InputComponent={AmountForm}
                    inputProps={{currency: CONST.CURRENCY.EUR, isCurrencyPressable: false}}
                    onSave={stay}
                />
            </PageBox>
        ),
    },
];

export const frames: Family = {name: 'Frames', examples: settingExamples};
