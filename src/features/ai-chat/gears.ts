/*
 * Defines the three gears with their labels, colours and codes, and finds the one a programme
 * belongs to.
 */
import { colors } from '#/ui/theme';
import type { Chance } from './records';

const REACH = { label: '冲刺', color: colors.accent, light: '#FFF9DA', code: 'cc' } as const;
const MAIN = { label: '主申', color: '#2089FD', light: '#E2EAFF', code: 'zs' } as const;
const SAFE = { label: '保底', color: '#04C93F', light: '#D0FFDC', code: 'bd' } as const;

/**
 * The order matters, since gearOf uses a programme's position as an index into it.
 */
export const GEARS = [REACH, MAIN, SAFE] as const;

/**
 * Positions count from 1: "1" gives index 0, REACH. A missing position, 0 or 4 finds no entry and
 * falls back to SAFE.
 */
export const gearOf = ({ gear_position }: Chance) => GEARS[Number(gear_position) - 1] ?? SAFE;
