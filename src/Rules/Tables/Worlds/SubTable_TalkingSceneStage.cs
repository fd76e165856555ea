/*
 * Ties a talking scene to a place in the game: a row names a mode, an attribute, a world and a
 * stage index, and the id of the SubTable_TalkingSceneBasic scene that goes with them. Items are
 * keyed by their own Id, so finding a scene by stage means searching the rows.
 */
namespace ROzuredura;

public sealed class SubTable_TalkingSceneStage : SubTable<string, SubTableItem_TalkingSceneStage>;

public sealed class SubTableItem_TalkingSceneStage : SubTableItem
{
    public string id = "";
    public ModeId modeId;
    [IdOf<SubTableItem_Attribute>] public string attributeId = "";
    [IdOf<SubTableItem_World>] public string worldId = "";
    public int stageIndex;
    [IdOf<SubTableItem_TalkingSceneBasic>] public string talkingSceneId = "";
}

public sealed class SubTableParser_TalkingSceneStage : SubTableParser<string, SubTableItem_TalkingSceneStage>
{
    protected override string Get_Key(TableRow p_Row) => p_Row.String("Id");

    protected override SubTableItem_TalkingSceneStage Create(string p_Key, TableRow p_Row) => new()
    {
        id = p_Key,
        modeId = p_Row.Enum<ModeId>("ModeId"),
        attributeId = p_Row.String("attributeId"),
        worldId = p_Row.String("worldId"),
        stageIndex = p_Row.Int("stageIndex"),
        talkingSceneId = p_Row.String("talkingSceneId"),
    };
}
