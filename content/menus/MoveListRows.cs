using static ChangeImgDependingOnDevice;
using static InputVisual.GlyphEntry;

namespace Brondelix.Content;

/// Lists what the buttons do, for players who want to read it again.
static class MoveListRows
{
    const float GlyphX = 94, GlyphSize = 46;

    /// `Stick` is up or down if the move needs the stick as well.
    record Move(int Action, string Term, GlyphType Stick = GlyphType.Normal);

    static readonly Move[] basicMoves =
    [
        new(ActionId.Move_Horizontal, "Moves/Run"), new(ActionId.Jump, "Moves/Jump"), new(ActionId.Attack, "Moves/Attack"),
        new(ActionId.Heavy_Attack, "Moves/HeavyAttack"),
        new(ActionId.DashButton, "Moves/Dash"), new(ActionId.Grab, "Moves/Grab"), new(ActionId.PowerUp, "Moves/Power"),
        new(ActionId.Change_Player, "Moves/ChangeHero"),
    ];

    static readonly Move[] gettingAbout =
    [
        new(ActionId.Move_Horizontal, "Hints/Run"), new(ActionId.Jump, "Hints/Jump"), new(ActionId.Jump, "Hints/Glide"), new(ActionId.Jump, "Hints/WallJump"),
        new(ActionId.Jump, "Hints/Drop", GlyphType.Negative), new(ActionId.DashButton, "Hints/Dash"), new(ActionId.Change_Player, "Hints/ChangeHero"),
    ];

    static readonly Move[] fighting =
    [
        new(ActionId.Attack, "Hints/Strike"), new(ActionId.Attack, "Hints/StrikeUp", GlyphType.Positive),
        new(ActionId.Attack, "Hints/Crush", GlyphType.Negative),
        new(ActionId.Heavy_Attack, "Moves/HeavyAttack"), new(ActionId.Heavy_Attack, "Hints/HeldBlow"), new(ActionId.Grab, "Hints/Grab"),
        new(ActionId.PowerUp, "Moves/Power"), new(ActionId.Controlled_Action, "Keys/Tool"),
    ];

    /// A word for each button, one under the other.
    public static SceneObject AddBasicMoves(SceneObject o)
    {
        o.Put(0, 0, 400, 430);
        foreach (var (i, move) in basicMoves.Index()) Fill(o.Part(move.Term).Put(0, 188 - i * 52, 400, 50), move, 28);
        return o;
    }

    /// Lists all moves, because hints explain each of them only once.
    public static void All(SceneObject sheet)
    {
        foreach (var (x, moves) in new[] { (-230f, gettingAbout), (230, fighting) })
            foreach (var (i, move) in moves.Index()) Fill(sheet.Part(move.Term).Put(x, 190 - i * 55, 450, 53).Stretched("menu/row"), move, 24);
    }

    static void Fill(SceneObject row, Move move, float letters)
    {
        if (move.Action == ActionId.Move_Horizontal)
        {
            AxisGlyphs(row, GlyphX, GlyphSize);
            AxisGlyph(row, GlyphX - 0.5f * GlyphSize, GlyphSize, GlyphType.Negative, DisplayType.Touch);
            AxisGlyph(row, GlyphX + 0.5f * GlyphSize, GlyphSize, GlyphType.Positive, DisplayType.Touch);
        }
        else AddGlyphs(row.Part("Glyphs").Put(GlyphX, -1, 0, 0, from: 0).With<Row>(r => r.gap = 3), move);
        row.Part("Name").Inset(189, 3, 9, 3).Words(move.Term, letters, side: TextAlignment.Left);
    }

    static void AddGlyphs(SceneObject glyphs, Move move)
    {
        if (move.Stick != GlyphType.Normal)
        {
            AxisGlyph(glyphs.Part("Stick").Put(0, 0, GlyphSize, GlyphSize), ActionId.Move_Vertical, move.Stick);
            glyphs.Part("And").Put(0, 0, 12, GlyphSize).Words(null, 26).Get<Text>().text = "+";
        }
        glyphs.Part("Glyph").Put(0, 0, GlyphSize, GlyphSize).Glyph(move.Action).Tuned<ChangeImgDependingOnDevice>(g => g.showsTouchButton = true);
    }

    /// The control for running left and right: one stick, or two keys.
    public static void AxisGlyphs(SceneObject row, float middle, float size)
    {
        foreach (var (x, way, device) in new[]
        {
            (0, GlyphType.Normal, DisplayType.Joystick), (-0.67f, GlyphType.Negative, DisplayType.Keyboard),
            (0.67f, GlyphType.Positive, DisplayType.Keyboard),
        }) AxisGlyph(row, middle + x * size, size, way, device);
    }

    static void AxisGlyph(SceneObject row, float x, float size, GlyphType way, DisplayType device) =>
        AxisGlyph(row.Part("Glyph").Put(x, -1, size, size, from: 0), ActionId.Move_Horizontal, way).controllerDisplayType = device;

    static ChangeImgDependingOnDevice AxisGlyph(SceneObject o, int axis, GlyphType way) =>
        o.Glyph(axis, isAxis: true).Tuned<ChangeImgDependingOnDevice>(g => g.glyphType = way).Get<ChangeImgDependingOnDevice>();
}
