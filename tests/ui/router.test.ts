/*
 * Checks that events are looked up by the screen that raises them: a handler under handling is not
 * called for raising, and the console gets an error instead.
 */
import { expect, it, vi } from 'vitest';
import { dispatch } from '../../src/platform/ui/dispatch';
import { routes } from '../../src/platform/ui/router';

it('an event that only another screen handles is told as an error', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const togPH = vi.fn();
  routes({ handling: { togPH } });
  dispatch({ name: 'raising' }, 'togPH', []);
  expect(error).toHaveBeenCalledExactlyOnceWith('No handler for the event togPH of the screen raising');
  expect(togPH).not.toHaveBeenCalled();
});
