/*
 * Writes the player's action log into one text, 100 entries a page. The two buttons change the
 * page number through Turn_To, which draws anew, and Refresh corrects the number before it reads
 * the list.
 */
using System.Globalization;
using System.Text;

namespace ROzuredura;

/// <summary>What the player did in the last days, newest first, in pages.</summary>
public sealed class CompGUIViewActionLog : CompGUIView
{
    private const int LinePerPage = 100;

    public required Text logText, pageText;
    public required Button prevButton, nextButton;

    private int _currentPage = 1;

    protected override void WhenCreated()
    {
        prevButton.onClick.Add(() => Turn_To(Math.Max(_currentPage - 1, 1)));
        nextButton.onClick.Add(() => Turn_To(_currentPage + 1));
    }

    /// <summary>
    /// The newest entry is last in the list, so it is read backwards. With 250 entries page 3
    /// starts at index 249 - 200 = 49 and runs down to 0; page 4 falls back to 3, since 250 &lt;
    /// 300.
    /// </summary>
    public override void Refresh()
    {
        PlayerData player = JPlayerDataManager.MyPlayerData;
        List<ActionLogInfo> logs = player.SubPlayerData_Action.actionLogInfo_List;
        while (logs.Count < (_currentPage - 1) * LinePerPage) _currentPage--;

        var lines = new StringBuilder();
        int newest = logs.Count - 1 - (_currentPage - 1) * LinePerPage;
        for (int i = newest; i >= 0 && i > newest - LinePerPage; i--)
            lines.AppendLine(SubPlayerData_Action.Get_ActionLogString(player.table, logs[i], player.createdServerUtcOffsetMin));
        logText.text = lines.ToString();
        pageText.text = _currentPage.ToString(CultureInfo.InvariantCulture);
    }

    private void Turn_To(int p_Page)
    {
        _currentPage = p_Page;
        Refresh();
    }
}
