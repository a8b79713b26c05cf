import type { ComponentProps } from 'react';
import { EmptyState } from '../../components/feedback/EmptyState';
import { PageScrollView } from '../../components/page/PageScrollView';
import { cls } from '../../components/theme/classes';
import cameraPicture from '../../images/camera-permissions.png';

/** Stands in place of the camera's picture, and says why there is none. */
export const CameraNotice = (props: ComponentProps<typeof EmptyState>) => (
  <PageScrollView contentContainerStyle={cls('flx-g-1 jcc gutter')}>
    <EmptyState {...props} image={cameraPicture} />
  </PageScrollView>
);
