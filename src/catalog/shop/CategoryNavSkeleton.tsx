import { View } from 'react-native';
import { SkeletonBlock } from '../../components/feedback/SkeletonBlock';
import { useWideColumn } from '../../components/page/useColumnWidth';
import { cls } from '../../components/theme/classes';
import { CategoryRow, useCategoryColumns } from './CategoryRow';
import { CATEGORY_ITEM } from './CategoryShelf';

const { WIDTH, PICTURE } = CATEGORY_ITEM;

export function CategoryNavSkeleton() {
  const columns = useCategoryColumns();
  return (
    <View aria-hidden testID="category-nav-skeleton" style={[cls('flx-i ovh'), useWideColumn()]}>
      {Array.from({ length: 9 }, (_, row) => (
        <CategoryRow key={row} columns={columns} follows={row > 0}>
          {Array.from({ length: columns }, (__, column) => (
            <CategoryShelfSkeleton key={column} />
          ))}
        </CategoryRow>
      ))}
    </View>
  );
}

const CategoryShelfSkeleton = () => (
  <View style={cls('pt3 pb2')}>
    <View style={cls('flx-row aic jcsb gutter-h')}>
      <SkeletonBlock width={180} height={35} />
      <SkeletonBlock width={70} height={20} />
    </View>
    <View style={cls('flx-row ph2 ovh')}>
      {Array.from({ length: 6 }, (_, index) => (
        <CategoryShelfItemSkeleton key={index} />
      ))}
    </View>
  </View>
);

const CategoryShelfItemSkeleton = () => (
  <View style={[cls('aic pv2'), { width: WIDTH }]}>
    <SkeletonBlock width={PICTURE} height={PICTURE} />
    <SkeletonBlock style={cls('mt2 w5 h3')} />
  </View>
);
