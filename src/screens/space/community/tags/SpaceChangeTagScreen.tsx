import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Bar, Divider, Page } from '../../../../components/QuorvelDesign';
import { FormButton } from '../../../../components/shared/pages/FormButton';
import { t } from '../../../../i18n';
import { KeyboardSpacer } from '../../../../platform/keyboard';
import { deviceInfo } from '../../../../services/deviceInfo';
import type { RouteProps } from '../../../../services/navigation/routes';
import { useLeave } from '../../../../services/navigation/useLeave';
import { useFoot } from '../../../../services/overlays/foot';
import { orTell } from '../../../../services/overlays/tell';
import { useBackgroundSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { createForms, useFields } from '../../../../services/writing/useForm';
import { StateAtoms, useAtomValue } from '../../../../state';
import { giveTags, type Tagged } from './giveTags';
import { TagRow } from './TagRow';
import { namesOf, useTags } from './tags';
import { TagSuggestions } from './TagSuggestions';
import { useTagInput } from './useTagInput';

const forms = createForms<Tagged>();

/** Gives a post other tags. What is refused waits here. */
export function SpaceChangeTagScreen({ route }: RouteProps<'SpaceChangeTagScreen'>) {
  const { postData } = route.params;
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  // Tags come and go.
  useBackgroundSpaceRecord(space?.id ?? 0);
  const { fields, edit, save } = useFields({ tagNames: namesOf(postData.tags) }, forms(`post ${postData.id}`));
  const { tagNames } = fields;
  const tagInput = useTagInput({
    tagNames,
    onChange: (change) => edit((now) => ({ tagNames: change(now.tagNames) })),
    canCreate: space?.isAdmin ?? false,
  });

  const area = useRef<ScrollView>(null);
  /** The field stands behind the last tag, and the room for both is small. */
  const showField = () => tagInput.isOpen && area.current?.scrollToEnd();

  const known = useTags();
  const leave = useLeave();
  const isTyping = tagInput.text.trim() !== '';
  const onPressPatchButton = () => {
    // What is typed looks like a tag that the post has.
    if (isTyping && !tagInput.submit()) return;
    if (leave() && space) save((written, before) => orTell(giveTags(space.id, postData, known, written, before)));
  };
  return (
    <Page>
      <Bar size="large" hasDivider title={t('actionSheet_data_3_title_change_tag')} />
      <ScrollView
        ref={area}
        keyboardShouldPersistTaps="handled"
        onLayout={showField}
        onContentSizeChange={showField}
        style={tagInput.isOpen ? styles.fewTags : styles.tags}
      >
        <TagRow tagInput={tagInput} />
      </ScrollView>
      {tagInput.isOpen && <TagSuggestions tagInput={tagInput} style={styles.names} />}
      <Divider margin={0} />
      <View onLayout={useFoot()} style={styles.foot}>
        <FormButton
          text="dialog_buttons_1_apply"
          isReady={tagNames.length > 0 || isTyping}
          onPress={onPressPatchButton}
        />
      </View>
      <KeyboardSpacer offset={-deviceInfo.safeAreaBottomSpace} />
    </Page>
  );
}

const styles = StyleSheet.create({
  tags: { flex: 1, paddingHorizontal: 16 },
  fewTags: { flexGrow: 0, maxHeight: 144, paddingHorizontal: 16 },
  names: { flexGrow: 1, flexBasis: 0 },
  foot: { padding: 16 },
});
