import { useState } from 'react';

import type { UserDocumentResponse } from '@/api/users/documentRecords';
import { getBackendUserCarsQueryKey } from '@/features/cars/backendCarQueries';
import { Card, CardSize } from '@/features/garage/cards/Card';
import type { RouteId } from '@/navigation/routeId';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { UXTapZone } from '@/services/constants/layout';
import { userDocumentLabel } from '@/services/constants/userDocumentLabel';
import { useLocale } from '@/services/locale/useLocale';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { FullScreenBackLayout } from '@/ui/kit/layout/FullScreenBackLayout';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { TopBar } from '@/ui/kit/layout/TopBar';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { CustomRefreshControl } from '@/ui/kit/listStates/CustomRefreshControl';
import { Empty } from '@/ui/kit/listStates/Empty';
import { useRefreshControl } from '@/ui/kit/listStates/useRefreshControl';
import { QueryView } from '@/ui/kit/requests/QueryView';
import { usePhotoViewer } from '@/ui/media/viewer/usePhotoViewer';
import { IconEnum } from '@/ui/theme/icons';

import { DocumentInfo, DocumentInfoTopBar } from '../documents/DocumentInfo';
import { FullScreenModal } from '../documents/FullScreenModal';
import { getDocumentsQueryKey, useDeleteDocument, useUserDocumentsQuery } from '../documents/queries';
import { useShareDocument } from '../documents/useShareDocument';

const MAX_DOCUMENTS = 100;

/** All documents, or those of one car. */
export function Documents() {
  const carId = useRouteParams('Documents')?.carId;
  const { documents: texts, common, formatString } = useLocale().translations;
  const { paddingBottomLayoutTopHorizontal } = useSafeAreaStyles();
  const { showActionModal } = useActionCallback();
  const { handleRefresh } = useRefreshControl();
  const viewPhoto = usePhotoViewer();
  const documents = useUserDocumentsQuery(MAX_DOCUMENTS, 0, carId?.toString());
  const sharing = useShareDocument();
  const remove = useDeleteDocument();

  // Kept while the sheet is hidden: it is still visible during the closing animation, and the sheet opens again after
  // the photo viewer.
  const [chosen, setChosen] = useState<UserDocumentResponse>();
  const [isSheetShown, setIsSheetShown] = useState(false);

  const confirmDeletion = async ({ id, name }: UserDocumentResponse) => {
    setIsSheetShown(false);
    const { ok } = await showActionModal({
      title: formatString(common.deleteConfirmation, name),
      buttonText: common.delete,
      cancelText: common.cancel,
    });
    if (ok) remove(id);
  };

  return (
    <>
      <FullScreenBackLayout
        testID="DOCUMENTS"
        renderTopBar={
          <TopBar title={texts.myDocuments}>
            <DocumentsTopBar carId={carId} />
          </TopBar>
        }
        useScrollView
        refreshControl={
          <CustomRefreshControl
            onRefresh={handleRefresh([getDocumentsQueryKey(), getBackendUserCarsQueryKey()])}
          />
        }
        contentContainerStyle={[paddingBottomLayoutTopHorizontal, sharedLayoutStyles.gap16]}
      >
        <QueryView
          query={documents}
          loading={<Empty isLoading containerStyle={sharedLayoutStyles.flex} />}
          isEmpty={({ data }) => !data.length}
          empty={
            <Empty
              icon={IconEnum.Document}
              text="Документов пока нет"
              containerStyle={sharedLayoutStyles.flex}
            />
          }
        >
          {({ data }) =>
            data.map((document) => (
              <Card
                key={document.id}
                size={CardSize.L}
                borderSize="l"
                subtitle={userDocumentLabel[document.type]}
                iconRight={IconEnum.User}
                onClick={() => {
                  setChosen(document);
                  setIsSheetShown(true);
                }}
              >
                {document.name}
              </Card>
            ))
          }
        </QueryView>
      </FullScreenBackLayout>
      <FullScreenModal isVisible={isSheetShown} label={chosen?.name} onClose={() => setIsSheetShown(false)}>
        {chosen && (
          <>
            <DocumentInfoTopBar options={{ title: chosen.name }} />
            <DocumentInfo
              data={chosen}
              isLoading={sharing.isSending}
              onShare={() => void sharing.send(chosen)}
              onDelete={() => void confirmDeletion(chosen)}
              onOpenPhoto={({ image }) => {
                setIsSheetShown(false);
                viewPhoto({ file: image, withAuth: true }, () => setIsSheetShown(true));
              }}
            />
          </>
        )}
      </FullScreenModal>
    </>
  );
}

function DocumentsTopBar({ carId }: { carId?: RouteId }) {
  const { documents } = useLocale().translations;
  const navigation = useAppNavigation();
  return (
    <StyledTouchableOpacity
      accessibilityLabel={documents.newDocument}
      hitSlop={UXTapZone}
      onPress={() => navigation.navigate('AddDocument', { carId })}
    >
      <Typography icon={IconEnum.Plus} size={28} />
    </StyledTouchableOpacity>
  );
}
