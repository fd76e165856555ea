namespace ROzuredura;

/// <summary>Hands the line's first stage to the views beside it.</summary>
public sealed class CompGUIViewEvolSetMajorChar : CompGUIView<DataEvolutionSet>
{
    protected override void Show(DataEvolutionSet p_Data) => Node.Set(p_Data.majorDataCharacter);
}

public sealed class CompGUIViewEvolSetBestChar : CompGUIView<DataEvolutionSet>
{
    public Node? charGo;

    protected override void Show(DataEvolutionSet p_Data)
    {
        if (p_Data.Get_BestDataCharacter() is { } best) charGo?.Set(best);
    }
}

public sealed class CompGUIViewEvolSetMaster : CompGUIView<DataEvolutionSet>
{
    public Node? masterEvolSetGo;

    protected override void Show(DataEvolutionSet p_Data)
    {
        if (p_Data.Master is { } master) masterEvolSetGo?.Set(master);
    }
}

/// <summary>What the line gives all dragons at present, or would give with its first stage.</summary>
public sealed class CompGUIViewEvolSetCurrentHoldEffect : CompGUIView<DataEvolutionSet>
{
    public Node[] targetArray = [];

    protected override void Show(DataEvolutionSet p_Data)
    {
        if ((p_Data.Get_CurrentEnabledDataHoldEffect() ?? p_Data.Get_FirstDataHoldEffect()) is not { } holdEffect) return;
        foreach (Node target in targetArray) target.Set(holdEffect);
    }
}
