/*
 * Russian texts for the user's documents: the list, the form for a new one and the results.
 */
import type { documents as english } from '../en/documents';
import type { TextsLike } from '../shape';

/**
 * `successfulAdd1` ends and `successfulAdd2` begins with a space, because a value goes between
 * them: «Документ » + «Паспорт» + « успешно добавлен».
 */
export const documents: TextsLike<typeof english> = {
  myDocuments: 'Мои документы',
  newDocument: 'Новый документ',
  documentType: 'Тип документа',
  documentNumber: 'Номер документа',
  documentName: 'Название документа',
  documentAddPhoto: 'Добавьте фото документа',
  successfulAdd1: 'Документ ',
  successfulAdd2: ' успешно добавлен',
  tryDeletingAgain: 'Попробуйте удалить еще раз',
  drivingLicense: 'Водительское удостоверение',
};
