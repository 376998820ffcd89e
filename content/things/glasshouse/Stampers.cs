namespace Brondelix.Content;

/// Stampers come down on whatever stands below: they take 12 life from heroes and squash foes flat.
public static class Stampers
{
    const float Width = 5, Height = 6, StrokeTime = 0.8f;   // units; units; seconds for the way down, and again for the way up
    const float FoeDamageFactor = 8;                        // damage to foes, as a multiple of the damage to heroes

    /// Hangs `height` units over the ground, trembles above a glowing mark, and comes down.
    public static SceneObject Stamper(float height = 20, float rod = 60) => Make("stamper", damage: 12, height, rod);

    /// Puts a friendly stamper into a level. It sticks a label on each hero whom it touches. For the next eight seconds, foes leave all heroes alone.
    public static SceneObject SoftAt(float x, float y, float height = 20)
    {
        const float lasts = 8;                      // seconds
        var stamper = LevelPart.Put(Make("stamper-soft", damage: 0, height, rod: 60), x, y);
        stamper.Transform.Find("Weight/Art").Object.WithWords("Fragile", 0, 0.85f, 3.7f, 1.05f, "#d0566a");
        var face = new SceneObject("Face", stamper.Transform.Find("Weight")).At(0, 1).OnLayer(Layers.LevelDesign)
            .With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(Width + 1, 2.4f), true))
            .With<MarksHeroes>(s => s.markFx = ClayEffects.Fragile)
            .Add<CollisionSwitchCondition>(c => (c.options, c.onlyActivateFirstTime) = (CollisionOptions.Heroes, false));
        var peace =
            stamper.Add<SpecialRuleHolder>(h =>
                (h.rule, h.parameters, h.Enabled) =
                    (SpecialRules.RuleType.EnemiesPasivity, RuleValues.Of(EnemiesPassivityRule.PasivityCondition.Always, true), false));
        When(TimerAfter(face, lasts).IsOn()).Then(stamper.Add<EnableActivable>(e => e.references = [peace]));
        return stamper;
    }

    static SceneObject Make(string art, float damage, float height, float rod)
    {
        var (tremble, strike) = (0.75f * height, height);           // a clip lasts one second for each unit of `height`; `CrushTrap` then plays it at the right speed
        var graph = new AnimatorGraph { Name = "Stamper" };
        var layer = graph.Layer("Base");
        layer.State(CrushTrap.Down, new ObjectClip("Down", height).Place("", (0, 0, height), (tremble, 0, height - 0.01f), (strike, 0, 0))
            .Turn("Art", (0, 0), (0.1f * height, 3), (0.2f * height, -3), (0.3f * height, 4), (0.4f * height, -4), (0.5f * height, 5),
                (0.6f * height, -5), (0.7f * height, 4), (tremble, 0))
            .Place("Mark", (0, 0, -height), (tremble, 0, 0.01f - height), (strike, 0, 0)).Switch("Mark", (0, true)).Switch("Bang", (0, false)));
        layer.State(CrushTrap.Up, new ObjectClip("Up", height).Place("", (0, 0, 0), (0.25f * height, 0, 0), (height, 0, height))
            .Scale("Art", (0, 1.18f, 0.8f), (0.12f * height, 0.95f, 1.08f), (0.25f * height, 1, 1)).Switch("Mark", (0, false))
            .Switch("Bang", (0, true), (0.7f * height, false)));
        var stamper = Template("Stamper").Child("Anvil");
        return stamper.Child("Weight", weight => weight.At(0, height).Stings(new(Width, 2.4f), new(0, 1), damage, force: new(damage > 0 ? 420 : 0, 0))
            .Tuned<DamageTrigger>(t =>
                (t.layers, t.enemiesDamageMultiplier) =
                    (damage > 0 ? LayerMask.Of(Layers.PlayerDamageReceiver, Layers.EnemyDamageReceiver) : LayerMask.None, FoeDamageFactor))
            .Child("Art", o => o.At(0, 0, -0.3f).Drawn("glasshouse/bench/" + art)).Child("Rod", o => o.At(0, Height - 1.6f, 0.3f).Rod(rod))
            .Child("Bang", o => o.At(0, 0.5f, -0.4f).With<SoundOnEnable>(b => b.sound = "Stamper_Hit").Cloud(8, size: 2.2f).Off())
            .Child("Mark", o => o.At(0, -height).Child("Glow", glow => glow.At(0, 0.5f, -0.35f).Scaled(0.9f, 1.7f).Drawn("glasshouse/bench/stamper-mark")))
            .With<Animator>(a => a.graph = graph).With<CrushTrap>(t => (t.target, t.duration) = (stamper.Transform.Find("Anvil"), StrokeTime)));
    }

    static void Rod(this SceneObject o, float length)
    {
        const float piece = 4;                      // units: length of the drawing
        for (float up = 0; up < length; up += piece) o.Child("Rod", each => each.At(0, up).Turned(90).Drawn("glasshouse/bench/stamper-rod"));
    }
}
