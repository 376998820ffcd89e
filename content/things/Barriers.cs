using Tavik.Visual;

namespace Brondelix.Content;

/// Scenery that bursts into pieces. Each barrier stands on the ground, and its place is the middle of its foot.
public static class Barriers
{
    /// Dry sticks, 5 units wide and 10 high, that bar the way until the second blow.
    public static SceneObject Brushwood()
    {
        var block = Template("Brushwood").With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(5.6f, 10), new(0, 5), true));
        var sticks = new SceneObject("Sticks", block.Transform)
            .Child("Wall", o => o.OnLayer(Layers.Ground).With<BoxCollider>(c => (c.size, c.offset) = (new(4, 9.5f), new(0, 4.75f))));
        foreach (var (x, lean) in new[] { (-1.9f, -9f), (1.9f, 11), (-0.7f, 6), (0.8f, -5), (0, 20) })
            sticks.Child("Stick", o => o.At(x, 5, 0.3f - 0.01f * sticks.Transform.ChildCount).Turned(lean).OnLayer(Layers.Projectile).AsStick(flip: x > 0));
        return block.Child("Middle", o => o.At(0, 3)).With<DestructibleGPE>(b =>
        {
            (b.visualRoot, b.fxPositions, b.hitBeforeExplode, b.shakeCamIntensity) =
                (sticks.Transform, [block.Transform.Find("Middle")], 2, ShakeCam.ShakeCamPreset.light);
            (b.idleAmplitude, b.idleSpeed, b.touchDuration) = (0.8f, 0.3f, 0.6f);
            (b.hitDuration, b.animationOnTouchMul, b.animationOnHitMul) = (0.6f, 3, 10);
            b.paramAnimation = Curve.Through(new(0, 1), new(0.25f, -0.7f), new(0.5f, 0.4f), new(0.75f, -0.15f), new(1, 0));
            (b.physicForce, b.omniForceRatio, b.randomForceRatio) = (16, 1.2f, 0.9f);
            (b.physicTorqueForce, b.physicDuration) = (60, 1.8f);
            (b.spawnOnHit, b.spawnOnDestroy, b.joystickVibrationTypeOnDestroy) = (FightEffects.Knock, FightEffects.TwigBreak, Vibration.VibrationType.Small);
        });
    }

    // A stick that sways about its foot.
    static SceneObject AsStick(this SceneObject o, bool flip) => o
        .With<RigidBody>(b => (b.GravityScale, b.Interpolated) = (7, true)).With<BoxCollider>(c => c.size = new(1, 9))
        .Child("Foot", foot => foot.At(0, -5).Child("Art", art => art.At(flip ? 0.6f : -0.6f, 5).Turned(90).Scaled(0.95f, flip ? -1 : 1).Drawn("boughs/twig"))
            .With<AnimateRotate>(a => (a.z, a.biasAmpliMul) = (Curve.Through(new(0, -1), new(0.5f, 1), new(1, -1)), 0.8f)));
}
