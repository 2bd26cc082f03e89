/** The values are names that the marketing platform defines. */
export enum MindboxOperationsEnum {
  OpenApp = 'VxodVPrilozhenie',
  Login = 'Mobile.ClientAutorisation',
  CSI = 'Csi',
  SSI = 'Ssi',
  ScheduleTestDrive = 'ZayavkaNaTd',
  ScheduleService = 'ZayavkaNaServis',
  ScheduleTO = 'ZayavkaNaTo',
  OrderCallback = 'ZayavkaNaObratnyjZvonok',
  ViewProduct = 'Mobile.ViewProduct',
  ViewProductCategory = 'Mobile.ViewCategory',
  ServiceBookRequest = 'ZaprosNaPoluchenieServisnoj',
  CancelServiceRequest = 'OtmenaZayavkiNaServis',
}
