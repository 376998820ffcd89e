namespace Brondelix.Content;

// What scripts do to foes.
public sealed partial class ScriptGallery
{
    Action[] FoeStations => [TheSleeper, TheAlarm, TheNearest, TheDoctor, TheTruce, TheTurn, TheFriends, TheBeast];

    /// A foe that waits at its place, however far away the heroes are.
    static SceneObject Foe(string name, float x) => Put(Creatures.Of(name), x).With<StaysAtStation>();

    // The beetle wakes when a hero comes, and lies down again when nobody is left.
    void TheSleeper()
    {
        var beetle = Foe("Beetle", PlateStation("A light sleeper", "come, and go", out var plate, 60) + 10);
        plate
            .State("It lies down", new SetEnemyWaiting { target = beetle }).Then("It sleeps")
            .State("It sleeps", HeroComes("It wakes"))
            .State("It wakes", new SetEnemyAlive { target = beetle }).Then("It is awake")
            .State("It is awake", NobodyIsThere("It lies down"));
    }

    void TheAlarm()
    {
        float x = PlateStation("An alarm", "all wake up", out var plate, 60) + 8;
        plate
            .State("They lie down", new SetEnemyWaiting { target = Foe("Fry", x) },
                new SetEnemyWaiting { target = Foe("Fry", x + 6), flipCharacter = true })
            .Then("They sleep")
            .State("They sleep", HeroComes("They start up"))
            .State("They start up", new SetAllEnemiesAlive());
    }

    // The nearest foe can't move for a while.
    void TheNearest()
    {
        float x = PlateStation("Thunderstruck", "the nearest foe", out var plate, 60);
        Foe("Beetle", x + 4);
        Foe("Beetle", x + 14);
        var nearest = plate.Variable<SceneObject>("nearest");
        plate
            .State("They stand there", HeroComes("One is struck"))
            .State("One is struck",
                new GetClosestEnemy { storeEnemy = nearest },
                new StunController { targetObject = nearest, duration = 2f },
                new SpawnFX { target = nearest, fxName = GlobalFxReferences.Current.hitByPlayerHeavyFx }).Then("He comes to himself")
            .State("He comes to himself", NobodyIsThere("They stand there"));
    }

    // Takes a third of the dummy's life, and gives it back.
    void TheDoctor()
    {
        float x = PlateStation("A doctor", "hurts, then heals", out var plate);
        SceneObject patient = Put(Dummy.Make(), x), watch = At("Watch", x, 3);
        SetHealth Change(SetHealth.LifeActivableType how) => new() { controllerObject = patient, type = how, isRatio = true, value = 0.3f };
        plate
            .State("He is well", HeroComes("It hurts"))
            .State("It hurts", Change(SetHealth.LifeActivableType.ApplyDamage)).Then("He is ill")
            .State("He is ill", NobodyIsThere("It helps"))
            .State("It helps", Change(SetHealth.LifeActivableType.ApplyHeal), new SpawnFX { target = watch, fxName = PickupEffects.HeartTaken })
            .Then("He is well");
    }

    // While somebody stands on the plate, blows go through the dummy.
    void TheTruce()
    {
        var dummy = Put(Dummy.Make(), PlateStation("A truce", "it feels no blow", out var plate) - 9);
        SetFightColliderLayers Joins(SetFightColliderLayers.LayerType side) => new() { target = dummy, type = side };
        plate
            .State("It is a foe", HeroComes("It is a friend"))
            .State("It is a friend", Joins(SetFightColliderLayers.LayerType.Player), NobodyIsThere("It is a foe again"))
            .State("It is a foe again", Joins(SetFightColliderLayers.LayerType.Enemy)).Then("It is a foe");
    }

    // Shows whether the beetle could strike right now. The beetle's blows hardly hurt.
    void TheTurn()
    {
        float x = Station(60, "Its turn", "could it strike now?") + 30;
        var beetle = Foe("Beetle", x);
        var watch = AddScript(At("Watch", x));
        var can = watch.Variable<bool>("can");
        VariableLabel(x, watch, "can");
        watch.State("It watches",
            new EditEnemyFightProperties { targetObject = beetle, properties = [new(nameof(EnemyFight.allDamagesMultiplier), 0.1f)] },
            new CanAIAttack { controllerObject = beetle, storeResult = can, everyFrame = true });
    }

    // Some foes become friends and follow a hero. The script also tells one of them to shoot,
    // but that works only while the rule `EnemiesPasivity` is on, and here it never is.
    // Beasts that heroes have ridden and left elsewhere are brought to this station.
    void TheFriends()
    {
        float x = PlateStation("Friends", "ride here", out var plate, 40);
        var shooter = Put(Creatures.Make("Thistle").FollowsHowls(), x + 8).With<StaysAtStation>();
        plate
            .State("They are strangers", HeroComes("They are friends"))
            .State("They are friends", new SetEnemiesAllies(), new ForceAllyAttack { targetObject = shooter, baseTrajectory = new(20, 4) },
                new TeleportWaitingControlled { teleportTarget = At("Here", x) }, NobodyIsThere("They are strangers"));
    }

    // A lantern floats over a hound's head, and still does when a hero rides the hound.
    void TheBeast()
    {
        float x = PlateStation("A beast", "its light stays", out var plate, 40);
        var (hound, light) =
            (Foe("Hound", x + 10), At("Marker", x, 12)
                .With<BoneFollower>(f => (f.boneName, f.offset, f.followBoneRotation, f.followBoneScaleXY) = ("head", new(0, 8, 0), false, false)));
        var glow = new SceneObject("Glow", light.Transform).Scaled(0.5f, 0.5f).Drawn("orchard/things/lantern").Off();
        light.With<ControlledObject>(c => c.toActivateOnAttach = glow);
        plate.State("Nobody has it", HeroComes("It has found one"))
            .State("It has found one", new AttachControlledObjectTo { controlledObject = light, targetObject = hound });
    }
}
