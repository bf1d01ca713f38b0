import { View } from 'react-native';

import { ButtonA, CreateForm, NavigationBar, TextInputA, TextInputTitle, TitleM } from '../../components/QuorvelDesign';
import { wide } from '../entry';
import { say } from '../say';

const section = (title: string, height: number) => ({
  selectorComponent: {
    normal: <TitleM color="neutral-50">{title}</TitleM>,
    selected: <TitleM>{title}</TitleM>,
  },
  bodyComponent: (
    <View style={{ minHeight: height }}>
      <TextInputTitle title={title} isRequired margin={{ top: 16, bottom: 8 }} />
      <TextInputA placeholder={title} accessibilityLabel={title} />
    </View>
  ),
});

export const forms = {
  CreateForm: wide({
    'three sections': (
      <View style={{ height: 560 }}>
        <CreateForm
          navigationBar={<NavigationBar title={say('New content', '새 콘텐츠')} hasCloseBtn />}
          contents={[
            section(say('Topic', '주제'), 300),
            section(say('Link', '링크'), 400),
            section(say('Settings', '설정'), 600),
          ]}
          bottomBtnComponent={<ButtonA size="medium" text={say('Save', '저장')} isFullWithBtn margin={16} />}
        />
      </View>
    ),
  }),
};
