/*
 * Run changes which cloth of the wardrobe is worn, provided that it is known, unlocked and not
 * worn already. The abilities and the total stats follow the change.
 */
using System.Xml.Serialization;

namespace ROzuredura;

/// <summary>The goddess wears another cloth of her wardrobe.</summary>
public sealed class ActionItem_GoddessCloth_PutOn : ClientActionItem
{
    public string clothId = "";
    [XmlIgnore] public FailType failType;

    public enum FailType { Lock, SameCloth }

    public static ActionItem_GoddessCloth_PutOn Run(PlayerData p_PlayerData, DateTime p_ActionDateTime, string p_ClothId) =>
        Start(new ActionItem_GoddessCloth_PutOn { clothId = p_ClothId }, p_PlayerData, p_ActionDateTime);

    protected override ActionItem? Run()
    {
        if (!Init_Run()) return this;
        var clothes = Get<SubPlayerData_GoddessCloth>();
        if (clothes.Get_DataCloth(clothId) is not { } cloth) return Error();
        // A cloth stays at level 0 until ActionItem_GoddessCloth_LevelUp has raised it once.
        if (cloth.level == 0) return Fail(out failType, FailType.Lock);
        if (clothes.dressedClothId == clothId) return Fail(out failType, FailType.SameCloth);

        // The new id has to be stored before the abilities are refreshed, and the stat change is
        // announced last, when both are settled.
        clothes.dressedClothId = clothId;
        clothes.Refresh_Abilities();
        Characters.Invoke_TotalStatChaned();
        actionLog = new Log { clothId = clothId };
        return Success();
    }

    public sealed class Log : ActionLog
    {
        public string clothId = "";
    }
}
