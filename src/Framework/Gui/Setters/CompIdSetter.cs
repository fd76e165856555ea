using System.Globalization;

namespace ROzuredura;

/// <summary>Tells a component the id of what it shows.</summary>
public abstract class CompIdSetter : Component
{
    public IPropertyId? target;
    public string format = "{0}";

    protected void Set_Id(string p_Id) => target?.Id = string.Format(CultureInfo.InvariantCulture, format, p_Id);
}

public sealed class CompIdSetter_Index : CompIdSetter, IIndexer
{
    private int _index;

    public int Index
    {
        get => _index;
        set
        {
            _index = value;
            Set_Id(value.ToString(CultureInfo.InvariantCulture));
        }
    }
}

/// <summary>Gives an element's red dot the notice of its dragon, as in "Character_New_{0}".</summary>
public sealed class CompNotiInfoIdSetter_Character : Component, ISet<DataCharacter>, ISet<SubTableItem_Character>
{
    public JNoti? jNoti;
    public string format = "{0}";

    public void Set(DataCharacter? p_T)
    {
        if (p_T != null) Set(p_T.CharSubTableItem);
    }

    public void Set(SubTableItem_Character? p_T)
    {
        jNoti ??= Node.Get<JNoti>();
        jNoti?.NotiInfoId = p_T == null ? "" : string.Format(CultureInfo.InvariantCulture, format, p_T.id);
    }
}
