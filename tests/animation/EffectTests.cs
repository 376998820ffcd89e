/*
 * Asks FxSpawner for effects by name and looks at which CharacterFX objects the scene then holds.
 * The constructor builds the effect content, registers the catalogue and the manager, and drops a
 * hero onto a floor, so that effects have both a source and a character to belong to. Effects
 * appear only after some frames have passed, so the tests wait before they look. The choice
 * between entries is tested on a manager filled by hand.
 */
using Brondelix.Content;
using static PlayTest;

/// Effects are asked for by name, or by what happens to a character.
public class EffectTests : ContentTest
{
    readonly Custom2DController hero;

    public EffectTests()
    {
        Build(new CharacterEffects().Add);
        AnimToHashCode.Init();
        Managers.Make();
        GlobalParam.FxList = CharacterEffects.Catalogue;
        GlobalParam.CharacterFXManager = CharacterEffects.MakeManager();
        var floor = new SceneObject("Floor") { Layer = Layers.Ground };
        floor.Add<BoxCollider>().size = new(100, 2);
        // The floor is 2 high around height 0, so its top is at 1. The hero falls from 1.5 and
        // ends with his feet at (5, 1).
        hero = PrefabPool.Instantiate(HeroTest.Body("Rasko"), new(5, 1.5f, 0), Quaternion.Identity).Get<Custom2DController>();
        Wait(1.5f);
    }

    /// <summary>
    /// Digits at the end of a name are cut off, so numbered copies count as the same effect, and
    /// sorting makes the result independent of the order in the scene.
    /// </summary>
    static string[] Shown => [.. Scenes.FindAll<CharacterFX>().Select(fx => fx.Object.Name.TrimEnd([.. "0123456789"])).Order()];

    [Fact]
    public void AnEffectShowsAtTheFeetAndIsUsedAgain()
    {
        SceneObject first = null, second = null;
        // Land is an event of the character and leads to the effect Dust. Further down Dust is
        // asked for by its own name, at a place instead of a character.
        FxSpawner.SpawnFx("Land", hero, effect => first = effect);
        Wait(0.1f);
        Assert.Equal(["Dust"], Shown);
        Assert.Equal(0, Vector3.Distance(new(5, 1, 0), first.Transform.Position), 0.05f);
        Wait(1);
        Assert.Empty(Shown);
        FxSpawner.SpawnFx("Dust", new Vector3(9, 9, 0), effect => second = effect);
        Wait(0.1f);
        // The finished effect must come back as the same object instead of a new copy.
        Assert.True(first == second);
        Assert.Equal(9, second.Transform.Position.Y);
    }

    [Fact]
    public void ACharacterThatLeavesTakesOnlyItsOwnEffectsAlong()
    {
        FxSpawner.SpawnFx("DoubleJump", hero, null);
        FxSpawner.SpawnFx("StepDust", new Vector3(9, 9, 0), null);
        // An unknown name and None show nothing and raise no exception.
        FxSpawner.SpawnFx("NobodyKnowsThis", hero, null);
        FxSpawner.SpawnFx("None", hero, null);
        Wait(0.1f);
        Assert.Equal(["AirPuff", "StepDust"], Shown);
        // StepDust was asked for at a place, so it belongs to nobody and stays when the hero's
        // effects go.
        FxSpawner.ClearFxfromController(hero);
        Assert.Equal(["StepDust"], Shown);
    }

    [Fact]
    public void ACallbackThatThrowsEndsNoOtherEffect()
    {
        // The failing request comes first, so the second one shows that the rest of the queue is
        // still served.
        FxSpawner.SpawnFx("Dust", Vector3.Zero, _ => throw new Exception("oops"));
        FxSpawner.SpawnFx("StepDust", Vector3.Zero, null);
        Wait(0.1f);
        Assert.Contains("StepDust", Shown);
        Assert.Contains("oops", Assert.Single(Errors));
        Errors.Clear();
    }

    [Fact]
    public void AHiddenCharacterShowsNothing()
    {
        hero.SetFXEmitterActive(false);
        FxSpawner.SpawnFx("Land", hero, null);
        Wait(0.1f);
        Assert.Empty(Shown);
    }

    [Fact]
    public void RunningThroughDustMakesNoGarbage()
    {
        void Run(KeyCode way)
        {
            Input.Keyboard.Press(way);
            Wait(1.5f);
            Input.Keyboard.Release(way);
        }
        // Running back and forth comes before the measurement, so that objects made on first use
        // don't count as garbage.
        for (int i = 0; i < 16; i++) Run(i % 2 == 0 ? KeyCode.D : KeyCode.A);
        Input.Keyboard.Press(KeyCode.D);
        Wait(0.5f);
        // The key stays down and dust is already showing, so the measured second really contains
        // running and its effects.
        Assert.True(GameLoop.RunUntil(() => Shown.Contains("StepDust")));
        Assert.Equal(0, Allocated.By(() => Wait(1)));
    }

    /// Order of choice: the hero's own effect for this ground, the default for this ground, his own for any ground, the default for any ground.
    [Theory]
    [InlineData("Hero/Ice Default/Ice Hero/Default Default/Default", "Hero/Ice")]
    [InlineData("Default/Ice Hero/Default Default/Default", "Default/Ice")]
    [InlineData("Hero/Default Default/Default", "Hero/Default")]
    [InlineData("Default/Default", "Default/Default")]
    [InlineData("", "")]
    public void TheNearestEntryCounts(string entries, string found)
    {
        var events = new CharacterFXManager();
        foreach (string type in new[] { "Hero", "Default" })
        {
            var list = events.characterTypes[type] = new();
            // All four groups exist in every case, and only their entries differ, so the test is
            // about missing entries and not missing groups.
            foreach (string ground in new[] { "Ice", "Default" }) list.groundTypes[ground] = new();
        }
        foreach (string entry in entries.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            events.characterTypes[entry.Split('/')[0]].groundTypes[entry.Split('/')[1]].eventPrefabNames["Land"] = entry;
        Assert.Equal(found, events["Hero", "Ice", "Land"]);
        Assert.Equal(entries != "" && entries.Contains("/Default"), events.IsGroundFX("Land", "Hero"));
        // A type without a group of its own gets false here, even when the default type has an
        // entry for the event.
        Assert.False(events.IsGroundFX("Land", "Stranger"));
    }

    [Fact]
    public void AStamperLabelsAHeroOnlyOnceInAWhile()
    {
        var stamper = new SceneObject("Stamper");
        stamper.Transform.Position = new(30, 0, 0);
        stamper.With<BoxCollider>(c => (c.size, c.IsTrigger) = (new(6, 20), true)).With<MarksHeroes>(s => (s.markFx, s.repeatAfter) = ("Dust", 2));
        var labels = new List<int>();
        // Visits begin 1.2 seconds apart, at 0, 1.2 and 2.4. With a pause of 2 seconds the second
        // brings no label and the third does. The 1.1 seconds away also let the old dust end, so
        // it isn't counted twice.
        for (int visit = 0; visit < 3; visit++)
        {
            hero.SetPosition(new(30, 1, 0));
            Wait(0.1f);
            labels.Add(Shown.Count(static each => each == "Dust"));
            hero.SetPosition(new(5, 1, 0));
            Wait(1.1f);
        }
        Assert.Equal([1, 0, 1], labels);
    }
}
