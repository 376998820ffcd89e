namespace Brondelix.Content;

/// A lever that shows heroes the button to pull it. Its arm leans to the right until it is activated.
public sealed class Lever
{
    const float JointHeight = 1.5f, Lean = 34;          // units from the floor to its joint; degrees

    /// Pulses at each pull.
    public SwitchCondition Pulled { get; }
    public ClipActivable Arm { get; }

    /// `x` and `floor` are level coordinates, as in `LevelPart`. After a pull, further pulls do nothing for `rests` seconds.
    public Lever(float x, float floor, float rests = 0.6f)
    {
        var lever = Template("Lever").Child("Arm", o => o.At(0, JointHeight, 0.42f).Turned(-Lean).Drawn("glasshouse/things/lever-arm"))
            .Child("Foot", o => o.At(0, 0, 0.4f).Drawn("glasshouse/things/lever"));
        Arm = LevelPart.Put(lever, x, floor).WithOnOffClips(
            new ObjectClip("On", 0.4f).Turn("Arm", (0, -Lean), (0.14f, Lean + 8), (0.26f, Lean - 4), (0.4f, Lean)), "Drawer_Stop",
            new ObjectClip("Off", 0.4f).Turn("Arm", (0, Lean), (0.14f, -Lean - 8), (0.26f, 4 - Lean), (0.4f, -Lean)), "Drawer_Stop");
        Pulled = LevelPart.Zone("Lever", x, floor + 3, 9, 6).Child("Glyph", o => o.At(0, 8, -1)).Add<InputSwitchCondition>(c =>
        {
            (c.actionNeeded, c.collisionOptions, c.onlyActivateFirstTime, c.globalCooldown) = (ActionId.Grab, CollisionOptions.Heroes, false, rests);
            (c.UIButtonHolder, c.glyphSize) = (c.Transform.Find("Glyph"), 2.6f);
        });
    }
}
