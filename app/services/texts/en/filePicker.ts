/**
 * Holds the English texts for attaching photos and files and for failed validation; failedMultiple
 * takes its subject through {0}.
 */
export const filePicker = {
  addPhoto: 'Add photo',
  fileForms: ['file'],
  validation: {
    failed: 'The file was not validated',
    failedMultiple: '{0} were not validated',
  },
};
