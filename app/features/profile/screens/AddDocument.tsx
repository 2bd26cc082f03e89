import { useForm } from 'react-hook-form';

import { FileControllerCreatePathEnum } from '@/api/files/FileControllerCreatePathEnum';
import type { UserDocumentCreateDto } from '@/api/users/documentRecords';
import { useCarsController } from '@/features/cars/useCarsController';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { userDocumentLabel } from '@/services/constants/userDocumentLabel';
import { requiredValidationRule } from '@/services/constants/validationRules';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { useErrorModal } from '@/ui/kit/actionModal/useErrorModal';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { FormField } from '@/ui/kit/forms/FormField';
import { LegacyController } from '@/ui/kit/forms/LegacyController';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { useSend } from '@/ui/kit/requests/useSend';
import { Filepicker } from '@/ui/media/uploads/Filepicker';

import { createDocument, getDocumentsQueryKey } from '../documents/queries';

type DocumentForm = Omit<UserDocumentCreateDto, 'carId'> & { carId?: string | null };

const types = Object.entries(userDocumentLabel).map(([value, label]) => ({ value, label }));

export function AddDocument() {
  const carId = useRouteParams('AddDocument')?.carId?.toString();
  const { documents: texts, myGarage, common } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { showActionModal } = useActionCallback();
  const showFailure = useErrorModal();
  const { close } = useSafeNavigation();
  const { control, handleSubmit, formState } = useForm<DocumentForm>({
    mode: 'onChange',
    defaultValues: { carId },
  });
  const required = { control, hasStar: true, rules: requiredValidationRule };
  const cars = useCarsController().general.cars.flatMap(({ mainInfo }) =>
    mainInfo ? { value: String(mainInfo.id), label: String(mainInfo.name) } : [],
  );

  const { send, isSending } = useSend(
    ({ carId: chosenCar, ...document }: DocumentForm) =>
      createDocument({ ...document, carId: chosenCar ?? undefined }),
    {
      once: { getKey: ({ type, value }) => `document ${type} ${value}` },
      refreshes: [getDocumentsQueryKey()],
      onSuccess: () => {
        close();
        // Returned, so that the button stays disabled while the screen closes.
        return showActionModal({
          variant: 'success',
          title: 'Мы рады узнать о вас что-то новое\n\n\n Документ добавлен',
          buttonText: common.close,
        });
      },
      onFailure: () => showFailure(),
    },
  );

  return (
    <FullScreenBackLayout
      testID="ADD_DOCUMENT"
      title={texts.newDocument}
      useKeyboardAwareScrollView
      contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap32]}
    >
      <FormField
        {...required}
        name="type"
        label={texts.documentType}
        renderControl={(field) => (
          <Dropdown {...field} options={types} valueField="value" labelField="label" returnValue />
        )}
      />
      <FormField {...required} name="value" label={texts.documentNumber} />
      <FormField {...required} name="name" label={texts.documentName} />
      {cars.length > 0 && (
        <FormField
          control={control}
          name="carId"
          label={myGarage.addToCar}
          renderControl={(field) => (
            <Dropdown {...field} options={cars} valueField="value" labelField="label" returnValue />
          )}
        />
      )}
      <LegacyController
        showsError
        control={control}
        name="files"
        rules={requiredValidationRule}
        component={({ value, error, onChange }) => (
          <Filepicker
            multiple
            value={value}
            error={error}
            fileType={FileControllerCreatePathEnum.UsersDocuments}
            onChange={(ids) => onChange((ids ?? []) as string[])}
          />
        )}
      />
      <Spacer />
      <ButtonWithText
        text={common.save}
        isLoading={isSending}
        disabled={!formState.isValid || isSending}
        onPress={() => void handleSubmit((values) => send(values))()}
      />
    </FullScreenBackLayout>
  );
}
