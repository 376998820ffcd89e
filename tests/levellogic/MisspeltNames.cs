/*
 * Checks that a build stops with a helpful message when content refers to a name that does not
 * exist. The table pairs a message with the scene code that must cause it; the theory gets the
 * messages, looks up the code by message and builds a level from it. Two more tests cover the
 * lines of a dialog, and a tag that is allowed because something in the level looks for it.
 */
using Brondelix.Content;
using static Brondelix.Content.SceneBuilding;
using static Brondelix.Content.Wiring;

/// A misspelt name would mean a missing sound, an empty place or a story that stops, so the build rejects it.
public class MisspeltNames : ContentTest
{
    /// <summary>
    /// The key is both the name of the case and the text to be found, so a change to the wording of
    /// a message has to be made here too. A second entry with the same key would silently replace
    /// the first. Some keys have no suggestion, and some are only the beginning of the message.
    /// Numbers in brackets count from 0 while the waves' sounds count from 1, so the seventh wave
    /// gives SoundNames[6] and "StartWave7".
    /// </summary>
    static readonly Dictionary<string, Action> slips = new()
    {
        ["Horn: SoundOnEnable.sound is \"Lever_Swich\", but there is no such sound: did you mean \"Lever_Switch\"?"] = () => Place("Horn").With<SoundOnEnable>(s => s.sound = "Lever_Swich"),
        ["Puff: SpawnFxActivable.toSpawn is \"Dusst\", but there is no such effect: did you mean \"Dust\"?"] = () => Place("Puff").With<SpawnFxActivable>(f => f.toSpawn = "Dusst"),
        ["Hint Jmup: HintActivable.hintID is \"Jmup\", but there is no such hint"] = () => Hints.Show("Jmup"),
        ["Sign: LocalizedText.Term is \"UI_MENU/Bakc\", but there is no such term in a Glossary: did you mean \"UI_MENU/Back\"?"] = () => Place("Sign").With<LocalizedText>(l => l.Term = "UI_MENU/Bakc"),
        ["There is no dialog \"Soop\": did you mean \"Soup\"?"] = () => Dialogs.Play("Soop"),
        ["Told: DialogActivable.dialogName[0] is \"Soup\", but there is no such line of a dialog: did you mean \"Soup1\"?"] = () => Place("Told").With<DialogActivable>(d => d.dialogName = ["Soup"]),
        ["Temper: StateMachineSwitchCondition.neededState is \"Atack\", but there is no such state: did you mean \"Attack\"?"] = () => Place("Temper").With<StateMachineSwitchCondition>(c => c.neededState = "Atack"),
        ["Way out: LoadSceneActivable.toLoad is \"Orchad\", but there is no such scene: did you mean \"Orchard\"?"] = () => Place("Way out").With<LoadSceneActivable>(l => l.toLoad = "Orchad"),
        ["Burrow: EnemySpawnerActivable.toSpawn[0].assetBundleName is \"beatle\", but there is no such creature: did you mean \"beetle\"?"] = () => Place("Burrow").With<EnemySpawnerActivable>(s =>
            (s.target, s.toSpawn, s.quantityToSpawn) = (s.Transform, [new() { assetBundleName = "beatle", quantity = 1 }], 1)),
        ["There is no \"Beatle\" on this stage"] = () => Brondelix.Content.Sleepers.At("Beatle", 0, 0),
        ["Wall: Transform.Tag is \"NotWal\", a tag that nothing looks for: did you mean \"NotWall\"?"] = () => Place("Wall").Tagged("NotWal"),
        ["Gate: ClipActivable.offClip is \"Offn\", but there is no such clip of \"Gate\": did you mean \"Off\"?"] = () =>
            Place("Gate").With<ClipPlayer>(p => p.clips = [new ObjectClip("On", 1), new ObjectClip("Off", 1)]).With<ClipActivable>(a => (a.player, a.offClip) = (a.Get<ClipPlayer>(), "Offn")),
        ["Hop: AnimateActivable.stateToPlay is \"Hopp\", but there is no such state of \"Hop\": did you mean \"Hop\"?"] = () =>
            Place("Hop").Animated(false, ("Hop", new ObjectClip("Hop", 1))).With<AnimateActivable>(a => a.stateToPlay = "Hopp"),
        ["Bee: AnimationEventsHandler.Sound in the motion \"Sip\" is \"Wasp_Spi\", but there is no such sound: did you mean \"Wasp_Sip\"?"] = () =>
            Place("Bee").Animated(false, ("Drinking", new ObjectClip("Sip", 1).Call(0, "Sound", "Wasp_Cup").Call(0.5f, "Sound", "Wasp_Spi"))).With<AnimationEventsHandler>(),
        ["EmberSlug has no motion \"WalkBack\", but needs one"] = () => Brondelix.Content.Puppets.FoeAnimator.For("EmberSlug"),
        ["There is no drawing content/art/orchard/things/lantrn.svg: did you mean \"orchard/things/lantern\"?"] = () => Place("Lamp").Drawn("orchard/things/lantrn"),
        ["Arena: EnemySpawnerTrigger.SoundNames[6] is \"StartWave7\", but there is no such sound"] = () => Place("Arena").With<EnemySpawnerTrigger>(a => a.waves = [.. Enumerable.Range(0, 7).Select(_ => new Wave())]),
        ["CutsceneSound.sound is \"Lever_Swich\""] = () => new Storyboard("Story", 2).At(1).Sound("Lever_Swich"),
    };

