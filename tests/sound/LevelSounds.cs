/// Real levels, with the real sound bank.
public class LevelSounds : GameTest
{
    public LevelSounds() => Resources.LoadRequired<SoundLibrary>("Sounds");

    static bool Glides => Sounds.Heard().Contains("RaskoGlide 1");

    [Fact]
    public void DrumsPlayThroughTheOrchardsFight()
    {
        GlobalParam.LoadAll();                      // the scene wouldn't load the other settings, because `GlobalGameParam` is already set
        StandaloneStart.startX = 360;
        Scenes.Load("Orchard");
        GameLoop.RunFor(3);
        var tune = Voices.All.Single(voice => voice.Layers.Length > 0);
        Assert.Equal((true, 0), (Sounds.Heard().Contains("DuskUnderTrees"), tune.LevelOf(0)));

        Input.Keyboard.Press(KeyCode.D);
        GameLoop.RunFor(1.5);
        Input.Keyboard.Release(KeyCode.D);
        Assert.Equal(1, tune.LevelOf(0));
        for (int second = 0; second < 20; second++)
        {
            EnemiesManager.singleton.DestroyAllEnemies(EnemiesManager.DestroyType.Enemies);
            GameLoop.RunFor(1);
        }
        Assert.Equal(("Orchard", 0), (tune.Clip.Name, tune.LevelOf(0)));
    }

    /// A shutter rolls up, a moon turns round and a beam is shaken: each moves only for a moment.
    [Theory, InlineData("Clay", "Shutter", 640), InlineData("MFBoss", "Moon", 352), InlineData("DigBoss", "Beam", 230)]
    public void ThingsFallSilentOnceTheyRest(string level, string name, float x)
    {
        Bot.Open(level, x);
        var thing = Array.Find(Scenes.FindAll<Transform>(), each => each.Name.StartsWith(name) && (each.Get<ClipActivable>() != null || each.Get<Rafter>() != null)).Object;
        if (thing.Get<Rafter>().Is(out var beam)) beam.Shake();
        else thing.Get<ClipActivable>().Activate();
        GameLoop.RunFor(0.2);
        Assert.Contains(Voices.All, voice => !voice.IsFree && voice.Emitter == thing);
        GameLoop.RunFor(2);
        Assert.DoesNotContain(Voices.All, voice => !voice.IsFree && voice.Emitter == thing);
    }

    /// Behind the scenery, players only hear his waltz through a painted wall.
    [Fact]
    public void TheMothHasATuneForHisFightAndOneForHisLastScene()
    {
        SaveManager.GetSavedData().savedGameValues.checkPointID = 3;
        var bot = Bot.Open("MFBoss");
        Assert.Equal("Backstage", PlaylistController.Main.CurrentSong.Name);
        var fight = Scenes.FindFirst<BossFight>();
        Bot.Play([bot], each => [Bot.Until(() => fight.CurrentStep > 0, Thumbs.Buttons.Right)], 20);
        GameLoop.RunFor(2);
        var tune = Voices.All.Single(voice => voice.Layers.Length > 0);
        Assert.Equal(("Moth1", 1, 0), (tune.Clip.Name, tune.LevelOf(0), tune.LevelOf(1)));
        fight.Win();
        GameLoop.RunFor(4);
        Assert.Equal("Curtain", PlaylistController.Main.CurrentSong.Name);
    }

    /// Also after he has stopped to snap at the heroes.
    [Fact]
    public void TheCentipedesFeetAreHeardOnTheRoofs()
    {
        var bot = Bot.Open("Kiln", x: 54, under: 80);
        var heard = new List<string>();
        Audio.EventFired += (name, _, _) => heard.Add(name);
        Bot.Play([bot], _ => [KilnWay.Flee(bot, 330)], 30);
        Assert.InRange(heard.Skip(heard.IndexOf("Centipede_Snap")).Count(name => name == "Centipede_March"), 4, 20);
    }

    [Fact]
    public void BlowsAndDashesAreHeardWhereTheyHappen()
    {
        var bot = Bot.Open("Orchard", x: 782);                         // where heroes can already dash
        var beetle = AssetBundleCustomManager.GetPrefab(AssetBundleCustomManager.AssetBundleType.Enemy, "beetle");
        EnemiesManager.SpawnEnemy(beetle, bot.Hero.GetPosition() + new Vector3(5 * bot.Hero.GetSpriteDirection(), 1, 0), skipSpawningState: true);
        bool isHeard = false;
        for (int blows = 0; blows < 12 && !isHeard; blows++) isHeard = IsHeard("HitPole", KeyCode.J);
        Assert.True(isHeard);
        EnemiesManager.singleton.DestroyAllEnemies(EnemiesManager.DestroyType.Enemies);
        GameLoop.RunFor(1, Bot.Frame);
        Assert.True(IsHeard("RaskoDash", KeyCode.LeftShift));
        GameLoop.RunFor(1, Bot.Frame);
        Assert.True(IsHeard("Jump", KeyCode.Space));
        Assert.True(IsHeard("DashSmall", KeyCode.LeftShift));

        static bool IsHeard(string sound, KeyCode key)
        {
            Hands.Tap(key);
            return GameLoop.RunUntil(() => Sounds.Heard().Contains(sound), 0.25, Bot.Frame);
        }
    }

    [Fact]
    public void NoHeroSaysTwoThingsAtOnce()
    {
        SceneObject hero = new("Hero"), friend = new("Friend");
        var (his, hers) = (hero.Add<AnimationEventsHandler>(), friend.Add<AnimationEventsHandler>());
        (his.dialogEventSound, hers.dialogEventSound) = (hero.Transform, friend.Transform);
        his.DialogSound("PC_VO_Cloud_In");
        hers.DialogSound("PC_VO_Cloud_In");
        GameLoop.RunFrames(2);
        his.DialogSound("PC_VO_Cloud_Out");
        GameLoop.RunFor(0.2);
        Assert.Equal("CloudIn CloudOut", string.Join(' ', Sounds.Heard().Split(' ').Where(word => word.StartsWith("Cloud"))));
    }

    [Fact]
    public void TheMusicOfTheResultsWaitsForTheLevelsLastCall()
    {
        Audio.Fire("Game_Map_Exit");
        GameLoop.RunFor(1);
        Audio.Fire("Music_Harvest");
        GameLoop.RunFor(4);
        var song = PlaylistController.Main.ActiveSource;
        Assert.Equal(("LevelDone 1", 0), (Sounds.Heard(), song.SamplePosition));
        GameLoop.RunFor(5);
        Assert.Equal(("Harvest", true), (Sounds.Heard(), song.IsPlaying));
    }

    [Theory]
    [InlineData("lets go")]
    [InlineData("lands")]
    [InlineData("is taken away")]
    public void TheGlidesWindIsHeardUntilTheHero(string ends)
    {
        Scenes.Load("Clearing");
        GameLoop.RunFor(3);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFor(0.45);
        Input.Keyboard.Release(KeyCode.Space);
        GameLoop.RunFor(0.05);
        Input.Keyboard.Press(KeyCode.Space);
        GameLoop.RunFor(0.2);
        Assert.False(Glides);
        GameLoop.RunFor(0.7);
        Assert.True(Glides);

        if (ends == "lets go") Input.Keyboard.Release(KeyCode.Space);
        else if (ends == "lands") GameLoop.RunFor(4);
        else Scenes.FindFirst<PlayerControllerCustom>().Object.Active = false;
        GameLoop.RunFor(0.35);
        Assert.False(Glides);
    }
}
