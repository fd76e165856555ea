/*
 * Handles the save and undo buttons for a guild's join type, introduction, name and emblem. Two
 * copies of the guild carry the work: newDataGuild holds what the player edits, dataGuild what was
 * last saved. A save button goes through Save, which asks, checks price and change, and calls
 * Request_Modify. That sends the one part, and only a successful answer copies it into dataGuild.
 * Undo goes the other way, from dataGuild to newDataGuild.
 */
using static ROzuredura.GuildActionRequest;

namespace ROzuredura;

/// <summary>What the owner of a guild changes later. Each part is saved, and taken back, on its own.</summary>
public sealed partial class CompGUIGuildDataModifier
{
    private static SubPlayerData_Guild Own => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>();

    public void FromGUI_JoinTypeModifyButton_OnClick() => Save(
        ActionType.JoinTypeModify, Str_Word_Confirm, Str_UI_Guild_PopSelectSaveConfirmMsg, Str_UI_GuildPopModifyLegion_SaveButton,
        () => newDataGuild.joinType != dataGuild.joinType);

    /// <summary>
    /// Takes the same path as a click on the saved type, and unlike the other undos it doesn't ask
    /// first.
    /// </summary>
    public void FromGUI_JoinTypeModifyUndoButton_OnClick() => FromGUI_JoinType_OnClick(dataGuild.joinType);

    public void FromGUI_IntroductionModifyButton_OnClick() => Save(
        ActionType.IntroductionModify, Str_Word_Confirm, Str_UI_Guild_PopSelectSaveConfirmMsg, Str_UI_GuildPopModifyLegion_SaveButton,
        () => newDataGuild.introduction != dataGuild.introduction);

    /// <summary>
    /// The assignment runs from right to left: the saved text goes into newDataGuild and then into
    /// the input field, so the two agree.
    /// </summary>
    public void FromGUI_IntroductionModifyUndoButton_OnClick() => GuildUtil.Confirm(
        Str_Word_Confirm, Str_UI_Guild_PopSelectRevertToBeforeMsg, Str_UI_GuildPopModifyLegion_RevertButton,
        () => introductionInputField.text = newDataGuild.introduction = dataGuild.introduction);

    public void FromGUI_NameModifyButton_OnClick()
    {
        if (Get_CleanName() is not { } name)
        {
            ApplyNameCaption("Length Error");
            return;
        }
        // The name has to pass both checks before the question comes up, and a failure in either
        // one ends here without a request.
        if (!Do_ChangeGuildName(name)) return;
        Take_Name(name);
        // The message gets the old name first and the new one second, each in its own colour, so
        // its text has to expect them in that order.
        Save(
            ActionType.NameModify, Str_Word_Confirm, Str_UI_Guild_PopSelectChangeGuildNameMsg, Str_Word_Confirm,
            () => newDataGuild.name != dataGuild.name, Own.GetNameModifyCostAsset(), $"<color=#FF860EFF>{dataGuild.name}</color>",
            $"<color=#009FFFFF>{name}</color>");
    }

    public void FromGUI_EmblemModifyButton_OnClick() => Save(
        ActionType.EmblemModify, Str_UI_Guild_PopSelectChangeGuildEmblemTitle, Str_UI_Guild_PopSelectChangeGuildEmblemMsg, Str_Word_Confirm,
        () => !newDataGuild.emblem.Compare(dataGuild.emblem), Own.GetEmblemModifyCostAsset());

    public void FromGUI_EmblemModifyUndoButton_OnClick() => GuildUtil.Confirm(
        Str_UI_Guild_PopSelectGuildSettingResetTitle, Str_UI_Guild_PopSelectGuildSettingResetMsg, Str_Word_Confirm, () =>
        {
            // A duplicate, so that further editing of the emblem works on an object apart from the
            // saved one.
            newDataGuild.emblem = dataGuild.emblem.Duplicate();
            Show_Emblem();
        });

    /// <summary>Asks first. Then the price counts before the question whether anything is new.</summary>
    private void Save(
        ActionType p_Type, string p_TitleId, string p_StrId, string p_ButtonId, Func<bool> p_IsChanged, AssetCountable? p_Price = null,
        params object[] p_Values) => GuildUtil.Confirm(
        p_TitleId, p_StrId, p_ButtonId, () =>
        {
            // This runs when the player confirms, not at the click, so assets and changes are
            // judged as they are then. Without a price, as for join type and introduction, the
            // first check is skipped. If no single missing asset is named, the whole price is
            // shown.
            if (p_Price != null && !JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.IsEnough_Asset(p_Price, out Asset? missing))
                CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing ?? p_Price);
            else if (p_IsChanged()) Request_Modify(p_Type);
            else Refusal.Pop_Plain(Str_UI_Guild_SimpleMsgFailNotChangeInputMsg);
        }, p_Values);

    /// <summary>What was saved is what the next undo goes back to.</summary>
    private void Request_Modify(ActionType p_Type)
    {
        // Carries only the uid and the part being saved. With an edited introduction and an edited
        // join type, saving one leaves the other unsent and still open to undo.
        DataGuild saved = new() { uid = newDataGuild.uid };
        // saved is needed again when the answer arrives, and Copy assigns the emblem as it is, so
        // it takes from a duplicate and not from the data still being edited.
        Copy(p_Type, newDataGuild.Duplicate(), saved);
        GuildUtil.Ask<GuildActionResponse>(
            done => new JWWW.RequestExecutor_GuildAction(new() { actionType = p_Type, dataGuild = saved }, done).Answered, answer =>
            {
                // After a refusal dataGuild stays as it was and the edit stays in newDataGuild, so
                // the player can try again or undo.
                if (!GuildUtil.ShowMessageBox(answer.resultType, $"[Guild] {nameof(CompGUIGuildDataModifier)}.Response_{p_Type}() ")) return;
                ActionItem_Guild_SetRefreshState_IsForce.Run(JPlayerDataManager.MyPlayerData, JTimer.Get_UTCNow());
                Copy(p_Type, saved, dataGuild);
                GuildUtil.Praise(Str_UI_Guild_SimpleMsgSuccessSaveCompleteMsg);
            }, 0);
    }

    /// <summary>
    /// Serves both ways, into the request and back into dataGuild. A type without a case copies
    /// nothing and raises no error, so a new kind of change needs its case here.
    /// </summary>
    private static void Copy(ActionType p_Type, DataGuild p_From, DataGuild p_To)
    {
        switch (p_Type)
        {
            case ActionType.JoinTypeModify: p_To.joinType = p_From.joinType; break;
            case ActionType.IntroductionModify: p_To.introduction = p_From.introduction; break;
            case ActionType.NameModify: p_To.name = p_From.name; break;
            case ActionType.EmblemModify: p_To.emblem = p_From.emblem; break;
        }
    }
}
