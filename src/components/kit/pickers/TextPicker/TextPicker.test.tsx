/*
 * Checks when a text picker inside a draft-saving form writes a draft. It types into the panel,
 * finds both forms without a draft, then saves and finds the text in the outer form's draft alone.
 */
import {fireEvent, screen} from '@testing-library/react';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {renderInApp, startTestApp} from '../../../../../tests/setup/renderInApp';
import {settle} from '../../../../../tests/setup/settle';
import {TextPicker} from '.';

test('in a form that saves drafts, only saved text becomes a draft', async () => {
    await startTestApp();
    await renderInApp(
        <FormProvider formID={KORUNDKEYS.FORMS.DISPLAY_NAME_FORM} submitButtonText="Done" onSubmit={() => {}}>
            <InputWrapper InputComponent={TextPicker} inputID="firstName" description="First name" label="Name" shouldSaveDraft />
        </FormProvider>,
    );
    // Reads both drafts anew at each call, the outer form's first and the panel's second.
    const getDrafts = () => [Korund.get(KORUNDKEYS.FORMS.DISPLAY_NAME_FORM_DRAFT), Korund.get(KORUNDKEYS.FORMS.TEXT_PICKER_MODAL_FORM_DRAFT)];

    fireEvent.click(screen.getByText('First name'));
    fireEvent.change(await screen.findByLabelText('Name'), {target: {value: 'Ada'}});
    await settle();
    expect(getDrafts()).toEqual([undefined, undefined]);

    fireEvent.click(screen.getByRole('button', {name: 'Save'}));
    // The query matches shown text, not the value of an input, so it waits for the row to show the
    // saved name.
    await screen.findByText('Ada');
    expect(getDrafts()).toEqual([{firstName: 'Ada'}, undefined]);
});
