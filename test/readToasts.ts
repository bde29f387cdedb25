import { useToastStore } from '@/stores/toastStore';

/** The messages that show or wait, each after its place: "top …", "bottom …". */
export function readToasts(): string[] {
  const { current, queue } = useToastStore.getState();
  return [current.top, current.bottom, ...queue].flatMap((toast) =>
    toast ? [`${toast.position} ${toast.message}`] : [],
  );
}
