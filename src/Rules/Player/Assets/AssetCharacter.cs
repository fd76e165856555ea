/*
 * Represents copies of one dragon. Its name, icon and background come from the player's data for
 * that character, so the asset needs player data before they can be read.
 */
namespace ROzuredura;

/// <summary>Copies of a dragon.</summary>
public sealed class AssetCharacter : AssetCountable, IUseable
{
    public new SubTableItem_AssetCharacter SubTableItem => (SubTableItem_AssetCharacter)base.SubTableItem;
    public string CharacterId => SubTableItem.characterId;
    public DataCharacter DataCharacter => playerData.Get_SubPlayerData<SubPlayerData_Character>().Get_DataCharacter(CharacterId)!;
    public override bool IsNameAndCount => true;
    public override string IconSpriteName => DataCharacter.CharSubTableItem.iconName;
    public override string BgSpriteName => DataCharacter.CharSubTableItem.BgSpriteName;
    public override string AssetName => DataCharacter.CharSubTableItem.CharacterName;

    /// <summary>
    /// The count is cast to int and is not lowered here.
    /// </summary>
    public void Use() => DataCharacter.Apply_Add_Count((int)Count, true);
}
