import { ScrollView, StyleSheet, View } from 'react-native';
import { MenuItem } from '@/ui/controls/MenuItem';
import { Typography } from '@/ui/text/Typography';
import type { Story } from './story';

interface Props {
  /** The stories of each file. */
  groups: readonly (readonly Story[])[];
  onChoose: (story: Story) => void;
}

export function StoryList({ groups, onChoose }: Props) {
  return (
    <ScrollView>
      {groups.map((stories) => (
        <View key={stories[0]?.title} role="menu" aria-label={stories[0]?.title}>
          <Typography semiBold size={16} style={styles.title}>
            {stories[0]?.title}
          </Typography>
          {stories.map((story) => (
            <MenuItem
              key={story.name}
              icon="bookmark-outline"
              title={story.name}
              translate={false}
              onPress={() => onChoose(story)}
            />
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 14, paddingTop: 14 } });
