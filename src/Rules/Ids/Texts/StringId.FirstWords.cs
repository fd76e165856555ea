namespace ROzuredura;

// What a thing is for, said where it is first met.
public static partial class StringId
{
    public const string Str_FirstWord_Comeback = nameof(Str_FirstWord_Comeback);
    public const string Str_FirstWord_Dreams = nameof(Str_FirstWord_Dreams);
    public const string Str_FirstWord_Gauge = nameof(Str_FirstWord_Gauge);
    public const string Str_FirstWord_Ghost = nameof(Str_FirstWord_Ghost);
    public const string Str_FirstWord_Ironcrowns = nameof(Str_FirstWord_Ironcrowns);
    public const string Str_FirstWord_Recapture = nameof(Str_FirstWord_Recapture);
}
