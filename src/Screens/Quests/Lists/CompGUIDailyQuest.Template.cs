/*
 * Builds the daily quest window, a ticket with the time left above a list of paper notes. The
 * ticket node goes both into the panel and to the owner, which gives it its asset when enabled.
 */
namespace ROzuredura;

public sealed partial class CompGUIDailyQuest
{
    private static readonly string[] _notes = ["Paper", "Paper_Blue", "Paper_Rose"];

    /// <summary>Notes on a cork board.</summary>
    [Template("GUI/Prefab/GUIDailyQuest_Prefab")]
    private static Node Template()
    {
        Node ticket = Ticket();
        var owner = new CompGUIDailyQuest { dailyQuestTicket = ticket };
        return Kit.PopPanelOn(
            "Cork", "GUIDailyQuest", Str_UI_MainMenu_DailyQuest, Kit.Guest("dragon_common_03", "idle"), ticket,
            QuestRow.List(QuestType.DailyQuest, 760, count => Note(owner, count))).With(owner);
    }

    private static Node Ticket()
    {
        Text left = new() { style = Kit.SignStyle, fitsWidth = true };
        // One instance serves twice, as a component of the ticket and as an entry of the
        // refresher's view_Array; a second instance there would leave this one without its
        // refresh.
        var time = new CompGUIViewAssetOnTimeRemainTimeUntilCharging { remainedTimeText = left };
        return new("Ticket", RectShape.Of(592, 36))
        {
            time, new CompGUIViewRefresher { view_Array = [time] }, new HorizontalList { spacing = 10, align = Align.Center },
            Kit.Icon("Clock", RectShape.Of(32, 32), "icon/stopwatch/Silver"), new Node("Time", RectShape.Of(0, 34)) { left },
        };
    }

    /// <summary>
    /// The count of rows picks the paper in turn: with three papers, a count of 4 gives 4 % 3 = 1,
    /// Paper_Blue. The reward stays where QuestRow puts it, hence the discard.
    /// </summary>
    private static Node Note(CompGUIDailyQuest p_Owner, int p_Count)
    {
        Node pin = Kit.Icon("Pin", RectShape.At(0, 1, 8, 8, 30, 36), "Pin");
        return QuestRow.Create(p_Owner, _notes[p_Count % _notes.Length], Kit.Ink, 178, out _, pin);
    }
}
