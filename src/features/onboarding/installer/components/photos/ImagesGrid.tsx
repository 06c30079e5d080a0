/*
 * Lays the captures out in three columns and puts the tile that adds one after them, as a last
 * entry of the list's own data.
 */
import { Dimensions, FlatList, StyleSheet, View } from 'react-native';
import { AddImage } from './AddImage';
import { ImageItem } from './ImageItem';
import { type CameraImageRecord, useImages } from './ImageProvider';

export const numColumns = 3;
/**
 * Read once as the module loads: a window 390 wide gives 390 / 3 - 20 = 110.
 */
export const gridImageSize = Dimensions.get('window').width / numColumns - 20;

/**
 * renderCell knows it by identity, so this very object must be in the data, not a copy.
 */
const ADD_TILE: CameraImageRecord = { id: 'add_image' };

const renderCell = ({ item }: { item: CameraImageRecord }) =>
  item === ADD_TILE ? (
    <View style={styles.cell}>
      <AddImage />
    </View>
  ) : (
    <>
      {item.assets?.map((asset) => (
        <View key={asset.uri} style={styles.cell}>
          <ImageItem image={asset} id={item.id} />
        </View>
      ))}
    </>
  );

export function ImagesGrid() {
  const { images } = useImages();
  return (
    <FlatList
      data={[...images, ADD_TILE]}
      keyExtractor={({ id }) => id}
      numColumns={numColumns}
      renderItem={renderCell}
      contentContainerStyle={styles.grid}
    />
  );
}

const styles = StyleSheet.create({
  grid: { paddingTop: 20, paddingLeft: 10 },
  cell: {
    width: gridImageSize,
    height: gridImageSize,
    marginLeft: 10,
    marginBottom: 10,
    borderRadius: 5,
    overflow: 'hidden',
  },
});
