interface Choice {
  /** Kinds of files, as in the attribute of the same name. */
  accept: string;
  multiple?: boolean;
  /** Phones open their camera instead. */
  camera?: boolean;
}

/** The browser's own window for files, which it opens only just after a press. None: the user chose nothing. */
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
    // Some browsers forget one that is in no page.
    input.hidden = true;
    document.body.append(input);
    input.click();
  });
