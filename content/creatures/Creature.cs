namespace Brondelix.Content.Puppets;

/// One of the garden's troublemakers, with any number of legs. Rules read its pose and move everything that hangs on its body.
public abstract partial class Creature(string kind) : Puppet("creatures/" + kind)
{
    protected const float WingBeatsPerSecond = 11.25f; // wing beats a second, with four frames each
    protected const string Dizzy = "dizzy", Snore = "snore", Alarm = "alarm";

    static readonly Fabric feeler = new(Stiffness: 26, Weight: 0.1f, Air: 3, Flutter: 40);

    /// The word by which its drawings and its voice are found, such as "caller".
    public readonly string Kind = kind;

    /// Whether the creature always flies: it never falls or lands.
    public virtual bool Flies => false;

    Joint[] headSigns;
    Vector2 headTop;
    float signHeight;

    /// A feeler that lags behind the head. The line runs from its root to its tip.
    protected void AddFeeler(Part part, params Vector2[] line)
    {
        foreach (var bone in LetDangle(part, feeler, line).Bones) bone.KeepsScale = false;
    }

    /// Adds the signs above the creature's head: daisies, snores and alarms. They appear `above` drawing units over `crown`, a point in the drawing of the head.
    protected void PlaceSigns(Vector2 crown, float above)
    {
        headSigns = [.. Enumerable.Range(1, 3).Select(i => Add($"sign-{i}", Find(WholeFigureBone), default))];
        foreach (var sign in headSigns) AddChangingPart(sign.Name, sign, default, 90, Dizzy, Snore, Alarm);
        (this.headTop, this.signHeight) = (Head.PlaceAtRest + new Vector2(crown.X - Head.Origin.X, Head.Origin.Y - crown.Y), above);
    }

    protected override void AdjustAfterSpin(Pose pose)
    {
        if (headSigns == null) throw new ContentException($"{Name} has no place for the signs above its head: call PlaceSigns at the end of its constructor");
        var over = Head.Point(headTop) + new Vector2(0, signHeight);
        for (int i = 0; i < headSigns.Length; i++)
        {
            var (place, size, turn) = pose.Sign switch
            {
                Dizzy => Circling((pose.RoundsMade(1.3f) + i / 3f) * MathF.Tau),
                Snore => Rising((pose.RoundsMade(0.4f) + (i + 0.5f) / 3) % 1),
                _ => (new Vector2(0, -30), 1.1f + 0.08f * pose.Wave(7), 6 * pose.Wave(7, 0.25f)),
            };
            (headSigns[i].Spot, headSigns[i].Scale, headSigns[i].Turn) = pose.Sign == null ? (default, Vector2.One, 0) : (over + place, new Vector2(size), turn);
        }
    }

    static (Vector2, float, float) Circling(float angle) =>
        (new(110 * MathF.Cos(angle), 24 * MathF.Sin(angle) - 20), 0.72f - 0.16f * MathF.Sin(angle), angle * Angles.ToDegrees);

    static (Vector2, float, float) Rising(float share) =>
        (new(40 + 110 * share + 16 * MathF.Sin(share * 9), 230 * share - 60), 0.05f + MathF.Min(0.4f + share, 6 * MathF.Min(share, 1 - share)),
            20 - 40 * share);

    public override string DrawingOf(Part part, Pose pose)
    {
        int sign = Array.IndexOf(headSigns, part.Bone);
        return sign < 0 ? base.DrawingOf(part, pose) : sign > 0 && pose.Sign == Alarm ? null : pose.Sign;
    }
}
