/** Opens the browser's file chooser for pictures, or the camera on a phone; empty when it was left. */
export function chooseFiles({ camera = false } = {}): Promise<File[]> {
  return new Promise((done) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.multiple = !camera;
    if (camera) input.capture = 'environment';
    const finish = () => {
      input.remove();
      done(Array.from(input.files ?? []));
    };
    input.onchange = finish;
    input.oncancel = finish;
    input.hidden = true;
    document.body.append(input); // some browsers forget one that belongs to no page
    input.click();
  });
}
