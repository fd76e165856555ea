namespace ROzuredura;

/// <summary>Copies of a dragon.</summary>
public sealed class AssetCharacter : AssetCountable, IUseable
{
    public new SubTableItem_AssetCharacter SubTableItem => (SubTableItem_AssetCharacter)base.SubTableItem;
    public string CharacterId => SubTableItem.characterId;
    public override bool IsNameAndCount => true;

    public void Use() => throw new NotImplementedException();
}
