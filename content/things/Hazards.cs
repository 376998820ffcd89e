namespace Brondelix.Content;

/// Things that hurt heroes in the orchard. Each stands on the ground; its origin is the middle of its foot.
public static class Hazards
{
    const float ThornClumpSpacing = 9;              // units from one drawing to the next

    /// Thorns take 10 life once a second, and throw heroes at least 27 units up. They lean `lean` degrees to the left, and throw heroes that way.
    public static SceneObject Thorns(float width, float lean = 0)
    {
        var thorns = ThrowingBed("Thorns", width, lean);
        int clumps = Math.Max(1, (int)MathF.Round(width / ThornClumpSpacing));
        float each = width / clumps, size = each / ThornClumpSpacing * 0.62f;
        for (int i = 0; i < clumps; i++)
            thorns.Child("Art", o => o.At((i + 0.5f) * each - width / 2, -0.2f - 0.07f * lean, 0.3f + 0.01f * (i % 2)).Turned(lean)
                .Scaled(i % 2 == 0 ? size : -size, 0.62f).Drawn("orchard/things/thorns"));
        return thorns;
    }

    /// Broken panes, which hurt and throw heroes just as thorns do.
    public static SceneObject Shards(float width)
    {
        const float drawn = 12;                     // units: the drawing's width
        var shards = ThrowingBed("Shards", width);
        int pieces = Math.Max(1, (int)MathF.Round(width / drawn));
        for (int i = 0; i < pieces; i++)
            shards.Child("Art", o => o.At(width * ((float)i / pieces - 0.5f), -0.2f, 0.3f).Scaled(width / pieces / drawn, 1)
                .Drawn("panes/shard-bed"));
        return shards;
    }

    static SceneObject ThrowingBed(string name, float width, float lean = 0)
    {
        float half = width / 2 - 0.3f;
        Vector2[] bed = [new(-half, 0), new(half, 0), new(half, 2.6f), new(-half, 2.6f)];
        return Template(name).Stings(new(width, 3), new(0, 1.5f), damage: 10, force: default).ThrowsUp(bed, lean);
    }

    /// Throws every hero who touches the outline. The throw goes up, or `lean` degrees to the left of that.
    public static SceneObject ThrowsUp(this SceneObject o, Vector2[] outline, float lean = 0, float strength = 985) =>
        o.Child("Spring", spring => spring.OnLayer(Layers.LevelDesign).Turned(lean)
        .With<PolygonCollider>(c => (c.points, c.IsTrigger) = ([.. outline.Select(corner => corner.Rotate(-lean))], true))
        .With<Bouncer>(b =>
        {
            (b.bounceStrength, b.bounceDuration, b.forceDirectionDependOnPosition) = (strength, 0.5f, false);
            (b.useLayerMask, b.mask) = (true, LayerMask.Of(Layers.Player));
        }));

    /// A weight that comes down from `height` and goes up again, `seconds` each way.
    public static SceneObject Crusher(float height = 16, float seconds = 1.1f, float rope = 60, string look = "orchard/things/weight")
    {
        const float half = 2.2f;                    // units: half its thickness
        var graph = new AnimatorGraph { Name = "Crusher" };
        var layer = graph.Layer("Base");
        layer.State(CrushTrap.Down, new ObjectClip("Down", height)
            .Place("", (0, 0, half + height), (0.6f * height, 0, half + 0.8f * height), (height, 0, half)));
        layer.State(CrushTrap.Up, new ObjectClip("Up", height).Place("", (0, 0, half), (height, 0, half + height)));
        var crusher = Template("Crusher").Child("Anvil", o => o.At(0, half));
        return crusher.Child("Weight", weight => weight.At(0, half + height).Stings(new(11, 2), new(0, -1.2f), damage: 15, force: new(420, 0))
            .Child("Art", o => o.At(0, 0, -0.3f).Drawn(look)).Child("Line", o => o.Rope(rope))
            .With<Animator>(a => a.graph = graph).With<CrushTrap>(t => (t.target, t.duration) = (crusher.Transform.Find("Anvil"), seconds)));
    }

    /// A bush that thrusts a thorn at heroes who come near. The thorn reaches 11 units.
    public static SceneObject SpearBush(string look = "boughs/bush")
    {
        const float reach = 11;
        var bush = Template("SpearBush").OnLayer(Layers.LevelDesign).With<CircleCollider>(c => (c.radius, c.IsTrigger) = (reach - 1, true))
            .Child("Art", o => o.At(0, 0, 0.3f).Drawn(look));
        var pivot = new SceneObject("Pivot", bush.Transform).At(0, 1, 0.35f).Turned(90);
        SceneObject Along(string name, float x) => new SceneObject(name, pivot.Transform).At(x, 0);
        var spear = Along("Spear", 0).Stings(new(4, 1), new(-2, 0), damage: 8, force: new(260, 0)).Child("Art", o => o.Drawn("boughs/spear"));
        bush.With<SpearBush>(b =>
        {
            (b.spearRotationObj, b.spearThrustObj, b.damageTrigger, b.idlePos, b.thrustPos) =
                (pivot, spear, spear.Get<Collider>(), Along("Rest", 5.5f), Along("Reach", reach));
            (b.thrustTime, b.thrustCurve) = (0.3f, Curve.Through(new(0, 0), new(0.5f, 0.1f), new(0.8f, 1), new(1, 1)));
            (b.pullTime, b.pullCurve) = (1.1f, Curve.Through(new(0, 0), new(0.5f, 1.15f), new(1, 1)));
        });
        return bush.Freezes(new(6, 6), new(0, 3), bush.Get<SpearBush>());
    }

    public static SceneObject Stings(this SceneObject o, Vector2 size, Vector2 middle, float damage, Vector2 force) =>
        o.Stings<DamageTrigger>(size, middle, damage, force);

    public static SceneObject Stings<T>(this SceneObject o, Vector2 size, Vector2 middle, float damage, Vector2 force) where T : DamageTrigger,
        new() => o.OnLayer(Layers.DamageToPlayer)
        .With<BoxCollider>(c => (c.size, c.offset, c.IsTrigger) = (size, middle, true))
        .With<T>(t => (t.layers, t.damage, t.forceApplied, t.forceDependsOnDir) = (LayerMask.Of(Layers.PlayerDamageReceiver), damage, force, true));
}
