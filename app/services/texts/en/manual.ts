/**
 * Covers choosing a car model and a section of its manual, and downloading the manual;
 * manualOutdated goes with openOldVersion, which offers the older copy when a newer one exists.
 */
export const manual = {
  title: 'Instructions for the manual',
  section: 'Раздел руководства',
  enterTitle: 'Введите название...',
  chooseModel: 'Выберите модель автомобиля',
  chooseSection: 'Выберите или найдите раздел руководства, который хотите посмотреть',
  model: 'Модель автомобиля',
  search: 'Search',
  downloadError: 'Error downloading manual',
  openOldVersion: 'Open old version',
  manualOutdated: 'New manual version available',
  enterSection: 'Enter the section title',
  downloadSuccess: 'Manual downloaded successfully',
};
