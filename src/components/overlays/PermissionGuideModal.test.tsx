/*
 * Checks that each promise from showGuide settles: a question replaced by another and one cut off
 * by unmounting give false, an allowed one gives true.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { renderScreen } from '../../../test/screens';

import { type PermissionType, usePermissionGuideStore } from '@/stores/permissionGuideStore';

import { LayerHost } from '../layers/LayerHost';
import { PermissionGuideModal } from './PermissionGuideModal';

/**
 * The promise is wrapped in an object because an async function would otherwise wait for it, and
 * the answer comes only after a later step.
 */
const explain = (type: PermissionType) =>
  act(async () => ({ answer: usePermissionGuideStore.getState().showGuide(type) }));

it('leaves nobody without an answer', async () => {
  const { unmount } = renderScreen(
    <LayerHost>
      <PermissionGuideModal />
    </LayerHost>,
  );
  const first = await explain('camera');
  const second = await explain('microphone');
  expect(await first.answer).toBe(false);
  expect(screen.getByRole('heading')).toHaveTextContent('麦克风权限说明');
  fireEvent.press(screen.getByRole('button', { name: '允许' }));
  expect(await second.answer).toBe(true);
  expect(screen.queryByRole('heading')).toBeNull();

  const third = await explain('mediaLibrary');
  unmount(); // as at the end of a session
  expect(await third.answer).toBe(false);
});
