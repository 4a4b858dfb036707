/** A picture from the browser's device; nothing when the person closes the file picker. */
export const chooseFile = ({ camera }: { camera?: boolean } = {}): Promise<File | undefined> =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    // Phones open their camera; other browsers choose a file.
    if (camera) input.setAttribute('capture', 'environment');
    input.hidden = true;
    const end = () => {
      input.remove();
      resolve(input.files?.[0]);
    };
    input.addEventListener('change', end);
    input.addEventListener('cancel', end);
    document.body.append(input);
    input.click();
  });
