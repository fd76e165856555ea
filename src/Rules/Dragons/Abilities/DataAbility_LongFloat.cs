namespace ROzuredura;

/// <summary>A bonus that is one amount, summed by the registry on top of an initial value.</summary>
public abstract class DataAbility_LongFloat : DataAbility
{
    public override void Contract_Data()
    {
        base.Contract_Data();
        SubPlayerData_Ability.Add_InitialLongFloatValue1(GetType(), Category, Get_InitialValue1());
    }

    public virtual LongFloat Get_InitialValue1() => default;

    public virtual LongFloat Get_InitialValue2() => default;

    public LongFloat Get_CurrentTotalValue1() => SubPlayerData_Ability.Get_Value1(GetType(), Category);

    public LongFloat Get_CurrentTotalValue2() => SubPlayerData_Ability.Get_Value2(GetType(), Category);
}
