/*
 * Builds the window for the HUD once and hands its parts to a `TimeBoardWindow`, which keeps them
 * in its own fields. `AddTo` makes the frame, then calls `Line` for the places 0 to 7 to get the
 * rows. Cancel, a press outside and the Back button all end in `Close` of that same component.
 */
namespace Brondelix.Content;

/// The best times of a level, shown over the screen that asked for them.
static class LeaderboardSheet
{
    /// <summary>
    /// Row 7 ends 402 units below the sheet's upper edge, which leaves 138 above the lower one, and
    /// the Back button reaches up to 87. One more row would fit, two wouldn't.
    /// </summary>
    const int LineCount = 8;
    const float RowHeight = 42, Width = 640;

    public static void AddTo(SceneObject hud)
    {
        // The component sits on the outer part, because only the window inside it is switched off.
        var board = hud.Part("Board").Add<TimeBoardWindow>();
        var window = board.window = board.Object.Part("Window")
            .With<Modal>(m => (m.closesOnCancel, m.closesOnPressOutside, m.onDismissed) = (true, true, [new(board, nameof(board.Close))])).Off();
        window.Part("Veil").With<CanvasGroup>().Plays(MenuMotions.Dim).Veil(0.7f);
        var sheet = window.Part("Sheet").Put(0, -10, Width, 540).Falling().Paper();
        board.levelName = sheet.Part("Title").Put(0, 12, 480, 100, level: 1).Turned(-0.8f).Board("", 42).GetBelow<LocalizedText>(true);
        sheet.Part("Icon").Put(8, -8, 92, 92, from: 0, level: 1).Turned(-8).Picture("icons/board");
        board.lines = [.. Enumerable.Range(0, LineCount).Select(place => Line(sheet, place))];
        board.noTimesNotice = sheet.Part("Empty").Put(0, 10, Width - 160, 110).Words("Board/Empty", 30, Palette.Brown);
        sheet.TagButton("UI_MENU/Back", 230, 66).Put(0, 54, 230, 66, level: 0).WithoutPressSound().Calls(board, nameof(board.Close));
    }

    static TimeBoardWindow.Line Line(SceneObject sheet, int place)
    {
        var row = sheet.Part("Line").Put(0, -88 - place * RowHeight, Width - 90, RowHeight - 2, level: 1);
        var newest = row.Part("Newest").Stretched("menu/row-selected");
        var number = row.Part("Place").Put(34, 0, 44, 34, from: 0).Words(null, place == 0 ? 30 : 25, place == 0 ? Palette.Crimson : Palette.Brown).Get<Text>();
        return new() { row = row, newestMark = newest, place = number, time = Cell(116, 110, 29, Palette.Ink), date = Cell(290, 210, 22, Palette.Brown), player = Cell(472, 140, 22, Palette.Brown) };

        // `x` is the middle of the cell, counted from the row's left edge: the time covers 61 to
        // 171, the date 185 to 395.
        Text Cell(float x, float width, float size, Color color) => row.Part("Cell").Put(x, 0, width, 34, from: 0)
            .Words(null, size, color, TextAlignment.Left).Get<Text>();
    }
}
