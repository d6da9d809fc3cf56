/*
 * Lets the user choose directions in a sheet and gives them back with a title made from the
 * server's answer. The ids go to the server on confirming; only after it accepts them are ids and
 * title passed on and the sheet closed.
 */
import { useState } from 'react';
import { useAppConfigCategoryClassQuery } from '#/api/appConfig';
import { api } from '#/api/catalogue';
import { toast } from '#/core/toast/toast';
import { classGroups } from '#/filters/classGroups';
import { SelectClass } from '#/filters/panels/majors/SelectClass';
import { InBlue } from '#/filters/panels/ticks/InBlue';
import type { PanelMemory } from '#/filters/types';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { colors } from '#/ui/theme';

/**
 * The ids are those confirmed in the sheet, and the title joins the names returned for them.
 */
export type Directions = { id_clss: number[]; id_clss_title: string };

type Props = {
  isVisible: boolean;
  /**
   * May hold a 0, which is dropped before the panel sees it: 0, 7, 11 becomes "7,11".
   */
  ids: readonly number[];
  onClose: () => void;
  onChosen: (directions: Directions) => void;
};

/** The directions of a form. The server writes their title, so the sheet stays until it has. */
export function DirectionSheet({ isVisible, ids, onClose, onChosen }: Props) {
  // Visibility is passed to the query. Until there is an array of groups, the panel gets an empty
  // list.
  const groups = useAppConfigCategoryClassQuery(isVisible).data?.data;
  // Held in state so that the panel receives the same object on each render of this sheet.
  const [previous] = useState<PanelMemory>({});
  const { submit: onDirectionConfirm } = useSubmit(async (_, id_clss: number[]) => {
    const { code, message, data } = await api.majorPreferenceSort<{ cname_clss?: string }[]>({
      id_clss: id_clss.join(','),
    });
    // On a refusal the sheet stays open and the form keeps its former directions.
    if (code !== 0) return toast.error(message);
    // Two names A and B give "A/B"; an answer without an array gives an empty title.
    const names = (Array.isArray(data) ? data : []).map(({ cname_clss }) => cname_clss);
    onChosen({ id_clss, id_clss_title: names.join('/') });
    onClose();
  });
  return (
    <BaseModal isVisible={isVisible} title="方向偏好" lockName="direction-sheet" onClose={onClose}>
      <InBlue blue={colors.brand}>
        <SelectClass
          majorList={classGroups(Array.isArray(groups) ? groups : [])}
          major_first_cate=""
          // The 0 that stands for none has no chip by which it could be taken out.
          major_cate_ids={ids.filter(Boolean).join(',')}
          previous={previous}
          onConfirm={({ major_cate_ids }) => void onDirectionConfirm(major_cate_ids)}
        />
      </InBlue>
      <BottomSafeSpacer />
    </BaseModal>
  );
}
