namespace Brondelix.Content;

/// Containers that keep a find until somebody opens them. Each stands on the ground.
public static class Hoards
{
    public static readonly LayerMask BlowLayers = LayerMask.Of(Layers.PlayerFightCollider, Layers.Projectile);

    public const int PipsInPot = 6;

    /// Breaks at any blow. All the pips that it spills share one number: the level counts them as one, the purse counts each.
    public static SceneObject PiggyPot(int number) => Template("PiggyPot")
        .Child(Breakable("Pot", "finds/piggy-pot", size: 0.95f, new(4, 5), PickupEffects.PotBroken), pot => pot.At(0, 2.5f)
        .With<SpawnCoinsOnDestruction>(s => (s.coinPrefab, s.coinIndex, s.Quantity) = (PickupEffects.SpilledPip, number, PipsInPot))
        .With<RattleOnLanding>(r => (r.player, r.clip, r.sound) = (r.Get<ClipPlayer>(), Rattle.Name, "Pot_Rattle")));

    /// This pot is occupied: three fry tumble out of it.
    public static SceneObject FoePot() => Template("FryPot")
        .Child(Breakable("Pot", "glasshouse/things/pot", size: 1, new(FlowerPots.Width, FlowerPots.Height), PickupEffects.PotBroken),
            pot => pot.At(0, FlowerPots.Height / 2)
        .With<SpawnEnemiesOnDestruction>(s =>
            (s.enemyTemplate, s.enemiesSpawnedOnDestruction, s.minDistance, s.spawningSpeed) = (Creatures.Of("Fry"), 3, 3, 20)));

    /// A solid shell that only Pellwin can open. The find inside appears when the shell is gone.
    public static SceneObject Nutshell(SceneObject find) => OpenedByPellwin(find, "Nutshell", "finds/nutshell", size: 1, new(5.4f, 5), PickupEffects.NutBroken);

    /// A cardboard box that only Pellwin can open.
    public static SceneObject Shoebox(SceneObject find) =>
        OpenedByPellwin(find, "Shoebox", "hedge/things/shoebox", size: 0.88f, new(7.8f, 4.5f), FightEffects.TwigBreak);

    /// A prompter's box that only Pellwin can open. The prompter sits in it, and whispers the next line wrongly.
    public static SceneObject PromptersBox(SceneObject find) =>
        OpenedByPellwin(find, "PromptersBox", "lamp/prompter", size: 1, new(6.2f, 5.2f), FightEffects.TwigBreak);

    static SceneObject OpenedByPellwin(SceneObject find, string name, string art, float size, Vector2 box, string effect)
    {
        var shell = Breakable("Shell", art, size, box, effect)
            .Child("Wall", o => o.OnLayer(Layers.Ground).With<BoxCollider>(c => c.size = box with { X = box.X - 0.8f }))
            .Tuned<Destructible>(d => (d.canBeDestroyBy, d.soundWhenCantHit, d.toPlay.hitNoDamage, d.animationComp) =
                (Destructible.DestructibleByType.OnlyPellwin, "Nut_Knock", Rattle, d.Get<ClipPlayer>()));
        return Template(name).Child(find, o => o.At(0, 3).Off())
            .Child(shell, o => o.At(0, box.Y / 2).With<ShowOnDestruction>(s => s.toShow = o.Transform.Parent.Child(0).Object));
    }

    /// Hangs in the air around a key, which can be seen but not taken until the drop's `ClipActivable` bursts it.
    public static SceneObject Dewdrop(SceneObject key)
    {
        var dew = Template("Dewdrop").Child("Free", o => o.Child(key).Ring(14).Pieces("folk/bubble", 10, size: 1.3f).Off())
            .Child("Drop", drop => drop.At(0, 0, 0.2f).Drawn("finds/dewdrop").Sways(degrees: 3, seconds: 2.6f)
                .Child("Key", o => o.At(0, 0, 0.01f).Scaled(2.1f, 2.1f).Drawn("icons/key")));
        var bursting = new ObjectClip("On", 0.35f).Scale("Drop", (0, 1, 1), (0.15f, 0.85f, 1.2f), (0.3f, 1.35f, 1.1f))
            .Switch("Drop", (0, true), (0.3f, false)).Switch("Free", (0, false), (0.3f, true));
        dew.WithOnOffClips(bursting, "Dew_Burst", new ObjectClip("Off", 0), "");
        return dew;
    }

    [KeepOnReset]
    static readonly Clip Rattle = new ObjectClip("Rattle", 0.5f).Turn("Art", (0, 0), (0.06f, 9), (0.16f, -8), (0.26f, 5), (0.37f, -3), (0.5f, 0));

    // The origin is its middle, where the pieces fly from; the drawing rocks on its foot.
    static SceneObject Breakable(string name, string art, float size, Vector2 box, string effect) => Template(name).OnLayer(Layers.EnemyDamageReceiver)
        .With<BoxCollider>(c => (c.size, c.IsTrigger) = (box, true))
        .Child("Art", o => o.At(0, -box.Y / 2, 0.3f).Scaled(size, size).Drawn(art))
        .With<ClipPlayer>(p => (p.clips, p.autoplay) = ([Rattle], false))
        .With<Destructible>(d => d.toSpawnOnDestruct = effect)
        .With<DestroyOnCollision>(d =>
            (d.collisionType, d.collisionLayer, d.needFightColOrDamageTrigger) = (DestroyOnCollision.CollisionType.Trigger, BlowLayers, false));
}
