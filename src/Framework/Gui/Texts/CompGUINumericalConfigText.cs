/*
 * Writes config values into a label, each multiplied by its own factor. Their order in
 * configParamArray decides the placeholder: the first entry becomes {0}. This happens by itself on
 * the first frame; later changes to the fields need another Apply.
 */
namespace ROzuredura;

/// <summary>Tells the player a number that the rules use.</summary>
public sealed class CompGUINumericalConfigText : Component
{
    public Text? text;
    public LocalizedFormatter formatter = new();
    public ConfigParam[] configParamArray = [];

    /// <summary>
    /// A stored 0.15 with a multiply of 100 reaches the format as 15.
    /// </summary>
    public readonly record struct ConfigParam(string configId, float multiply = 1);

    protected override void WhenFirstFrame() => Apply();

    public void Apply() =>
        text?.text = formatter.LocalizedFormat([.. configParamArray.Select(static param => (object)(Get_Value(param.configId) * param.multiply))]);

    private static float Get_Value(string p_ConfigId)
    {
        SubTableItem_Config? row = JTableManager.RootTable?.SubTable_Config?.Get_Item(p_ConfigId);
        switch (row?.type)
        {
            case SubTable_Config.ConfigType.Int: return row.iV;
            case SubTable_Config.ConfigType.Float: return (float)row.fV;
            // Missing tables, an unknown id and a type that is no number all end here, and the
            // label is still written, with 0 in that place.
            default:
                RulesLog.Error("ConfigType이 숫자 형식 이어야 합니다.");
                return 0;
        }
    }
}
