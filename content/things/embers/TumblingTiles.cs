namespace Brondelix.Content;

/// Roof tiles that lie still for a while, shake for a second, drop, and are back soon. Each is 8 units wide; its origin is the middle of its top.
public static class TumblingTiles
{
    /// The tiles need no switch: they fall by themselves. Places are given as in `LevelPart`.
    public static void Lay(params (float x, float y)[] places)
    {
        var row = Place("Tumbling tiles").With<AutoDestroyingPlatformHandler>();
        foreach (var place in places) LevelPart.Put(Tile(), place.x, place.y).Transform.SetParent(row.Transform);
    }

    static SceneObject Tile() => Template("Tile").OnLayer(Layers.Ground)
        .With<BoxCollider>(c => (c.size, c.offset) = (new(8, 0.8f), new(0, -0.4f))).With<PlatformEffector>(p => p.arc = 150)
        .With<GroundFXInfo>(g => g.type = "Stone")
        .With<RigidBody>(b => (b.Kind, b.GravityScale, b.Interpolated) = (BodyKind.Kinematic, 8, true))
        .Child("Art", o => o.At(0, 0, 0.3f).Drawn("clay/tile"))
        .With<ClipPlayer>(p => (p.clip, p.autoplay) = (new ObjectClip("Back", 0.4f).Scale("Art", (0, 0.2f, 0.2f), (0.25f, 1.1f, 1.1f), (0.4f, 1, 1)), false))
        .With<AutoDestroyingPlatform>(p =>
        {
            (p.myRigid, p.myCollider, p.respawnAnim) = (p.Get<RigidBody>(), p.Get<BoxCollider>(), p.Get<ClipPlayer>());
            (p.minLifeTime, p.maxLifeTime, p.shakeTime) = (3, 6, 1);
            (p.minDownTime, p.maxDownTime) = (3, 3);
            (p.minVelocityOnDestroy, p.maxVelocityOnDestroy) = (new(-3, -6), new(3, -2));
            (p.minAngularVelocityOnDestroy, p.maxAngularVelocityOnDestroy) = (40, 140);
            (p.shakeNoiseSettings._positionFrequency, p.shakeNoiseSettings._positionAmplitude) = (14, 0.7f);
            (p.shakeSound, p.respawnSound) = ("Twig_Creak", "Grow_Again");
        });
}
