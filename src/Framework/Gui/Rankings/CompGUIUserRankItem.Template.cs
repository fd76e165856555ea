/*
 * Builds the two ways to show a player: Row, a line in a list, and Card, a panel about him alone.
 * Both create the component first and let the Kit helpers put labels, images and groups into its
 * fields. Fields for which a template has no place stay null, and the component's Refresh passes
 * over them. Counts adds the figures that depend on the RankingKind, and Face makes the dragon
 * icons that Refresh_Dragons fills.
 */
namespace ROzuredura;

/// <summary>What a ranking counts.</summary>
public enum RankingKind { Stage, Deal, Points, NewcomerPoints }

public sealed partial class CompGUIUserRankItem
{
    private const float FaceSize = 36;

    private static readonly TextStyle _name = Kit.LabelStyle with { Size = 22, AlignX = 0, Wraps = false, SmallestSize = 13 };
    /// <summary>
    /// Static fields are initialised in the order in which they are written, so this has to stay
    /// below _name, on which it builds.
    /// </summary>
    private static readonly TextStyle _note = _name with { Size = 16, SmallestSize = 11, Color = Color.Of(0xB8AEE0) };

    /// <summary>One line of a list. The player's own is golden. A touch may lead to his card. On a panel teams stand in two ranks.</summary>
    internal static Node Row(RankingKind p_Kind, Action<CompGUIUserRankItem>? p_OnClicked = null, bool p_IsNarrow = false)
    {
        (int columns, float faceSize) = p_IsNarrow ? (3, 26) : (6, FaceSize);
        // Each face counts with its gap of 2: 6 * (36 + 2) = 228 on a wide row, 3 * (26 + 2) = 84
        // on a narrow one. There six dragons make two ranks, and 26 + 2 + 26 is just the 54 of the
        // Team node's height.
        float teamWidth = columns * (faceSize + 2);
        var row = new CompGUIUserRankItem();
        // Both states are built on this one image, so applying either takes the place of the
        // other.
        var back = new Image { spriteName = "Panel_RowDark" };
        (row.myState, row.othersState) = (Kit.Looks(back, "Button_Gold"), Kit.Looks(back, "Panel_RowDark"));
        Node emblem = GuildEmblemTemplate.Create(0, 0, 22, out row.guildEmblem);
        // The parts share the width from the right: Counts takes 124 after a margin of 16 and so
        // ends at 140, Team begins at 146, and Who stops at teamWidth + 146, which is 374 on a
        // wide row. Whoever widens one of them has to move the others.
        Node node = new("Row", RectShape.Of(0, 62))
        {
            back, row,
            Kit.Label("Rank", RectShape.At(0, 0.5f, 16, 2, 74, 50), out row.rankText, Kit.TitleStyle with { Size = 28, SmallestSize = 15 }),
            new Node("Who", RectShape.Fill(96, 3, teamWidth + 146, 7))
            {
                new VerticalList { align = Align.Left, fillsAcross = true }, Kit.Label("Name", RectShape.Of(0, 28), out row.levelAndNameText, _name),
                (row.guildGo = new Node("Guild", RectShape.Of(0, 22))
                {
                    emblem, Kit.Label("Name", RectShape.Fill(28, 0, 0, 0), out row.guildNameText, _note),
                }),
            },
            new Node("Team", RectShape.At(1, 0.5f, -146, 2, teamWidth, 54))
            {
                new GridList { cellSize = new(faceSize), columns = columns, spacing = new(2), align = Align.Right },
                (row.charGroup = new CompElementGroup { template = () => Face(faceSize) }),
            },
        };
        // The handler gets the component and not a record, so it reads whatever player the row
        // shows at the time of the touch. Without a handler there is no Button at all.
        if (p_OnClicked != null) node.Add(new Button { onClick = { () => p_OnClicked(row) } });
        return node.With(Counts(row, p_Kind));
    }

