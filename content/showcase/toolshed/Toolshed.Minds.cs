using Brondelix.Content.Puppets;

namespace Brondelix.Content;

// Stations: computer-played heroes with different aims, heroes who jump, run or strike differently, a snail and a beetle in one object, and sticky jam.
public sealed partial class Toolshed
{
    Action[] MindStations => [FriendTypes, ChargedJump, SlidingRun, AutoAttack, Duo, StuckInJam];

    /// The plate calls three friends. Each bell makes them behave in another way, and the last one makes them ordinary friends again.
    void FriendTypes()
    {
        float x = Station(112, "Other minds", "call, then ring") + 10;
        When(Plate(x, "Friends")).Then(Place("Three friends").Add<InvitesFriends>(), stays: true);
        (string words, PlayerIA.IAType type)[] minds =
            [("foe hunters", PlayerIA.IAType.AttackEnemies), ("gatherers", PlayerIA.IAType.GatherBonuses), ("runners", PlayerIA.IAType.Runner),
                ("loners", PlayerIA.IAType.Follow), ("rivals", PlayerIA.IAType.Fight), ("friends", PlayerIA.IAType.Friend)];
        foreach (var (i, (words, type)) in minds.Index())
        {
            float at = x + 14 + 14 * i;
            Caption(at, 16, words);
            When(Bell(at)).Then(Place(words).Add<SetsFriendType>(m => m.type = type));
        }
    }

    ScriptMachine Changes(float x, Action<PlayerPropertiesPreset> set)
    {
        var plate = AddScript(PlateZone("Plate", x, 34, 30));
        var guest = plate.Variable<SceneObject>("guest");
        var other = new PlayerPropertiesPreset { Name = "Other" };
        set(other);
        return plate
            .State("Nobody is there", HeroComes("Somebody is there", guest))
            .State("Somebody is there", new ScriptActions.SetPlayerPreset { targetObject = guest, preset = other }, NobodyIsThere("He is himself"))
            .State("He is himself", new ScriptActions.SetPlayerPreset { targetObject = guest }).Then("Nobody is there");
    }

    /// The longer a hero holds jump on the ground, the higher his next jump.
    void ChargedJump() => Changes(Station(60, "Wound up", "hold jump, jump again") + 28, preset =>
    {
        preset.playerModifiers.PlayerControllerCustomModifier.Set(nameof(PlayerControllerCustom.canChargeJump), true);
        preset.playerModifiers.PlayerControllerCustomModifier.Set(nameof(PlayerControllerCustom.maxRatioChargeJump), 2f);
    });

    /// Heroes gather speed slowly.
    void SlidingRun() => Changes(Station(60, "On socks", "run to and fro") + 28, preset =>
        preset.playerModifiers.PlayerControllerCustomModifier.Set(nameof(PlayerControllerCustom.activateInertia), true));

    /// The lever switches automatic attacks on, and off again.
    void AutoAttack()
    {
        float x = Station(60, "By itself", "ring, and face it") + 14;
        var lever = WithClip(At("Lever", x, 10, 0.5f).With<AutoAtkButton>().Child("Art", o => o.Drawn("orchard/things/star-slice")),
            new ObjectClip("Pull", 0.4f).Turn("Art", (0, 0), (0.4f, 360)).Call(0.1f, nameof(AutoAtkButton.SetAutoAtk)));
        When(Bell(x)).Then(PlayState(lever, "Pull"));
        Put(Dummy.Make(), x + 24);
    }

    /// One thing with two characters: it appears only when both are loaded.
    void Duo()
    {
        float x = Station(56, "A duo", "ring: they drop in") + 24;
        var duo = Template("Duo").With<RigidBody>(b => (b.GravityScale, b.Frozen, b.Interpolated) = (4, Freeze.Rotation | Freeze.X, true))
            .With<BoxCollider>(c => c.size = new(12, 0.4f)).OnLayer(Layers.Projectile);
        foreach (var (name, side) in new[] { ("Snail", -4f), ("Beetle", 4f) }) duo.Child(name, o => o.At(side, 0).Shows(name));
        duo.With<CustomAnimatorReference>(r => r.references = [duo.Transform.Find("Beetle").Get<CustomAnimator>()])
            .With<SpawnFxOnDisable>(s => (s.fxToSpawn, s.positionToSpawn) = (FightEffects.Wither, s.Transform))
            .With<FxRef>(f => f.allRef = [FightEffects.Wither]);
        When(Bell(x - 12)).Then(DropAt(duo, x, 24));
    }

    /// The jam lets a hero go after two seconds.
    void StuckInJam()
    {
        float x = Station(50, "Jam", "step into it") + 24;
        At("Jam", x, 0, 0.4f).Drawn("orchard/things/jam").With<HoldsHeroes>();
    }
}
