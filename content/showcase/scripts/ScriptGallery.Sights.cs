/*
 * Waits for things to break or animations to end, and shows or plays something in answer: life
 * bars, paint, sounds, an art setting, lava, touch buttons. Stations with two looks switch between
 * two states, one for a hero on the plate and one for an empty plate. Those that only need
 * something to last as long as a visit hand their actions to WhileVisited. TheCrate and TheHum
 * have no plate: one watches a crate, the other reads a number that changes with the distance of
 * heroes.
 */
namespace Brondelix.Content;

// What scripts wait for, and what they show and play.
public sealed partial class ScriptGallery
{
    Action[] WaitStations => [TheCrate, TheHop];
    Action[] SightStations => [TheBoss, ThePaint, TheTrash, TheHorn, TheHum, TheAmbience, TheLava, TheTouchButtons];

    void TheCrate()
    {
        float x = Station(60, "A crate", "break it") + 16;
        var crate = Put(Props.Crate(), x, Props.Radius);
        var gate = BudGate.At(x + 26, 0);
        // The script sits on an object of its own and not on the crate, so it is still there to
        // open the gate when the crate is gone.
        AddScript(At("Watch", x))
            .State("It is whole", new WaitForDestruction { target = crate, destructionEvent = "It is broken" })
            .State("It is broken", Activated(gate));
    }

    // The slice hops more than once, and the lamp flashes whenever a hop has ended.
    void TheHop()
    {
        float x = PlateStation("Hops", "three, and a lamp", out var plate, 48);
        var slice = AnimatedAppleSlice(x);
        var lamp = Lamp(x + 8, burnTime: 0.5f);
        // The lamp is lit in the states that follow the end of an animation. "It hops again"
        // passes straight on, so "It comes down" has to wait for the end of the animation;
        // otherwise the plate could start a new round while the slice still hops.
        plate
            .State("It rests", HeroComes("It hops"))
            .State("It hops", new PlayAnimatorState { gameObject = slice, stateToPlay = "Hop", animationEndedEvent = "It hops again" })
            .State("It hops again", Activated(lamp), new PlayAnimatorStateAtEndOfAnim { gameObject = slice, stateToPlay = "Hop" }).Then("It comes down")
            .State("It comes down", new WaitEndOfAnim { gameObject = slice, animationEndedEvent = "It is down" })
            .State("It is down", Activated(lamp)).Then("It rests");
    }

    void TheBoss()
    {
        float x = PlateStation("A boss", "beat both", out var plate, 60);
        List<SceneObject> both = [Put(Dummy.Make(EnemySizeType.big), x), Put(Dummy.Make(), x + 10)];
        // Both foes go into one list, so a single action shows life for the two. No state leads
        // back, and leaving the plate doesn't end the fight.
        plate
            .State("They are nobody", HeroComes("They are a boss"))
            .State("They are a boss", new DisplayBossLifeBar { multipleTargets = true, controllerObjects = both });
    }

    void ThePaint()
    {
        float x = PlateStation("A coat of paint", "gold for a while", out var plate);
        var skeleton = Puppets.Characters.SkeletonOf("Beetle");
        // One material draws the whole beetle, so its texture is taken from the first attachment
        // of the first skin. The skeleton must have at least one of each, and the drawings of the
        // other parts must lie on that same texture.
        var skin = new Material("Sprite") { Name = "Skin", Texture = Drawings.Art(skeleton.skins[0].attachments[0].art).texture };
        // A copy of the skin, so it keeps the texture and differs only in name and colour.
        var gold = new Material(skin) { Name = "Gold", Color = new(1.7f, 2.2f, 0.5f) };
        var beetle = At("Beetle", x, 0, 0.3f).With<MeshRenderer>(m => m.SharedMaterial = skin)
            .With<SkeletonRenderer>(s => s.skeleton = skeleton).With<ClipPlayer>(p => p.clip = skeleton.FindClip("Idle"));
        OverrideSkeletonMaterial Paint(OverrideSkeletonMaterialType how) => new() { target = beetle, material = gold, overrideMaterialType = how };
        plate
            .State("It is itself", Paint(OverrideSkeletonMaterialType.RemoveOverride), HeroComes("It is gold"))
            .State("It is gold", Paint(OverrideSkeletonMaterialType.Renderer), NobodyIsThere("It is itself"));
    }

    void TheTrash()
    {
        // PlateStation runs inside the call because its result is needed only here. It has set
        // plate by the time the next statement uses it.
        var crate = Put(Props.Crate(), PlateStation("Gone", "a second later", out var plate), Props.Radius);
        plate
            .State("It is there", HeroComes("It goes"))
            .State("It goes", new DestroyObjectCustom { target = crate, delay = 1 });
    }

    void TheHorn()
    {
        float x = PlateStation("A horn", "and an echo", out var plate);
        var horn = At("Horn", x, 0, 0.3f).Drawn("switches/bell").With<SoundEventTarget>();
        FireCustomSoundEventOnTarget Blow(float delay) => new() { target = horn, sounds = ["Caller_Horn"], delay = delay };
        // Both calls belong to the same visit. Only the delay of 1.2 turns the second into an
        // echo.
        plate.WhileVisited(Blow(0), Blow(1.2f));
    }

    // The nearer a hero, the louder the pot purrs.
    void TheHum()
    {
        float x = Station(60, "Hot and cold", "find what purrs") + 36;
        var pot = AddScript(At("Pot", x, 3, 0.4f).Drawn("finds/piggy-pot"));
        // The gauge and the sound meet only in the variable "nearness", so the name must be the
        // same in both places. The curve runs straight from 0, 0 to 1, 1: a nearness of 0.5 gives
        // half the volume.
        pot.Object.With<NearnessGauge>(g => (g.script, g.variable, g.reach) = (pot, "nearness", 24));
        pot.State("It purrs",
            new FireSoundAndChangeVolume { target = pot.Object, soundGroup = "PowerEmpty", parameterToCheck = pot.Variable<float>("nearness"), volumeDependingOnParameter = Curve.Line(0, 0, 1, 1), stopWhenParameterUnder = 0, fadeOutTime = 0.5f });
    }

    void TheAmbience()
    {
        PlateStation("A look", "embers glow", out var plate, 32);
        plate.WhileVisited(new ActivateArtSetting { artsetting = Ambience.Embers });
    }

    void TheLava()
    {
        float x = PlateStation("Lava", "it cools down", out var plate, 36);
        var pool = GroundBands.AddMesh(At("Pool", x, 8, 0.4f), "surfaces/lava").With<Tavik.Visual.LavaScroller>(l => l.speed = 0.003f);
        // AddMesh has given the pool its mesh builder, so this must come after it.
        pool.Get<Tavik.Visual.MeshBuilderV3>().meshBuilderGenericParameters.material.Shader = Shader.Find("Flow");
        // The first state cools the pool, so it is dark before anybody comes. "It glows" leaves
        // out activate and relies on its default.
        plate
            .State("It cools", new LavaActivable { target = pool, activate = false, durationTransition = 1 }, HeroComes("It glows"))
            .State("It glows", new LavaActivable { target = pool, durationTransition = 1 }, NobodyIsThere("It cools"));
    }

    void TheTouchButtons()
    {
        PlateStation("Touch buttons", "without the dash", out var plate, 32);
        // Only the buttons in the array are turned off, so the others stay during the visit.
        plate.WhileVisited(new DisableMobileUI { buttonTypeArray = [ButtonToActivateType.Dash] });
    }
}
