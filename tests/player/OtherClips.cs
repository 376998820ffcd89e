/// A hero can play other clips than his usual ones.
public class OtherClips : HeroTest
{
    readonly Clip idle;

    public OtherClips()
    {
        PlayerNetSpawner.hardwareController[0].spawnedPlayer = hero;
        idle = Pairs[0].Original;
    }

    static PlayerOverrideAnimationManager Manager => PlayerOverrideAnimationManager.singleton;

    List<ClipPair> Pairs
    {
        get
        {
            var pairs = new List<ClipPair>();
            hero.Animator.GetReplacements(pairs);
            return pairs;
        }
    }

    string[] Replaced => [.. Pairs.Where(pair => pair.Replacement != null).Select(pair => pair.Replacement.Name)];

    static List<Clip> Four(string name) => [.. Enumerable.Range(0, 4).Select(i => new ObjectClip { Name = name + i })];

    [Fact]
    public void TheLastReplacementsPlayUntilTheNextScene()
    {
        foreach (string name in new[] { "Limp", "Dance" })
        {
            Manager.AddPlayerOverrideAnimation(hero, idle, Four(name));
            Manager.AddPlayerOverrideAnimation(hero, new ObjectClip { Name = "Unknown" }, Four("Never"));
            Manager.AppplyOverrideAnimForIndex(0);
            Assert.Equal([name + 0], Replaced);
        }
        Manager.RemovePlayerOverrideAnimation(0, new ObjectClip { Name = "Unknown" });
        EventManager.SendMessage(null, CustomMessage.BeforeSceneLoading);
        Assert.Empty(Replaced);
        Assert.Empty(Manager.overrideByPlayer[0]);
    }

    [Fact]
    public void AReplacementThatLacksHisClipStopsThemAll()
    {
        Manager.AddPlayerOverrideAnimation(hero, idle, Four("Limp"));
        Manager.AddPlayerOverrideAnimation(hero, Pairs[1].Original, [null, .. Four("Hop")[1..]]);
        Manager.AppplyOverrideAnimForIndex(0);
        Assert.Empty(Replaced);
    }
}
