import { putFile } from '@/core/http/putFile';
import type { DriverFile, DriverRecord } from '@/core/records/driver';
import type { UploadContent, UploadOptions } from '@/platform/uploads/types';

interface PickedFile {
  content: UploadContent;
  /** Its content type. */
  type: string;
  /** Where it goes, once the server has said so. */
  url?: string;
}

interface DriverDocuments {
  dlFiles?: PickedFile[];
  aadharFiles?: PickedFile[];
  dlOldFiles?: DriverFile[];
  aadharOldFiles?: DriverFile[];
  additionalDocuments?: { files?: PickedFile[] }[];
}

type Progress = Parameters<NonNullable<UploadOptions['onProgress']>>[0];

/** All at once; one failure fails the whole. */
export const uploadFiles = (files: PickedFile[], onProgress?: (index: number, progress: Progress) => void) =>
  Promise.all(
    files.map(async ({ url, content, type }, index) => {
      if (!url) throw new Error('The server named no address for a document');
      await putFile(url, content, {
        contentType: type,
        onProgress: (progress) => onProgress?.(index, progress),
      });
    }),
  );

/** The files that aren't stored yet, each with the address at its position in the server's documents. */
export const getAddtionalFilesToBeUploaded = (
  documents: DriverDocuments['additionalDocuments'] = [],
  serverDocuments: DriverRecord['files'],
): PickedFile[] =>
  documents.flatMap(({ files = [] }, document) =>
    files.flatMap((file, index) =>
      file.url ? [] : { ...file, url: serverDocuments?.[document]?.files?.[index]?.url },
    ),
  );

function withAddresses(picked: PickedFile[] = [], declared: DriverFile[] = [], old: DriverFile[] = []) {
  const fresh = declared.filter(({ file_key }) => !old.some((file) => file.file_key === file_key));
  return picked.map((file, index) => ({ ...file, url: fresh[index]?.url }));
}

/** Sends the picked files to the addresses that the server put into the saved driver. */
export async function uploadDriverDocuments({
  driver,
  documents,
}: {
  driver: DriverRecord;
  documents: DriverDocuments;
}) {
  const licence = withAddresses(documents.dlFiles, driver.proofs?.dl_licence?.files, documents.dlOldFiles);
  const card = withAddresses(documents.aadharFiles, driver.proofs?.aadhar?.files, documents.aadharOldFiles);
  const inTurn = Array.from({ length: Math.max(licence.length, card.length) }).flatMap((_, index) =>
    [licence[index], card[index]].filter((file) => file !== undefined),
  );
  await uploadFiles([
    ...inTurn,
    ...getAddtionalFilesToBeUploaded(documents.additionalDocuments, driver.files),
  ]);
}
