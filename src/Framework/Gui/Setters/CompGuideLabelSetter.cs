/*
 * Labels an element with the id of the record it shows, or with its index, put into a format. Each
 * subclass accepts its own kinds of record, takes the id from them and passes it to Set_Label,
 * which does the formatting and handles a missing id for all of them.
 */
using System.Globalization;

namespace ROzuredura;

/// <summary>Names an element after its record, so that the guide arrow finds it.</summary>
public abstract class CompGuideLabelSetter : Component
{
    public required JGameObject_Label jGameObject_Label;
    public string format = "{0}";

    protected void Set_Label(string? p_Id)
    {
        // Null keeps the former label. With the format "Row_{0}", the id "a7" gives "Row_a7".
        if (p_Id != null) jGameObject_Label.Set_Label(string.Format(CultureInfo.InvariantCulture, format, p_Id));
    }
}

public sealed class CompGuideLabelSetter_Artifact : CompGuideLabelSetter, ISet<DataArtifact>
{
    /// <summary>
    /// Without a record the id is null, so the label stays; the other record setters rely on the
    /// same rule.
    /// </summary>
    public void Set(DataArtifact? p_T) => Set_Label(p_T?.artifactId);
}

public sealed class CompGuideLabelSetter_Character : CompGuideLabelSetter, ISet<DataCharacter>, ISet<SubTableItem_Character>
{
    public void Set(DataCharacter? p_T) => Set_Label(p_T?.characterId);

    public void Set(SubTableItem_Character? p_T) => Set_Label(p_T?.id);
}

public sealed class CompGuideLabelSetter_DailyBossAttribute : CompGuideLabelSetter, ISet<SubTableItem_DailyBossAttribute>
{
    public void Set(SubTableItem_DailyBossAttribute? p_T) => Set_Label(p_T?.attributeId);
}

public sealed class CompGuideLabelSetter_Evolution : CompGuideLabelSetter, ISet<DataCharacter>, ISet<SubTableItem_Evolution>
{
    /// <summary>
    /// The id comes from the evolution in the character's table record. A character without one
    /// gives null and keeps the label.
    /// </summary>
    public void Set(DataCharacter? p_T) => Set_Label(p_T?.CharSubTableItem.EvolutionSubTableItem?.evolutionId);

    public void Set(SubTableItem_Evolution? p_T) => Set_Label(p_T?.evolutionId);
}

public sealed class CompGuideLabelSetter_EvolutionSet : CompGuideLabelSetter, ISet<DataEvolutionSet>
{
    public void Set(DataEvolutionSet? p_T) => Set_Label(p_T?.evolSetId);
}

public sealed class CompGuideLabelSetter_GoddessShopItem : CompGuideLabelSetter, ISet<DataGoddessShopItem>
{
    public void Set(DataGoddessShopItem? p_T) => Set_Label(p_T?.id);
}

public sealed class CompGuideLabelSetter_Index : CompGuideLabelSetter, IIndexer
{
    private int _index;

    public int Index
    {
        get => _index;
        set
        {
            _index = value;
            // Only null is skipped, so index 0 is labelled too. Assigning the same index again
            // writes the label again.
            Set_Label(value.ToString(CultureInfo.InvariantCulture));
        }
    }
}

public sealed class CompGuideLabelSetter_Skill : CompGuideLabelSetter, ISet<DataSkill>
{
    public void Set(DataSkill? p_T) => Set_Label(p_T?.skillId);
}
