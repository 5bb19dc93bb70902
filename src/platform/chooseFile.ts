/** Lets the user choose a file of the device, for example one of "image/*". Answers nothing when he chooses none. */
export function chooseFile(accept: string): Promise<File | undefined> {
  const field = Object.assign(document.createElement('input'), { type: 'file', accept });
  openFields.add(field);
  return new Promise<File | undefined>(resolve => {
    field.addEventListener('change', () => resolve(field.files?.[0]));
    field.addEventListener('cancel', () => resolve(undefined));
    field.click();
  }).finally(() => openFields.delete(field));
}

/** WebKit forgets a field that nothing refers to, and with it what the user is about to choose. */
const openFields = new Set<HTMLInputElement>();
