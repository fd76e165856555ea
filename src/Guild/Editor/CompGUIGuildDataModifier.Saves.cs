using static ROzuredura.GuildActionRequest;

namespace ROzuredura;

/// <summary>What the owner of a guild changes later. Each part is saved, and taken back, on its own.</summary>
public sealed partial class CompGUIGuildDataModifier
{
    private static SubPlayerData_Guild Own => JPlayerDataManager.MyPlayerData.Get_SubPlayerData<SubPlayerData_Guild>();

    public void FromGUI_JoinTypeModifyButton_OnClick() => Save(
        ActionType.JoinTypeModify, Str_Word_Save, Str_UI_Guild_PopSelectSaveConfirmMsg, Str_UI_GuildPopModifyLegion_SaveButton,
        () => newDataGuild.joinType != dataGuild.joinType);

    public void FromGUI_JoinTypeModifyUndoButton_OnClick() => FromGUI_JoinType_OnClick(dataGuild.joinType);

    public void FromGUI_IntroductionModifyButton_OnClick() => Save(
        ActionType.IntroductionModify, Str_Word_Save, Str_UI_Guild_PopSelectSaveConfirmMsg, Str_UI_GuildPopModifyLegion_SaveButton,
        () => newDataGuild.introduction != dataGuild.introduction);

    public void FromGUI_IntroductionModifyUndoButton_OnClick() => GuildUtil.Confirm(
        Str_UI_GuildPopModifyLegion_RevertButton, Str_UI_Guild_PopSelectRevertToBeforeMsg, Str_UI_GuildPopModifyLegion_RevertButton,
        () => introductionInputField.text = newDataGuild.introduction = dataGuild.introduction);

    public void FromGUI_NameModifyButton_OnClick()
    {
        if (!Clean_Name()) ApplyNameCaption("Length Error");
        else if (Do_ChangeGuildName(newDataGuild.name))
            Save(
                ActionType.NameModify, Str_PlayerInforMessege_UseGemChangeNicknameTitle, Str_UI_Guild_PopSelectChangeGuildNameMsg, Str_Word_Confirm,
                () => newDataGuild.name != dataGuild.name, Own.GetNameModifyCostAsset(), $"<color=#FF860EFF>{dataGuild.name}</color>",
                $"<color=#009FFFFF>{newDataGuild.name}</color>");
    }

    public void FromGUI_EmblemModifyButton_OnClick() => Save(
        ActionType.EmblemModify, Str_UI_Guild_PopSelectChangeGuildEmblemTitle, Str_UI_Guild_PopSelectChangeGuildEmblemMsg, Str_Word_Confirm,
        () => !newDataGuild.emblem.Compare(dataGuild.emblem), Own.GetEmblemModifyCostAsset());

    public void FromGUI_EmblemModifyUndoButton_OnClick() => GuildUtil.Confirm(
        Str_UI_Guild_PopSelectGuildSettingResetTitle, Str_UI_Guild_PopSelectGuildSettingResetMsg, Str_Word_Confirm, () =>
        {
            newDataGuild.emblem = dataGuild.emblem.Duplicate();
            Show_Emblem();
        });

    /// <summary>Asks first. Then the price counts before the question whether anything is new.</summary>
    private void Save(
        ActionType p_Type, string p_TitleId, string p_StrId, string p_ButtonId, Func<bool> p_IsChanged, AssetCountable? p_Price = null,
        params object[] p_Values) => GuildUtil.Confirm(
        p_TitleId, p_StrId, p_ButtonId, () =>
        {
            if (p_Price != null && !JPlayerDataManager.MyPlayerData.SubPlayerData_Asset.IsEnough_Asset(p_Price, out Asset? missing))
                CompGUIWindowManager.Instance!.PopNotEnoughAsset(missing ?? p_Price);
            else if (p_IsChanged()) Request_Modify(p_Type);
            else Refusal.Pop(Str_UI_Guild_SimpleMsgFailNotChangeInputMsg);
        }, p_Values);

    /// <summary>What was saved is what the next undo goes back to.</summary>
    private void Request_Modify(ActionType p_Type)
    {
        DataGuild saved = newDataGuild.Duplicate();
        GuildUtil.Ask<GuildActionResponse>(
            done => new JWWW.RequestExecutor_GuildAction(new() { actionType = p_Type, dataGuild = saved }, done).Answered, answer =>
            {
                if (!GuildUtil.ShowMessageBox(answer.resultType, $"[Guild] {nameof(CompGUIGuildDataModifier)}.Response_{p_Type}() ")) return;
                Keep(p_Type, saved);
                GuildUtil.Praise(Str_UI_Guild_SimpleMsgSuccessSaveCompleteMsg);
            }, 0);
    }

    private void Keep(ActionType p_Type, DataGuild p_Saved)
    {
        switch (p_Type)
        {
            case ActionType.JoinTypeModify: dataGuild.joinType = p_Saved.joinType; break;
            case ActionType.IntroductionModify: dataGuild.introduction = p_Saved.introduction; break;
            case ActionType.NameModify: dataGuild.name = p_Saved.name; break;
            case ActionType.EmblemModify: dataGuild.emblem = p_Saved.emblem; break;
        }
    }
}
