import {File} from 'expo-file-system';
import {toUploadFile} from '@/platform/localFiles';

// What writes a form down for the network on a phone.
const {convertFormDataAsync}: {convertFormDataAsync: (form: FormData) => Promise<{body: Uint8Array}>} = jest.requireActual(
    '../../node_modules/expo/src/winter/fetch/convertFormData',
);

test('a file goes to the server with its name, its type and its content', async () => {
    jest.spyOn(File.prototype, 'bytes').mockResolvedValue(new TextEncoder().encode('the picture'));
    const file = await toUploadFile({source: 'file:///data/receipt.png', name: 'Lunch.png', type: 'image/png'});
    const form = new FormData();
    // The types of the form know texts only.
    form.append('receipt', file as unknown as string);

    const {body} = await convertFormDataAsync(form);
    expect(new TextDecoder().decode(body)).toContain('name="receipt"; filename="Lunch.png"\r\ncontent-type: image/png\r\n\r\nthe picture\r\n');
});
