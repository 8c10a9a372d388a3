interface Choice {
  /** File types, as in the `accept` attribute of an input. */
  accept: string;
  multiple?: boolean;
  /** On phones the browser opens the camera instead of the file dialog. */
  camera?: boolean;
}

/**
 * Opens the browser's file dialog, which works only just after the user has pressed something. Resolves to an
 * empty list when she chose nothing.
 */
export const chooseFiles = ({ accept, multiple = false, camera }: Choice): Promise<File[]> =>
  new Promise((resolve) => {
    const input = Object.assign(document.createElement('input'), { type: 'file', accept, multiple });
    if (camera) input.capture = 'environment';
    const end = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.onchange = end;
    input.oncancel = end;
    // Some browsers send no events to an input that isn't in the document.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });
