/**
 * Names the document fields and results. `successfulAdd1` and `successfulAdd2` surround the
 * document's name, so their inner spaces must stay.
 */
export const documents = {
  myDocuments: 'My documents',
  newDocument: 'New document',
  documentType: 'Document type',
  documentNumber: 'Document number',
  documentName: 'Document name',
  documentAddPhoto: 'Add a photo of the document',
  successfulAdd1: 'Document ',
  successfulAdd2: ' has been successfully added',
  tryDeletingAgain: 'Try deleting again',
  drivingLicense: "Driver's license",
};
