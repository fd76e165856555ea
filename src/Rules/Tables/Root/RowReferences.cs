using System.Collections;

namespace ROzuredura;

internal static class RowReferences
{
    internal static void Check(SubTable p_SubTable, IDictionary p_Rows) => throw new NotImplementedException();
}
