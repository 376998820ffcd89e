namespace Brondelix.Content;

/// The glasshouse's post. A tube swallows heroes and foes who touch its lower mouth, and spits them out stamped.
public static class PostTubes
{
    const float Width = 6, Speed = 40;              // units, and units a second
    const float PieceLength = 8;                    // units: one drawn piece of a tube

    /// Its origin is its lower mouth; from there it leads straight along `way`.
    public static SceneObject Tube(Vector2 way)
    {
        float length = way.Length();
        var tube = Template("PostTube");
        var glass = new SceneObject("Glass", tube.Transform).Turned(Angles.OfDirection(way)).OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (new(length, Width), new(length / 2, 0), true));
        int pieces = (int)MathF.Round(length / PieceLength);
        for (int i = 0; i < pieces; i++)
            glass.Child("Pane", o => o.At(i * length / pieces, 0, -0.4f).Scaled(length / pieces / PieceLength, 1).Drawn("glasshouse/post/tube"));
        var (swallows, spits) = (End(glass, "Mouth", 0, -1, "tube-swallows"), End(glass, "Exit", length, 1, "tube-spits"));
        glass.With<PostTube>(t =>
        {
            (t.length, t.speed, t.keptSpeedShare, t.mouthLength) = (length, Speed, 0.9f, 4);
            (t.onSwallow, t.onSpit, t.fxOnSwallow, t.fxOnSpit) = (swallows, spits, ClayEffects.Swallowed, ClayEffects.Postmark);
        });
        return tube;
    }

    // Adds one end of the tube: a mouth, which opens wide when somebody goes in or comes out.
    static ClipActivable End(SceneObject glass, string name, float at, int side, string gaping)
    {
        var end = new SceneObject(name, glass.Transform).At(at, 0, -0.42f).Scaled(side, 1)
            .Child("Rest", o => o.Drawn("glasshouse/post/tube-mouth")).Child("Wide", o => o.Drawn("glasshouse/post/" + gaping).Off());
        var on = new ObjectClip("On", 0.5f).Switch("Rest", (0, false), (0.4f, true)).Switch("Wide", (0, true), (0.4f, false))
            .Scale("Wide", (0, 0.8f, 0.8f), (0.08f, 1.15f, 1.15f), (0.25f, 0.95f, 1), (0.4f, 1, 1))
            .Scale("Rest", (0, 1, 1), (0.4f, 0.9f, 1.1f), (0.5f, 1, 1));
        return end.WithOnOffClips(on, side < 0 ? "" : "Tube_Spit", new ObjectClip("Off", 0.05f).Switch("Rest", (0, true)).Switch("Wide", (0, false)), "");
    }
}
