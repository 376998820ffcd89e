namespace Brondelix.Content.Puppets;

/// The Centipede's other end. The drawing lies along the ground with its tip at the left, but is shown mirrored, so that the tip points along the object's x axis.
/// In a pose, `X` slides it back and forth, `Tool` curls its tip, `Billow` makes waves in it, and `Open` opens its hooks.
public partial class CentipedeTail : Centipede
{
    const int ShellsBehindRoot = 15, ShellsBeforeRoot = 12; // shells on either side of its root

    public const float Size = 40;                        // units from its root to its hooks

    readonly Joint tip;

    public CentipedeTail()
    {
        AddInvisibleBody(height: 0);
        for (int i = 0; i < ShellsBehindRoot + ShellsBeforeRoot; i++) Add(i % 7 == 3 ? "segment-plaster" : "segment", hasLegs: i >= ShellsBehindRoot && i % 2 == 0, hasHedge: i % 2 == 1);
        tip = Add("tip", Find(WholeFigureBone), default, CutoutOf("tail").Pivot);
        AddRule(Wave);
        AddPart("tail", tip, tip.Origin, 0, 21);
        Hinge("hedge-cone", tip, new(171, 36), 20.5f, pose => 0.6f * pose.Tail, "hedge-last");
        Hinge("ribbon", tip, new(231, 42), 30, pose => 8 * pose.Wave(1.1f) + pose.Tail);
        var far = AddHook("hook-far", "hook-far", new(35, 210), -1, 22);
        AddHook("hook", "hook", new(35, 140), 1, 29);
        AddHook("hook", "hook-front", new(35, 140), 1, 29);
        Part("hook-front").IsDetachable = true;          // makes this hook a sprite of its own, which is shown in front of the hero whom it holds
        MarkBone("SpawnFX", tip, new(20, 175));
        Head = Add("head", tip, new(100, 150));          // above this point, signs show when he is dizzy, asleep or about to strike
        Face = Add("face", Head, default);
        AddRule(_ => Head.Follow());
        PlaceSigns(crown: default, above: 230);
    }

    Joint AddHook(string drawing, string name, Vector2 at, int side, float order)
    {
        var hook = Hinge(drawing, tip, at, order, pose => side * (-16 - 44 * pose.Open), name);
        AddRule(_ => hook.Scale = new(1, side));
        return hook;
    }

    // Bends the body in a wave that runs to the tip: each shell follows a little later than the one before.
    void Wave(Pose pose)
    {
        var at = Hips.Spot + new Vector2(ShellsBehindRoot * LinkLength, 0);
        for (int i = 0; i <= shells.Count; i++)
        {
            var joint = i < shells.Count ? shells[i].Joint : tip;
            float far = MathF.Max(0, i - ShellsBehindRoot) / (float)ShellsBeforeRoot;
            joint.Turn = (2 + 16 * pose.Billow) * pose.Wave(0.8f, i * 0.11f) * MathF.Max(0.25f, far) + pose.Tool * far * far;
            joint.Spot = at;
            at -= LinkLength * Angles.ToDirection(joint.Turn);
        }
    }

    public override float SpaceNeeded => 7000;
    public override float Height => 340;
    public override string[] AttachmentBones => ["hook-front", "SpawnFX", "hips"];

    public override Springiness Springiness { get; } = new(Body: new(2.4f, 0.5f), Head: new(2.6f, 0.45f), Arms: new(3), Hands: new(2.2f, 0.35f), Tool: new(4.5f, 0.5f));
}
