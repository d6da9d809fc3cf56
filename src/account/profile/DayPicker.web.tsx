/*
 * Puts the browser's date input in a bar sheet and passes its value on unchanged, since a date
 * input's value reads yyyy-MM-dd however the browser displays it.
 */
import { useState } from 'react';
import { BarSheet } from '#/ui/dialogs/BarSheet';
import { colors } from '#/ui/theme';
import type { DayPickerProps } from './DayPicker';

const STYLE = {
  boxSizing: 'border-box',
  width: 240,
  height: 48,
  margin: '32px auto 48px',
  padding: '0 16px',
  border: '1px solid #E7E7E7',
  borderRadius: 8,
  background: colors.white,
  color: colors.title,
  font: '17px system-ui, sans-serif',
} as const;

/** Every browser has a field for days, with a calendar of its own. */
export function DayPicker({ isVisible, onConfirm, onCancel }: DayPickerProps) {
  // Becomes an empty string when the field is cleared; confirming then calls nothing, so the
  // caller never gets an empty day.
  const [day, setDay] = useState('2000-01-01');
  return (
    <BarSheet
      lockName="day-picker-modal"
      isVisible={isVisible}
      onConfirm={() => day && onConfirm(day)}
      onClose={onCancel}
    >
      <input
        type="date"
        aria-label="出生日期"
        value={day}
        onChange={({ target }) => setDay(target.value)}
        style={STYLE}
      />
    </BarSheet>
  );
}
