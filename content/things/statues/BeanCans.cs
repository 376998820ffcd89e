using Tavik.Visual;
using static RaskoSpecificTrigger;

namespace Brondelix.Content;

/// A can of beans into which Rasko plants his pole. The pole shoots up and falls over as a bridge. The can stands on the ground, beside the gap.
public static class BeanCans
{
    const float StandDistance = 4.2f, LidHeight = 5.4f;                 // units: from the can's middle to where Rasko stands; from the ground to its lid
    const float CapLength = 7.5f;                                       // units: length of the pole's drawn foot, and of its tip
    const float TopOffset = 0.75f;                                      // units from the middle of the fallen pole up to its upper side, on which heroes walk
    const float BehindZ = 0.5f;                                         // units behind the heroes at which the lost half of a can snaps into place. There, the drawing of the whole can hides it
    const float RiseTime = 0.45f, LandingTime = 0.95f, WiltTime = 0.5f; // seconds until the pole stands; until it lies; to wilt

    /// A can whose pole becomes a bridge of `length` units. The bridge is level with the ground under the can.
    public static SceneObject Whole(float length = 60, FallingDirection side = FallingDirection.Right) => Can(length, side)
        .Child("Art", o => o.At(0, 0, 0.4f).Drawn("statues/bean-can")
            .Child("Face", face => face.At(0, 1.15f, -0.01f).Scaled(0.75f, 0.75f).WithFaceOf(CharacterSpecificTrigger.TriggerType.RaskoKing)))
        .WithAvailabilityClips<RaskoSpecificTrigger>(
            new ObjectClip("Full", 1.8f, true).Tint("Art/Face", (0, Color.White)).Turn("Art", (0, 0), (0.08f, 3), (0.2f, -3), (0.3f, 2), (0.4f, 0), (1.8f, 0)),
            new ObjectClip("Empty", 0.1f).Tint("Art/Face", (0, Heroes.Unlit)).Turn("Art", (0, 0)));

    /// A can of which one half is lost. That half lies `lost` away from the other, can be lifted and thrown, and snaps into its place.
    public static SceneObject Halves(Vector2 lost, float length = 60, FallingDirection side = FallingDirection.Right)
    {
        var can = Can(length, side).Child("Half", o => o.At(0, 0, 0.4f).Drawn("statues/can-half")).Child("Socket", o => o.At(0, Props.Radius + 0.8f, BehindZ))
            .Child("Ghost", o => o.At(0, 0, 0.42f).Scaled(-1, 1).Drawn("statues/can-half", Color.White.WithAlpha(0.28f)));
        can.Child("Whole", o => o.At(0, 0, 0.38f).Off().Drawn("statues/can-whole")
                .Child("Face", face => face.At(0, 3.5f, -0.01f).Scaled(0.7f, 0.7f).WithFaceOf(CharacterSpecificTrigger.TriggerType.RaskoKing)))
            .WithAvailabilityClips<RaskoSpecificTrigger>(
                new ObjectClip("Full", 0.5f).Switch("Whole", (0, true)).Tint("Whole/Face", (0, Color.White))
                    .Scale("Whole", (0, 1.25f, 0.8f), (0.12f, 0.9f, 1.2f), (0.3f, 1.05f, 0.96f), (0.5f, 1, 1)),
                new ObjectClip("Empty", 0.1f).Tint("Whole/Face", (0, Heroes.Unlit)));
        var trigger = can.Get<RaskoSpecificTrigger>();
        trigger.Enabled = false;
        var half = new SceneObject("LostHalf", can.Transform).At(lost.X, lost.Y + Props.Radius).LooseHalf();
        return can.With<RaskoGPE_TwoParts>(t =>
        {
            (t.snapPos, t.checkDist, t.toSnap, t.toEnable) = (can.Transform.Find("Socket"), can.Transform.Find("Socket"), half.Get<RigidBody>(), trigger);
            (t.toDisable, t.minDist, t.timeToSnap, t.soundOnSnap) =
                ([half.Get<Grabbable>(), half.Get<GrowsWhereItLay>(), half.Get<Collider>()], 5, 0.25f, "Can_Snap");
        });
    }

