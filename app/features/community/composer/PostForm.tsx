import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';

import { CommunityUserResponseRoleEnum } from '@/api/community/enumerations';
import type { CommunityPostResponse } from '@/api/community/postRecords';
import { useCarsMainBrandName } from '@/features/cars/useCarsMainBrandName';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { MAX_POST_LENGTH } from '@/services/constants/limits';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { Typography } from '@/ui/kit/basics/Typography';
import { TypographicButton } from '@/ui/kit/buttons/TypographicButton';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { TextField } from '@/ui/kit/forms/TextField';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { useSafeAreaStyles } from '@/ui/kit/layout/useSafeAreaStyles';
import { QueryView } from '@/ui/kit/requests/QueryView';

import { CreatePreviewPhoto } from './CreatePreviewPhoto';
import { getCheckedIds, getLockedTagIds, getPostDraft, type PostDraft } from './postDraft';
import { getThumbnailUri, MAX_POST_MEDIA, type PostMediaItem } from './PostMediaItem';
import { usePublishPost } from './usePublishPost';
import { communitySharedStyles } from '../media/communitySharedStyles';
import { PostPined } from '../options/PostPined';
import { getIsCommunityOfficialAccount } from '../people/getIsCommunityOfficialAccount';
import { useCommunityTagsQuery } from '../postQueries';
import { useMyCommunityProfileQuery } from '../profileQueries';

interface PostFormProps {
  /** Set when editing an existing post or repost. */
  post?: CommunityPostResponse;
  media: PostMediaItem[];
}

export function PostForm({ post, media }: PostFormProps) {
  const { about, common, community, profile } = useLocale().translations;
  const { paddingBottom } = useSafeAreaStyles();
  const navigation = useAppNavigation();
  const role = useMyCommunityProfileQuery().data?.role;
  const tagsQuery = useCommunityTagsQuery();
  const sources = { post, tags: tagsQuery.data, mainBrand: useCarsMainBrandName() };
  const { send, isSending } = usePublishPost(post);

  const [changes, setChanges] = useState<Partial<PostDraft>>({});
  const change = (values: Partial<PostDraft>) => setChanges((known) => ({ ...known, ...values }));
  const draft = getPostDraft(sources, changes);
  const lockedTagIds = getLockedTagIds(sources);
  const hasTag = getCheckedIds(draft.tagIds).length > 0;

  return (
    <ScrollViewContainer isFlex isModal contentContainerStyle={[paddingBottom, sharedLayoutStyles.gap24]}>
      <TextField
        multiline
        autoCorrect
        autoCapitalize="sentences"
        isFixedHeight={false}
        maxLength={MAX_POST_LENGTH}
        accessibilityLabel={community.addDescription}
        placeholder={community.addDescription}
        testID="COMMUNITY.POST_DESCRIPTION"
        value={draft.text}
        style={communitySharedStyles.commentInputBase}
        onChangeText={(text) => change({ text })}
      />
      <Section title={`${community.addTags}*`}>
        <QueryView query={tagsQuery} isCompact loading={<ActivityIndicator colorVariant="primary400" />}>
          {(tags) =>
            tags.map(({ id, name }) => (
              <Checkbox
                key={id}
                isGroup
                label={name}
                value={draft.tagIds[id]}
                isDisabled={lockedTagIds.includes(id)}
                onChange={(isChecked) => change({ tagIds: { ...changes.tagIds, [id]: isChecked } })}
              />
            ))
          }
        </QueryView>
        {!hasTag && changes.tagIds && (
          <Typography accessibilityRole="alert" size={12} colorVariant="red300">
            {about.thisFieldRequired}
          </Typography>
        )}
      </Section>
      {!post?.parent && (
        <Section title={profile.addPhotoTitle}>
          <CreatePreviewPhoto
            preview={media[0] && getThumbnailUri(media[0])}
            limit={MAX_POST_MEDIA}
            count={media.length}
            isEdit={!!post}
            onPress={() => navigation.navigate('PostImages', { images: media, postId: post?.id })}
          />
        </Section>
      )}
      {getIsCommunityOfficialAccount(role) && (
        <Section title={community.officialPost.title}>
          <PostPined
            canPinFirst={role === CommunityUserResponseRoleEnum.OfficialAccount}
            postId={post?.id}
            isAttached={draft.isAttached}
            isAdvertising={draft.isAdvertising}
            onChangeValue={(field, value) => change({ [field]: value })}
          />
        </Section>
      )}
      <Spacer />
      <TypographicButton
        isLoading={isSending}
        isDisabled={!draft.text.trim() || !hasTag}
        onClick={() => void send(draft, media)}
      >
        {post ? common.apply : common.share}
      </TypographicButton>
    </ScrollViewContainer>
  );
}

function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  return (
    <View style={sharedLayoutStyles.gap16}>
      <Typography accessibilityRole="header" fontWeight={600}>
        {title}
      </Typography>
      {children}
    </View>
  );
}
