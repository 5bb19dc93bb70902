/** Lets the user choose a file of the device, for example one of "image/*". Answers nothing when he chooses none. */
export function chooseFile(accept: string): Promise<File | undefined> {
  const chooser = Object.assign(document.createElement('input'), { type: 'file', accept });
  return new Promise(resolve => {
    chooser.addEventListener('change', () => resolve(chooser.files?.[0]));
    chooser.addEventListener('cancel', () => resolve(undefined));
    chooser.click();
  });
}
