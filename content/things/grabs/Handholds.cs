namespace Brondelix.Content;

/// Things that heroes hold on to. The origin of each is where the hand goes; the heroes' clips make the sound of the catch.
public static class Handholds
{
    const float RootLength = 22;                    // units

    /// The corner of a ledge that heroes climb to the right (1) or to the left (-1). Where ground leaves no room above it, nobody can catch hold of it.
    public static SceneObject Ledge(int side) => Template("Ledge")
        .Child("Room", o => o.At(1.5f * side, 3).With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(2, 3), true)))
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(2, 2), true))
        .With<CornerTriggerDisabler>(d => (d.layersToTest, d.zoneToTest) = (LayerMask.Of(Layers.Ground), d.Transform.Find("Room").Get<BoxCollider>()))
        .With<CornerTrigger>(c => (c.directionSign, c.cornerTriggerDisabler, c.soundEventOnPlayerGrab) = (side, c.Get<CornerTriggerDisabler>(), ""));

    /// A root to swing on. Its upper end, 22 units higher, belongs in a treetop.
    public static SceneObject Root() => SwingingHold("Root").Child("Art", o => o.At(0, 0, 0.1f).With<SpriteRenderer>(s => s.sprite = Drawings.Art("grabs/root")));

    /// A rope to swing on, for the theatre.
    public static SceneObject Rope()
    {
        const float piece = 4;                      // units: length of the drawing
        var rope = SwingingHold("SwingRope");
        for (float y = -3; y < RootLength; y += piece) rope.Child("Art", o => o.At(0, y, 0.1f).Turned(90).Scaled(1, 0.8f).Drawn("lamp/rope"));
        return rope;
    }

    static SceneObject SwingingHold(string name)
    {
        var root = Template(name)
            .With<RigidBody>(b =>
            {
                (b.Mass, b.GravityScale) = (1, 12);
                (b.Drag, b.Interpolated) = (0.45f, true);
            })
            .With<HingeJoint>(j => j.anchor = new(0, RootLength));
        return root.Child("Loop", loop => loop
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(2, 7), new(0, -1.5f), true))
            .With<CornerTrigger>(c =>
            {
                (c.isCliffHanger, c.canGrabFromAnySide) = (true, true);
                (c.flipPlayerToCornerDirection, c.canFlipDuringGrabState) = (false, true);
                (c.applyPlayerForceToRigidbody, c.canMoveDuringGrabCornerStateToApplyForces) = (root.Get<RigidBody>(), true);
                (c.forceToApplyRatio, c.forceDuringGrabCornerStateRatio, c.maxRigidbodyVelocity) = (42, 34, 45);
                (c.overrideNoStickOnWallAfterClimb, c.soundEventOnPlayerGrab) = (0.25f, "");
            }));
    }
}