    /// <summary>Who somebody is: his goddess in what she wears, his guild, and the dragons that fight for him.</summary>
    internal static Node Card(string p_Name, out CompGUIUserRankItem o_Card)
    {
        CompGUIUserRankItem card = o_Card = new();
        // A line has room for six: 6 * 92 + 5 * 7 = 587 of 592.
        var dragons = new Node("Dragons", RectShape.Of(592, 92))
        {
            new GridList { cellSize = new(92), spacing = new(7), align = Align.Center, alignsLastRow = true, fitsContent = true },
            (card.charGroup = new CompElementGroup { template = static () => Face(92) }),
        };
        // The emblem goes inside the guild node and is hidden with it. That node is 250 wide
        // beside the player's 330, together 580, which is the stage's 592 less 6 on either side.
        Node emblem = GuildEmblemTemplate.Create(61, -26, 128, out card.guildEmblem);
        // Whoever has no guild stands in the middle.
        Node stage = new("Stage", RectShape.Of(592, 372))
        {
            new Image { spriteName = "Panel_Navy" },
            new Node("Light", RectShape.Fill(6))
            {
                new UiClip(), new HorizontalList { align = Align.Center },
                new Node("Player", RectShape.Of(330, 360))
                {
                    Kit.Rays(RectShape.Of(760, 760)), Kit.Panel("Shadow", RectShape.At(0.5f, 0, 0, 16, 200, 40), "Shadow_Round"),
                    Kit.Figure("Goddess", RectShape.At(0.5f, 0, 0, 2, 360, 360), out card.goddessShow3DPrefab, 0.68f, 18),
                },
                (card.guildGo = new Node("Guild", RectShape.Of(250, 330))
                {
                    emblem, Kit.Label("Name", RectShape.Band(0, 122, 40), out card.guildNameText, Kit.TitleStyle with { Size = 28, SmallestSize = 14 }),
                    Kit.Label("Contribution", RectShape.Band(0, 88, 32), out card.guildContributionLevelText,
                        Kit.LabelStyle with { Size = 20, Wraps = false, Color = Color.Of(0xFFE9A0) }),
                }),
            },
            Kit.Picture("Grade", RectShape.At(0, 1, 18, -18, 84, 84), out card.challengeGradeImage),
        };
        // The text that Kit.Pop hands out becomes levelAndNameText, so Refresh writes level and
        // name there.
        return Kit.Pop(p_Name, out card.levelAndNameText, stage, dragons).With(card);
    }

    /// <summary>
    /// Creates only the labels of the given kind and leaves the row's other count fields null. A
    /// value that is none of the named kinds gets the times in first place and the days since
    /// graduation.
    /// </summary>
    private static Node Counts(CompGUIUserRankItem p_Row, RankingKind p_Kind)
    {
        TextStyle count = _name with { AlignX = 1, Color = Color.Of(0xFFF3C0) }, note = _note with { AlignX = 1 };
        // Of the 50 in height, the upper line keeps 26 and the lower 22, with 2 between them.
        RectShape whole = RectShape.Fill(), above = RectShape.Fill(0, 0, 0, 24), below = RectShape.Fill(0, 28, 0, 0);
        return new Node("Counts", RectShape.At(1, 0.5f, -16, 2, 124, 50)).With(p_Kind switch
        {
            RankingKind.Stage =>
            [
                Kit.Label("Stage", above, out p_Row.bestStageText, count), Kit.Label("Time", below, out p_Row.bestRecordTimeText, note),
            ],
            RankingKind.Deal => [Kit.Label("Damage", whole, out p_Row.bestDealText, count)],
            RankingKind.Points => [Kit.Label("Points", whole, out p_Row.dailySeasonWinPointText, count)],
            RankingKind.NewcomerPoints =>
            [
                Kit.Label("Points", above, out p_Row.dailySeasonWinPointText, count), Kit.Label("League", below, out p_Row.leagueAndGroupText, note),
            ],
            _ =>
            (Node[])[
                Kit.Label("Times", above, out p_Row.top1CountText, count), Kit.Label("Since", below, out p_Row.daysAfterGraduationText, note),
            ],
        });
    }

    /// <summary>
    /// The icon starts without a dragon. Refresh_Dragons looks for the CompGUICharIcon on the
    /// element itself, so the template must return a node that carries it.
    /// </summary>
    private static Node Face(float p_Size) => Kit.Portrait("Dragon", RectShape.Of(p_Size, p_Size), new CompGUICharIcon());
}
