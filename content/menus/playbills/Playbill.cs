namespace Brondelix.Content;

/// One of the Lamp Moth's posters: its drawing, its words, and the damage that weather did to both. It is 400 units wide and 560 high.
public sealed record Playbill(string Name, int WeatheringPicture, Playbill.Line[] Lines)
{
    const string Crimson = "#c23a4c", Cream = "#fbeecb", Night = "#33203f", Gold = "#f8dc8c", Amber = "#f3b840", Plum = "#6b3d70";
    const float BillWidth = 400, BillHeight = 560;

    /// `Y` is the middle of the line, from the playbill's upper edge. Longer translations shrink to the width.
    public sealed record Line(float Y, float Size, string Color, float Width = 300, string Outline = null, float X = BillWidth / 2, float Angle = 0);

    /// All playbills in the order of the levels, two for each level. The last one is a letter.
    /// If `WeatheringPicture` is negative, the picture that shows the damage by weather is mirrored.
    public static readonly Playbill[] All =
    [
        new("first-night", 2, [new(72, 50, Crimson, Width: 300, Outline: Cream), new(497, 32, Cream, Width: 310)]),
        new("bring-a-friend", 3, [new(483, 44, Cream, Width: 300)]),
        new("orchestra", 4, [new(70, 48, Night, Width: 300, Outline: Cream), new(496, 42, Crimson, Width: 310, Outline: Cream)]),
        new("sleeves", 5, [new(282, 44, Crimson, Width: 150)]),
        new("volunteer", -1, [new(74, 44, Night, Width: 306, Outline: Cream), new(486, 40, Crimson, Width: 312, Outline: Cream)]),
        new("soup", -2, [new(472, 44, Gold, Width: 300)]),
        new("doorkeeper", -3, [new(448, 37, Cream, Width: 310), new(490, 40, Gold, Width: 300)]),
        new("standing-room", -4, [new(440, 50, Cream, Width: 300, Outline: Night)]),
        new("popular-demand", -5, [new(92, 44, Cream, Width: 306, Outline: Night)]),
        new("the-only-one", 1, [new(488, 40, Crimson, Width: 310)]),
        new("five-stars", 2, [new(462, 52, Gold, Width: 300), new(504, 28, Cream, Width: 300)]),
        new("too-great", 3, [new(478, 46, Cream, Width: 308)]),
        new("flying", 4, [new(478, 40, Cream, Width: 312, Outline: Night)]),
        new("he-sings", 5, [new(478, 42, Gold, Width: 306)]),
        new("no-draughts", -1, [new(458, 48, Cream, Width: 308), new(501, 34, Gold, Width: 312)]),
        new("throw-roses", -2, [new(474, 44, Gold, Width: 300)]),
        new("not-invited", -3, [new(462, 48, Cream, Width: 306, Outline: Night)]),
        new("sold-out", -4, [new(82, 54, Crimson, Width: 300, Outline: Cream), new(494, 34, Cream)]),
        new("upside-down", -5, [new(450, 44, Crimson, Width: 320, Angle: 5)]),
        new("boo", 1, [new(500, 38, Cream, Width: 312, Outline: Night)]),
        new("night-light", 2, [new(462, 40, Crimson, Width: 236, Outline: Cream, X: 160)]),
        new("sulking", 3, [new(284, 42, Crimson, Width: 212, Angle: 4)]),
        new("only-lamps", 4, [new(474, 46, Gold, Width: 300)]),
        new("large-sack", 5, [new(450, 32, Cream), new(492, 36, Amber, Width: 316)]),
        new("last-chance", -1, [new(478, 42, Gold, Width: 308)]),
        new("look-away", -2, [new(474, 44, Cream, Width: 308, Outline: Night)]),
        new("one-night-only", -3, [new(452, 42, Cream, Width: 306, Outline: Night), new(498, 40, Amber, Outline: Night)]),
        new("tonight", -4, [new(476, 46, Cream, Width: 312, Outline: Night)]),
        new("thank-you", -5, [new(72, 56, Plum, Width: 270, X: 180, Angle: 4), new(514, 50, Crimson, Width: 270, X: 186, Angle: 2)]),
    ];

    [KeepOnReset] static readonly Dictionary<string, SceneObject> templates = new();

    public SceneObject Template => templates.TryGetValue(Name, out var made) ? made : templates[Name] = Make();

    SceneObject Make()
    {
        var bill = SceneBuilding.Template(Name).Put(0, 0, BillWidth, BillHeight);
        bill.Part("Picture").Picture("playbills/" + Name);
        foreach (var (i, line) in Lines.Index())
        {
            string term = $"Playbills/{Name}/{i + 1}";
            var text = bill.Part(term).Put(line.X, -line.Y, line.Width, line.Size * LineCountOf(term) * 1.05f + 8, 0, 1).Turned(line.Angle)
                .Words(term, line.Size, Color.Hex(line.Color)).Get<Text>();
            (text.lineHeight, text.outlineWidth) = (0.95f, line.Outline is null ? 0 : 0.1f);
            if (line.Outline is not null) text.outlineColor = Color.Hex(line.Outline);
        }
        bill.Part("Wear").Picture("playbills/wear-" + Math.Abs(WeatheringPicture)).Scaled(Math.Sign(WeatheringPicture), 1);
        return bill;
    }

    static int LineCountOf(string term) => Glossary.All().First(each => each.term == term).texts.Max(text => text.Split('\n').Length);
}
