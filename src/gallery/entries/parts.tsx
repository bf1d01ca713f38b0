import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';

import { DraggableList } from '../../platform/draggableList';
import { Formula } from '../../platform/formula';
import { ImagePager } from '../../platform/imagePager';
import { VerticalPager } from '../../platform/verticalPager';
import { AuthProvider } from '../../services/account/AuthProvider';
import { openNewDocumentPicker } from '../../services/files/documentPicker';
import { FileHelper } from '../../services/files/FileHelper';
import { ImagePickerHelper } from '../../services/files/ImagePickerHelper';
import { wide } from '../entry';
import { say } from '../say';

const pages = [say('Description', '설명'), say('Question 1', '문제 1'), say('Question 2', '문제 2')];

function Sections() {
  const [sections, setSections] = useState(
    Array.from({ length: 12 }, (_, index) => `${say('Section', '섹션')} ${index}`),
  );
  const [drop, setDrop] = useState('');
  return (
    <GestureHandlerRootView style={styles.room}>
      <DraggableList
        data={sections}
        keyExtractor={String}
        renderItem={(section) => (
          <Text role="button" style={styles.row} onPress={() => setDrop(section)}>
            {section}
          </Text>
        )}
        canDrag
        onDrop={(order, from, to) => {
          setSections(order);
          setDrop(`${from} > ${to}`);
        }}
        footer={<Text style={styles.row}>{drop}</Text>}
      />
    </GestureHandlerRootView>
  );
}

function Quiz() {
  const [page, setPage] = useState(0);
  return (
    <View style={styles.room}>
      <VerticalPager page={page} onPage={setPage}>
        {pages.map((title) => (
          <Text key={title} style={styles.page}>
            {title}
          </Text>
        ))}
      </VerticalPager>
      <Text role="button" style={styles.row} onPress={() => setPage((page + 1) % pages.length)}>
        {page + 1}/{pages.length}
      </Text>
    </View>
  );
}

function Pictures() {
  const [index, setIndex] = useState(1);
  const [isOpen, setOpen] = useState(true);
  return (
    <GestureHandlerRootView style={styles.screen}>
      {isOpen && (
        <ImagePager
          uris={['red', 'green', 'blue'].map(drawn)}
          firstIndex={1}
          name={`${index + 1}/3`}
          broken={<></>}
          onIndexChange={setIndex}
          onPullDown={() => setOpen(false)}
        />
      )}
      <Text style={styles.row}>{isOpen ? `${index + 1}/3` : say('Closed', '닫힘')}</Text>
    </GestureHandlerRootView>
  );
}

/** Picks, uploads, and tells what the service keeps. */
function Uploads() {
  const [kept, setKept] = useState('');
  const uploadPhotos = async () => {
    const photos = (await ImagePickerHelper.openMultipleImagePicker()) ?? [];
    setKept(JSON.stringify(await Promise.all(photos.map((photo) => FileHelper.uploadToS3(photo, 'image')))));
  };
  const uploadDocument = async () => {
    const document = await openNewDocumentPicker();
    if (document) setKept(JSON.stringify(await FileHelper.uploadToS3(document, 'document', 'space/7')) ?? 'failed');
  };
  return (
    <View>
      <Text role="button" style={styles.row} onPress={() => void uploadPhotos()}>
        {say('Photos', '사진')}
      </Text>
      <Text role="button" style={styles.row} onPress={() => void uploadDocument()}>
        {say('Document', '문서')}
      </Text>
      <Text role="status">{kept}</Text>
    </View>
  );
}

const drawn = (colour: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" width="400" height="300"><rect width="400" height="300" fill="${colour}"/></svg>`)}`;

const styles = StyleSheet.create({
  room: { height: 300 },
  screen: { height: 844, backgroundColor: 'black' },
  row: { height: 48, padding: 14, backgroundColor: '#f2f3f7' },
  page: { flex: 1, padding: 24, backgroundColor: '#e9e5ff' },
});

/** Parts whose inner working differs from phone to browser. */
export const parts = {
  Formula: wide({
    plain: <Formula tex="\frac{-b \pm \sqrt{b^2-4ac}}{2a}" size={20} />,
    wide: <Formula tex="\overbrace{a_1+a_2+a_3+a_4+a_5+a_6+a_7+a_8+a_9+a_{10}}^{\text{합계}} = \sum_{i=1}^{10} a_i" />,
    'no formula': <Formula tex="\frac{1" />,
  }),
  DraggableList: wide({ sections: <Sections /> }),
  VerticalPager: wide({ quiz: <Quiz /> }),
  AuthProvider: wide({
    'sign out': (
      <Text role="button" style={styles.row} onPress={() => void AuthProvider.signOut()}>
        {say('Sign out', '로그아웃')}
      </Text>
    ),
  }),
  FileHelper: wide({ uploads: <Uploads /> }),
  ImagePager: wide({ pictures: <Pictures /> }),
};