    // The origin is its middle, as with everything that is carried.
    // If a hero leaves it elsewhere, it vanishes after a while and appears again where it first lay.
    static SceneObject LooseHalf(this SceneObject o) => o.OnLayer(Layers.Projectile)
        .With<RigidBody>(b =>
        {
            b.GravityScale = 9;
            (b.Drag, b.AngularDrag, b.Frozen, b.Interpolated) = (0.1f, 16, Freeze.Rotation, true);
        })
        .With<BoxCollider>(c => (c.size, c.Material) = (new(1.8f, 4.5f), new() { Name = "Can", friction = 1.6f, bounce = 0.1f }))
        .With<Grabbable>(g => (g.myRigid, g.impulseForceRatio) = (g.Get<RigidBody>(), 0.38f))
        .With<GrowsWhereItLay>(g => (g.delay, g.witherFx, g.sound) = (12, FightEffects.Wither, "Can_Land"))
        .With<PlaySoundOnCollision>(p => (p.isCollision, p.collisionEnter, p.cooldown) = (true, [new() { soundName = "Can_Land", speed = 10 }], 0.12f))
        .Child("Art", o => o.At(0, -2.25f, -0.05f).Scaled(-1, 1).Drawn("statues/can-half"));

    static SceneObject Can(float length, FallingDirection side)
    {
        var can = Template("BeanCan").Serves<RaskoSpecificTrigger>(CharacterSpecificTrigger.TriggerType.RaskoKing, StandDistance, glyphAt: 10);
        Clip falls = Falling, wilts = Wilting;
        var pole = new SceneObject("Pole", can.Transform).Off().With<SoundOnEnable>(s => s.sound = "Bean_Grow")
            .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([falls, wilts], false));
        var stem = new SceneObject("Stem", pole.Transform);
        // the board stands upright at first, like the pole; once both have fallen, heroes walk on what was the board's left side
        stem.Child("Board", o => o.OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(0.8f, length), new(0.4f, 0)))
            .With<PlatformEffector>(p => (p.arc, p.rotationalOffset) = (150, 90)).With<GroundFXInfo>(g => g.type = "Wood")
            .With<SoundOnEnable>(s => s.sound = "Bean_Fall").Off());
        var drawn = new SceneObject("Drawn", stem.Transform).At(TopOffset, 0, -0.05f).Turned(90).With<PolyLine2D>(l => l.closed = false).With<MeshRenderer>()
            .With<MeshCreator_SnakeFreize>(snake => (snake.width, snake.endingMode, snake.uvScale) = (2.5f, true, 0.5f / CapLength))
            .With<MeshBuilderV3>(b =>
                b.meshBuilderGenericParameters.material = new("Sprite") { Name = "Pole", Texture = Drawings.Art("statues/bean-pole").texture });
        can.Tuned<RaskoSpecificTrigger>(t =>
        {
            (t.rkPlatform, t.rkPlatformFrieze, t.fallingAnim, t.disableAnim, t.timeBeforeDisable) = (pole, drawn, falls, wilts, WiltTime);
            (t.fallingDirection, t.platformLength, t.exteriorPointOffset, t.mediumPointOffset) = (side, length, 2, CapLength);
            t.ResizePlatform();
            if (side == FallingDirection.Left) t.InversePlatform();
        });
        return can;
    }

    // The pole shoots out of the can and falls over beside it. It becomes solid only when it has landed, so that it can't hit anybody as it falls.
    static ObjectClip Falling => new ObjectClip("Falls", LandingTime + 0.25f)
        .Scale("Stem", (0, 0.8f, 0.02f), (0.7f * RiseTime, 0.85f, 0.9f), (RiseTime, 1, 1.03f), (RiseTime + 0.08f, 1, 1))
        .Turn("Stem", (0, 0), (RiseTime + 0.05f, 3), (LandingTime, -90), (LandingTime + 0.09f, -88.4f), (LandingTime + 0.18f, -90))
        .Place("Stem", (0, 0, LidHeight - 1), (RiseTime + 0.05f, 0, LidHeight - 1), (LandingTime, 2, 0))
        .Switch("Stem/Board", (0, false), (LandingTime, true));

    static ObjectClip Wilting => new ObjectClip("Wilts", WiltTime).Switch("Stem/Board", (0, true), (0.6f * WiltTime, false))
        .Scale("Stem", (0, 1, 1), (0.3f * WiltTime, 1.15f, 1.01f), (WiltTime, 0.2f, 0));
}
