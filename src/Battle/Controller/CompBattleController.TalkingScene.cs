/*
 * Tells the words that belong to a stage and holds the enemies back meanwhile. CR_Start_Stage
 * starts CR_Talk, which waits for a free field; Do_Show_TalkingScene then picks the scenes of this
 * world and stage, and Show_TalkingScene queues them in the popup. With or without words the way
 * leads to Did_Show_TalkingScene, which lets the enemies come if the stage is still on.
 */
namespace ROzuredura;

/// <summary>What is told before a stage.</summary>
public abstract partial class CompBattleController
{
    /// <summary>
    /// Counted in real time, so the wait also runs out while the game is paused.
    /// </summary>
    private const float MostReadingSeconds = 30;

    public abstract bool Check_Show_TalkingScene();

    /// <summary>
    /// Nobody talks in front of a gift, or over a screen in which the player is at work. The road does not stand still for somebody who has
    /// gone, and whoever stays elsewhere is spared the words.
    /// </summary>
    private IEnumerator<Wait> CR_Talk()
    {
        double end = Stage.Current.Time.Real + MostReadingSeconds;
        while ((FieldSight.IsCovered || !IsActiveUI) && Stage.Current.Time.Real < end)
        {
            // Moves the start of the stage along, so that waiting costs nothing of its time limit.
            stageStartedTime = Now;
            yield return Wait.NextFrame;
            if (!IsPlaying) yield break;
        }
        // After the wait has run out, a field still covered means no words and enemies at once; an
        // interface that is merely hidden doesn't stop the words.
        if (FieldSight.IsCovered) Did_Show_TalkingScene();
        else Do_Show_TalkingScene();
    }

    protected void Do_Show_TalkingScene()
    {
        // A row must match both world and stage. Several may, and all of them are shown in the
        // order the table gives.
        List<string> ids = [.. PlayerData.table.Get_SubTable<SubTable_TalkingSceneStage>().tableItem_Dic.Values
            .Where(row => row.worldId == worldId && row.stageIndex == stageIndex)
            .Select(static row => row.talkingSceneId)];
        if (ids.Count > 0) Show_TalkingScene(ids);
        else Did_Show_TalkingScene();
    }

    protected void Show_TalkingScene(List<string> p_TalkingSceneIdList)
    {
        SubTable_TalkingSceneBasic scenes = PlayerData.table.Get_SubTable<SubTable_TalkingSceneBasic>();
        // Ids without a row are passed over.
        foreach (string id in p_TalkingSceneIdList)
            if (scenes.Get_Item(id) is { } scene) JPop.PopTalkingSceneAdd(To_Info(scene));
        JPop.PopTalkingSceneShow(Did_Show_TalkingScene);
    }

    /// <summary>Nobody comes when the stage has ended in the midst of the words.</summary>
    private void Did_Show_TalkingScene()
    {
        CompGUITutorialQuest.SetActive(IsShowTutorialQuest);
        if (IsPlayingOrPreparing) Invoke_OnStageEvilSpawnStart();
    }

    /// <summary>
    /// Empty texts are dropped together with their animations: with only the first and third
    /// filled, two messages follow each other. The goddess appears in the cloth she wears, and
    /// without one the path stays empty.
    /// </summary>
    private static JPopTalkingScene.PopTalkingSceneItemInfo To_Info(SubTableItem_TalkingSceneBasic p_Row)
    {
        (string text, string animation)[] messages =
        [
            (p_Row.StrMessage1, p_Row.animationName1), (p_Row.StrMessage2, p_Row.animationName2),
            (p_Row.StrMessage3, p_Row.animationName3), (p_Row.StrMessage4, p_Row.animationName4),
        ];
        return new()
        {
            title = p_Row.StrTitle,
            messageInfo_List =
            [
                .. messages.Where(static x => x.text.Length > 0).Select(static x => new JPopTalkingScene.MessageInfo(x.text, x.animation))
            ],
            prefabPath = p_Row.resourceType switch
            {
                SubTableItem_TalkingSceneBasic.TalkingSceneResourceType.Goddess =>
                    PlayerData.Get_SubPlayerData<SubPlayerData_GoddessCloth>().DressedDataCloth?.SubTableItem.prefabPath ?? "",
                SubTableItem_TalkingSceneBasic.TalkingSceneResourceType.Prefab => p_Row.resourceName,
                _ => "",
            },
            position = new(p_Row.positionX, p_Row.positionY, p_Row.positionZ),
            rotation = new(p_Row.rotationX, p_Row.rotationY, p_Row.rotationZ),
            scale = new(p_Row.scaleX, p_Row.scaleY, p_Row.scaleZ),
        };
    }
}