    /// <summary>
    /// Hands over just the texts, which the test runner can show and store as the names of the
    /// cases; the code behind them could not be stored like that.
    /// </summary>
    public static TheoryData<string> Messages => [.. slips.Keys];

    /// <summary>
    /// The slip runs inside the build, so it makes no difference whether the name is rejected at
    /// the call itself or when the finished scene is checked. The message is searched and not
    /// compared whole, as it may say more than the key.
    /// </summary>
    [Theory, MemberData(nameof(Messages))]
    public void TheBuildStopsAndSuggestsTheRightName(string message) =>
        Assert.Contains(message, Assert.Throws<ContentException>(() => Build(pack => pack.Scene("Level", slips[message]))).Message);

    [Fact]
    public void EveryLineOfADialogHasWordsAndAVoice()
    {
        // Both names are wrong on purpose, and the one message must report both. A build that
        // stopped at the first mistake would fail one of the two checks below.
        var line = new DialogData { localizeId = "Dialogs/Beetles2", audioEvent = "Voice_Wurm" };
        // Throws accepts exactly ContentException, so another kind of error during the build fails
        // the test.
        string message = Assert.Throws<ContentException>(() => Build(pack => pack.AddResource("Lines", new DialogList { AllDialogData = [new() { dialogGroup = [line] }] }))).Message;
        Assert.Contains("is \"Dialogs/Beetles2\", but there is no such term in a Glossary: did you mean \"Dialogs/Beetles1\"?", message);
        Assert.Contains("is \"Voice_Wurm\", but there is no such sound: did you mean \"Voice_Worm\"?", message);
    }

    /// <summary>
    /// Nothing is asserted, because a rejected tag would throw and fail the test.
    /// </summary>
    [Fact]
    public void ALevelMayUseATagOfItsOwn() => Build(pack => pack.Scene("Level", () =>
    {
        // The crate gets its tag before the plate that accepts it exists, so tags can be judged
        // only once the whole scene is built.
        Place("Crate").Tagged("Supper");
        // This condition is what makes "Supper" a tag that something looks for; without it, the
        // tag would be in the same position as "NotWal" in the table.
        Place("Plate").With<BoxCollider>(c => c.IsTrigger = true).Add<CollisionSwitchCondition>(c =>
            (c.options.layers, c.options.tagOnly, c.options.acceptedTags) = (LayerMask.Of(Layers.Ground), true, ["Supper"]));
    }));
}
