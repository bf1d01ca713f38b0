import { useEffect, useRef } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type TextInput } from 'react-native';

import { ButtonA, ContainerColors, IconButton, Light, Page, SubtitleText1 } from '../../../components/LightDesign';
import { AttachmentsRow } from '../../../components/shared/attachments/AttachmentsRow';
import { PageFoot } from '../../../components/shared/pages/PageFoot';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { KeyboardScrollView } from '../../../platform/keyboard';
import { TextField } from '../../../platform/textField';
import { openNewDocumentPicker } from '../../../services/files/documentPicker';
import { ImagePickerHelper } from '../../../services/files/ImagePickerHelper';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import type { ContentDescriptionInput, RouteProps } from '../../../services/navigation/routes';
import { useGoBack } from '../../../services/navigation/useLeave';
import { tell } from '../../../services/overlays/tell';
import { useForm } from '../../../services/writing/useForm';
import { LectureType } from '../../../wire/contents';
import { StoredText, isWritable } from './editor/StoredText';

type Attachments = ContentDescriptionInput['images'];
const blank: ContentDescriptionInput = { text: '', images: [], documents: [] };

/** Writes the description of a content, and takes its pictures and files. The service hears of it when the content is saved. */
export function TypeDescriptionFullScreenModal({ route }: RouteProps<'TypeDescriptionFullScreenModal'>) {
  const { description, setDescription, contentType } = route.params;
  const { fields, edit, save, isBusy, close } = useForm(description ?? blank);
  const { text, images, documents } = fields;
  const editList = (list: 'images' | 'documents', changed: (all: Attachments) => Attachments) =>
    edit((now) => ({ [list]: changed(now[list]) }));
  const isFixed = !isWritable(description);
  const goBack = useGoBack();

  const input = useRef<TextInput>(null);
  useEffect(() => {
    // The keyboard would hold up the page that is just coming in.
    const timer = setTimeout(() => input.current?.focus(), 200);
    return () => clearTimeout(timer);
  }, []);

  const finish = async (written: ContentDescriptionInput) => {
    setDescription(written);
    return written;
  };
  const addDocument = async () => {
    const file = await openNewDocumentPicker();
    if (file) editList('documents', (all) => [...all, file]);
  };
  const picking = useOneAtATime();
  const addImages = async () => {
    const photos = await ImagePickerHelper.openMultipleImagePicker();
    if (photos) editList('images', (all) => [...all, ...photos]);
  };
  const without = (url: string) => (all: Attachments) => all.filter((file) => file.url !== url);

  return (
    <Page>
      <View style={styles.bar}>
        <IconButton src={picture('IC_NAVIGATION_CLOSE_NOR')} onPress={goBack} accessibilityLabel={t('name_close')} />
        <SubtitleText1 accessibilityRole="header" bold="semi-bold" color="primary">
          {t('Word_Description')}
        </SubtitleText1>
        <View style={styles.done}>
          <ButtonA
            size="medium"
            text={{ value: t('Word_Done'), bold: 'bold' }}
            textColor="white"
            state={isBusy ? 'progress' : text || isFixed ? 'normal' : 'disabled'}
            onPress={() => save(finish, close)}
          />
        </View>
      </View>
      <KeyboardScrollView keyboardShouldPersistTaps="handled" bottomOffset={56} contentContainerStyle={styles.body}>
        {isFixed && description ? (
          <Pressable style={styles.fixed} onPress={() => tell('post_cannot_edit_with_formula_or_codeblock', 'warning')}>
            <StoredText description={description} />
          </Pressable>
        ) : (
          <TextField
            inputRef={input}
            text={text}
            onChangeText={(typed) => edit({ text: typed })}
            multiline
            scrollEnabled={false}
            placeholder={t('F030_010_text_add_description')}
            placeholderTextColor={Light[200]}
            accessibilityLabel={t('Word_Description')}
            style={styles.text}
          />
        )}
        <AttachmentsRow
          attributes={{ isEditing: true }}
          dataSource={{ images, documents }}
          delegate={{
            removeImage: (url) => editList('images', without(url)),
            removeDocument: (url) => editList('documents', without(url)),
          }}
        />
      </KeyboardScrollView>
      <PageFoot style={styles.foot}>
        {contentType === LectureType.Note && (
          <IconButton
            src={picture('IC_CONTENTS_ATTACHED_FILE')}
            onPress={() => void addDocument()}
            accessibilityLabel={t('name_add_file')}
          />
        )}
        {picking.isBusy ? (
          <ActivityIndicator accessibilityLabel={t('name_loading')} />
        ) : (
          <IconButton
            src={picture('IC_EDITOR_PHOTO')}
            onPress={() => void picking.run(addImages)}
            accessibilityLabel={t('name_add_photos')}
          />
        )}
      </PageFoot>
    </Page>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: ContainerColors.f2f3f7,
  },
  done: { width: 80 },
  body: { flexGrow: 1, gap: 16, paddingVertical: 16 },
  fixed: { paddingHorizontal: 16, gap: 8 },
  text: {
    minHeight: 300,
    paddingHorizontal: 16,
    fontFamily: 'Pretendard-Regular',
    fontSize: 20,
    lineHeight: 32,
    letterSpacing: -0.01,
    color: Light[900],
    textAlignVertical: 'top',
  },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 16, height: 56 },
});
