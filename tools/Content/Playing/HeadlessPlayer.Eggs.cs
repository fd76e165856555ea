namespace ROzuredura.Authoring;

internal sealed partial class HeadlessPlayer
{
    private const double EagerHours = 0.5;

    private int CommonCount => CommonDragonsHeld.Sum(dragon => dragon.count);

    private IEnumerable<DataCharacter> CommonDragonsHeld =>
        CharacterId.CommonDragonIdArray.Select(id => Dragons.Get_DataCharacter(id)!).Where(dragon => dragon.count > 0);

    /// <summary>Taps as long as there is room: every second at first, every other one when it is no longer new.</summary>
    private void Hatch()
    {
        if (Diary.PlayedHours > EagerHours && _clock.Frame % 2 == 0) return;
        if (CommonCount >= Dragons.GetCommonCapacity(Now) || CountOf(AssetId.Asset_Egg) < 1) return;
        if (ActionItem_Character_AddCommon.Run(Player, Now) is { actionResultType: ActionResultType.Success, addedDataCharacter: { } hatched })
            Meet(hatched);
        ActionItem_Asset_RefreshEggDebuff.Run(Player, Now);
    }

    /// <summary>One pair a second. The grades that give uncommon dragons go first, then the lowest.</summary>
    private void Combine()
    {
        DataCharacter[] pairs = [.. CommonDragonsHeld.Where(dragon => dragon.count >= 2)];
        DataCharacter? pair = Array.Find(
            pairs,
            dragon => dragon.characterId is CharacterId.DragonCommon09 or CharacterId.DragonCommon10) ?? pairs.FirstOrDefault();
        if (pair == null) return;
        if (ActionItem_Character_Combine.Run(Player, Now, Campaign.CurrentWorldId, pair.characterId, pair.characterId).addedCharacter is { } born)
            Meet(born);
    }

    private void Meet(DataCharacter dragon) => Meet($"dragon {dragon.CharSubTableItem.CharacterName}");
}
