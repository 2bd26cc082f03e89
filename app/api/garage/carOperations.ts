import type { FormFile } from '@/api/client/formFields';
import { form, op, query } from '@/api/client/operation';

import type { LSCarInfo, LSClientInfo, LSCommandReply } from './clientRecords';

export const carOperations = {
  v1CarsGet: op<[], LSCarInfo[]>('GET', '/v1/Cars'),
  v1CarsPut: op<
    [cid?: number, licPlate?: string, transponderNumber?: string, transponderDogovorNumber?: string],
    LSCommandReply
  >('PUT', '/v1/Cars', [
    query('cid'),
    query('licPlate', 'secret'),
    query('transponderNumber'),
    query('transponderDogovorNumber'),
  ]),
  v1CarsDelete: op<[cid?: number]>('DELETE', '/v1/Cars', [query('cid')]),
  v1CarsGetKorvoerUrlPost: op('POST', '/v1/Cars/GetKorvoerUrl'),
  v1CarsSARACardActivatePost: op<
    [cardTypeId: number, vin: string, cardNumber: string, dateExpire: Date | string]
  >('POST', '/v1/Cars/SARACardActivate', [
    query('cardTypeId', 'required'),
    query('vin', 'required'),
    query('cardNumber', 'required'),
    query('dateExpire', 'required'),
  ]),
  v1CarsSARACardsGet: op('GET', '/v1/Cars/SARACards'),
  v1ClientInfoGet: op<[], LSClientInfo>('GET', '/v1/ClientInfo'),
  v1ClientNotificationsGet: op('GET', '/v1/ClientNotifications'),
  /** Reports that the client has opened the app (`mode` 3). */
  v1TrackClientAccessPut: op<[mode?: number]>('PUT', '/v1/TrackClientAccess', [query('mode')]),
  /** Requests to add a car. The files are photos of both sides of the registration certificate. */
  v1AccessRequestPost: op<
    [
      contactPhone: string,
      email: string,
      file1: FormFile,
      file2: FormFile,
      isEmailEnabled: boolean,
      isSmsEnabled: boolean,
      vIN: string,
      brand?: string,
      contragentType?: string,
      descr?: string,
      name1?: string,
      name2?: string,
      name3?: string,
      notes?: string,
    ],
    LSCommandReply
  >('POST', '/v1/AccessRequest', [
    query('brand'),
    form('ContactPhone', 'required'),
    form('ContragentType'),
    form('Descr'),
    form('Email', 'required'),
    form('File1', 'required'),
    form('File2', 'required'),
    form('IsEmailEnabled', 'required'),
    form('IsSmsEnabled', 'required'),
    form('Name1'),
    form('Name2'),
    form('Name3'),
    form('Notes'),
    form('VIN', 'required'),
  ]),
  v1AccessDelete: op('DELETE', '/v1/Access'),
  v1ServiceIndicatorsGet: op<[brand?: string, checkonly?: boolean]>('GET', '/v1/ServiceIndicators', [
    query('brand'),
    query('checkonly'),
  ]),
  v1DocumentsGetDocumentsGet: op('GET', '/v1/Documents/GetDocuments'),
  v1DocumentsGetOtherDocumentGet: op<[fileId?: string | number]>('GET', '/v1/Documents/GetOtherDocument', [
    query('fileId'),
  ]),
  /** The car details use another operation for the same file, with the key "carId". */
  v1DocumentsGetServiceBookGet: op<[carid?: number]>('GET', '/v1/Documents/GetServiceBook', [query('carid')]),
  v1DocumentsGetUserManualGet: op<[fileId?: string | number]>('GET', '/v1/Documents/GetUserManual', [
    query('fileId'),
  ]),
  v1DsbPrintGet: op<[carid?: number]>('GET', '/v1/DsbPrint', [query('carid')]),
  v1PersonalDataGet: op('GET', '/v1/PersonalData'),
  v1PersonalDataPost: op('POST', '/v1/PersonalData'),
};
