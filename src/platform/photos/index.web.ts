import type { Photos } from './types';

/** A phone's browser opens its camera, any other the choice of a file. */
export const takePhoto: Photos['takePhoto'] = () =>
  new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.capture = 'environment';
    input.hidden = true;
    const finish = () => {
      const file = input.files?.[0];
      input.remove();
      resolve(
        file ? { assets: [{ uri: URL.createObjectURL(file), fileName: file.name }] } : { didCancel: true },
      );
    };
    input.addEventListener('change', finish);
    input.addEventListener('cancel', finish);
    document.body.append(input);
    input.click();
  });
