/** Lets the user pick a picture of the device, and answers nothing when he picks none. */
export function choosePictureFile(): Promise<File | undefined> {
  const chooser = document.createElement('input');
  chooser.type = 'file';
  chooser.accept = 'image/*';
  return new Promise(resolve => {
    chooser.addEventListener('change', () => resolve(chooser.files?.[0]));
    chooser.addEventListener('cancel', () => resolve(undefined));
    chooser.click();
  });
}
