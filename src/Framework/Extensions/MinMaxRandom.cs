namespace ROzuredura;

/// <summary>A tuning value: fixed, or drawn anew each time it is read. What the server must repeat uses <see cref="RandomUtil"/>.</summary>
public struct MinMaxRandom
{
    public Mode mode;
    public float constant, min, max;

    public MinMaxRandom(float p_Constant) => (mode, constant, min, max) = (Mode.Constant, p_Constant, 0, 1);

    public MinMaxRandom(float p_Min, float p_Max) => (mode, constant, min, max) = (Mode.Random, 0, p_Min, p_Max);

    public enum Mode { Constant, Random }

    public readonly float Value => mode == Mode.Constant ? constant : float.Lerp(min, max, Stage.Current.Random.NextSingle());

    public readonly float AverageValue => mode == Mode.Constant ? constant : (min + max) / 2;
}
