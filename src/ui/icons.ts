/** The app's one set of icons. Taken file by file, since the bundler would keep the whole set otherwise. */
export type { LucideIcon as Icon } from 'lucide-react-native';
export { default as ChevronLeft } from 'lucide-react-native/icons/chevron-left';
export { default as CircleAlert } from 'lucide-react-native/icons/circle-alert';
export { default as CircleCheck } from 'lucide-react-native/icons/circle-check';
export { default as CircleX } from 'lucide-react-native/icons/circle-x';
export { default as Compass } from 'lucide-react-native/icons/compass';
export { default as FileBadge } from 'lucide-react-native/icons/file-badge';
export { default as House } from 'lucide-react-native/icons/house';
export { default as School } from 'lucide-react-native/icons/school';
export { default as UserRound } from 'lucide-react-native/icons/user-round';
